import { serviceClock } from '../serviceClock';

export type HttpRequest = {
  url: string;
  headers: Record<string, string>;
  /** With a form the request is a POST, else a GET. */
  form?: FormData;
  timeout: number;
  signal?: AbortSignal;
};

export type HttpReply = { status: number; body: unknown };

const readJson = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
};

/**
 * Gives the reply whatever its status, and rejects when none came. Not by `fetch`: on phones it has no time limit, and
 * goes past the HTTP client that is told never to repeat a POST.
 */
export const http = ({ url, headers, form, timeout, signal }: HttpRequest): Promise<HttpReply> =>
  new Promise((resolve, reject) => {
    const request = new XMLHttpRequest();
    const abort = () => request.abort();
    const fail = () => reject(new Error('No reply'));
    if (signal?.aborted) return fail();

    signal?.addEventListener('abort', abort);
    const sentAt = Date.now();
    request.onload = () => {
      const body = readJson(request.responseText);
      // The answer to a GET may have lain in a cache, and one without JSON is not the service's.
      const date = form && body ? /^date: (.+)$/im.exec(request.getAllResponseHeaders())?.[1] : undefined;
      if (date) serviceClock.hear(date, sentAt);
      resolve({ status: request.status, body });
    };
    request.onerror = request.ontimeout = request.onabort = fail;
    // The signal may outlive the request, and would keep its text.
    request.onloadend = () => signal?.removeEventListener('abort', abort);

    request.open(form ? 'POST' : 'GET', url);
    request.timeout = timeout;
    request.setRequestHeader('Accept', 'application/json');
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
    request.send(form);
  });
