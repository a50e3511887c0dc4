/*
 * Puts the modules' endpoints on the HTTP server and wraps the same steps around each. `serve`
 * gathers the fields, logs the request, picks up a mishap that the tester has planned for the
 * path, and runs the endpoint. The mishap may replace the endpoint's answer, hold it back or cut
 * the connection in its place. The sandbox is asked for anew at each request, so the routes are
 * not tied to one.
 */
import { setTimeout as sleep } from 'node:timers/promises';

import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';

import { type Call, makeCall } from '../frame/call';
import { type FieldEntry, Fields } from '../frame/fields';
import type { Endpoint, SandboxModule } from '../frame/module';
import { Refusal, type Reply } from '../frame/replies';
import type { Sandbox } from '../frame/sandbox';
import { send } from './send';

/**
 * The body's code equals the HTTP status unless another is given, as for maintenance, which
 * answers 503 with its own code.
 */
const failure = (status: number, params: string, code = status): Reply => ({
  status,
  body: { success: false, code, params },
});

/**
 * Fields of the query come first, then those of a multipart form. A body of any other type adds
 * nothing. Files are read fully into memory.
 */
const readFields = async (request: FastifyRequest, query: URLSearchParams): Promise<Fields> => {
  const entries: FieldEntry[] = [...query];
  if (!request.isMultipart()) return new Fields(entries);
  for await (const part of request.parts()) {
    if (part.type === 'field') entries.push([part.fieldname, String(part.value)]);
    else entries.push([part.fieldname, { name: part.filename, type: part.mimetype, content: await part.toBuffer() }]);
  }
  return new Fields(entries);
};

const carryOut = async (endpoint: Endpoint, call: Call): Promise<Reply> => {
  if (call.sandbox.isUnderMaintenance) return failure(503, 'Technical work is in progress', 666);
  try {
    return await endpoint(call);
  } catch (error) {
    // Endpoints turn a request down by throwing a Refusal, which is an ordinary answer. Anything
    // else is logged and becomes a 500.
    if (error instanceof Refusal) return error.reply;
    console.error(error);
    return failure(500, 'The sandbox has failed');
  }
};

/** What still comes before the connection ends. A browser silently repeats a request that gets nothing at all. */
const lastBytes = {
  lose: 'HTTP/1.1 200 OK\r\nContent-Type: application/json\r\nContent-Length: 100\r\n\r\n{',
  close: '',
};

const cutOff = (response: FastifyReply, outcome: keyof typeof lastBytes) => {
  // Tells Fastify to send no answer of its own, as the socket is written to directly. With `lose`,
  // 100 bytes are announced and one arrives, so the client sees a broken answer.
  response.hijack();
  response.raw.socket?.end(lastBytes[outcome]);
};

const serve = async (sandbox: Sandbox, endpoint: Endpoint, request: FastifyRequest, response: FastifyReply) => {
  const { origin, pathname, searchParams } = new URL(request.url, `${request.protocol}://${request.host}`);
  const fields = await readFields(request, searchParams);
  // A missing header turns into the text "undefined", which the pattern does not match, so the
  // token is then empty.
  const token = /^Bearer (.+)$/.exec(String(request.headers.token))?.[1] ?? '';
  const logged = sandbox.traffic.record(request.method, pathname, fields);
  const mishap = sandbox.traffic.takeMishap(pathname);

  // A planned refusal skips the endpoint altogether, so nothing changes in the sandbox. With the
  // other outcomes it still runs.
  const reply =
    mishap?.outcome === 'refuse'
      ? { status: mishap.status ?? 400, body: mishap.body ?? failure(mishap.status ?? 400, 'Refused').body }
      : await carryOut(endpoint, makeCall({ sandbox, fields, token, origin, ip: request.ip }));
  // The work is done at once and only its answer is late, so that it may be out of date when it comes.
  if (mishap?.outcome === 'delay') await sleep(mishap.seconds * 1000, undefined, { ref: false });
  // Filled in after any delay, so a request under way stands in the log without a status.
  logged.status = reply.status;
  if (mishap?.outcome === 'lose' || mishap?.outcome === 'close') return cutOff(response, mishap.outcome);
  // The date follows the sandbox's clock, which tests can move, and not the machine's.
  return send(response.header('date', new Date(sandbox.clock.now()).toUTCString()), reply);
};

const unknownEndpoint: Endpoint = () => failure(404, 'The sandbox has no such endpoint');

/** The service's endpoints, with the request log and the tester's mishaps around each. */
export const serveApi = (app: FastifyInstance, modules: readonly SandboxModule[], current: () => Sandbox): void => {
  const route = (method: string | string[], url: string, endpoint: Endpoint) =>
    app.route({ method, url, handler: (request, response) => serve(current(), endpoint, request, response) });

  for (const [address, endpoint] of modules.flatMap((module) => Object.entries(module.endpoints ?? {}))) {
    const [method = '', path = ''] = address.split(' ');
    route(method, path, endpoint);
  }
  // Fastify prefers an exact path to a wildcard, so these catch what no module serves.
  for (const family of ['/v1/*', '/v2/*']) route(['GET', 'POST'], family, unknownEndpoint);
};
