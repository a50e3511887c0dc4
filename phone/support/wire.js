// The native halves of HTTP and of the web socket. React Native's own XMLHttpRequest, FormData and WebSocket stand on them.
const { readFileSync } = require('node:fs');

const { fetch, File, FormData, AbortController, WebSocket } = globalThis.outside;

const valueOf = ({ string, uri, name, type }) =>
  uri ? new File([readFileSync(uri.replace('file://', ''))], name, { type }) : string;

module.exports = (emit) => {
  const requests = new Map();
  const sockets = new Map();
  let lastId = 0;

  async function send(id, { method, url, headers, data, timeout }) {
    // Registered before the first wait, so `abortRequest` finds the request at once and `isBusy`
    // already counts it.
    const controller = new AbortController();
    requests.set(id, controller);
    const timer = setTimeout(() => controller.abort('timeout'), timeout);
    // A form is rebuilt part by part: one with a `uri` is read from disk into a File, any other
    // goes in as its string.
    const body = data.formData ? new FormData() : data.string;
    for (const part of data.formData ?? []) body.append(part.fieldName, valueOf(part));
    try {
      const type = headers.find(([name]) => /^content-type$/i.test(name));
      if (data.formData && type && !type[1].startsWith('multipart/')) throw new Error('Android refuses this form');
      // `fetch` writes the content type of a form itself, with the boundary between its parts, so
      // the caller's header must not go along.
      const sent = data.formData ? headers.filter((header) => header !== type) : headers;
      const response = await fetch(url, { method, headers: sent, body, signal: controller.signal });
      emit('didReceiveNetworkResponse', [id, response.status, Object.fromEntries(response.headers), url]);
      emit('didReceiveNetworkData', [id, await response.text()]);
      emit('didCompleteNetworkResponse', [id, null]);
    } catch (error) {
      // The timer aborts with the reason 'timeout', which `fetch` throws as it is, so the last
      // value is true. `abortRequest` gives no reason, and its error counts as a plain failure.
      emit('didCompleteNetworkResponse', [id, String(error), error === 'timeout']);
    }
    clearTimeout(timer);
    requests.delete(id);
  }

  const Networking = {
    // Android names the request's id and passes its parts one by one; iOS passes a record and is told the id.
    sendRequest(...args) {
      const [method, url, id, headers, data, , , timeout] = args;
      if (typeof method === 'string') return void send(id, { method, url, headers, data, timeout });
      const [request, tellId] = args;
      // The id is told first, because a refused form emits its completion before `send` reaches
      // its first wait. The headers then become pairs, the shape in which `send` searches them.
      tellId(++lastId);
      void send(lastId, { ...request, headers: Object.entries(request.headers) });
    },
    abortRequest: (id) => requests.get(id)?.abort(),
  };

  const WebSocketModule = {
    connect(url, _protocols, _options, id) {
      const socket = new WebSocket(url)
        .on('open', () => emit('websocketOpen', { id, protocol: '' }))
        .on('message', (data) => emit('websocketMessage', { id, type: 'text', data: String(data) }))
        .on('error', ({ message }) => emit('websocketFailed', { id, message }))
        .on('close', (code, reason) => emit('websocketClosed', { id, code, reason: String(reason) }));
      sockets.set(id, socket);
    },
    send: (text, id) => sockets.get(id).send(text),
    close: (code, reason, id) => sockets.get(id).close(code, reason),
  };

  const cut = () => sockets.forEach((socket) => socket.terminate());
  // A request stays busy until its body is read and its completion emitted. Open sockets do not
  // count.
  return { Networking, WebSocketModule, cut, isBusy: () => requests.size > 0 };
};
