// For tests that mock `@/core/api/http`: the real client and creators run against replies given by path.
import { http, type HttpReply, type HttpRequest } from '@/core/api/http';

type Reply = HttpReply | Promise<HttpReply> | 'lost';

export const success = (body: object = {}): HttpReply => ({ status: 200, body: { success: true, ...body } });
export const refusal = (body: object = {}): HttpReply => ({ status: 200, body: { success: false, ...body } });
export const failure = (body: object = {}, status = 400): HttpReply => ({ ...refusal(body), status });

const pathOf = ({ url }: HttpRequest) => url.replace(/\?.*/, '');

/**
 * Answers each request by the end of its path; a list is used up reply by reply. Others get no answer. A reading that is lost
 * is lost again when it is sent once more.
 */
export function serve(replies: Record<string, Reply | Reply[]>) {
  const lost = new Set<string>();
  jest
    .mocked(http)
    .mockReset()
    .mockImplementation(async (request) => {
      const [, given] = Object.entries(replies).find(([path]) => pathOf(request).endsWith(path)) ?? [];
      const reply = Array.isArray(given) ? given.shift() : given;
      if (reply && reply !== 'lost') return reply;
      if (reply && Array.isArray(given) && !request.form && !lost.delete(request.url)) {
        lost.add(request.url);
        given.unshift(reply);
      }
      throw new Error('No answer');
    });
}

/** The requests since `serve` whose path ends so. */
export const requestsTo = (path: string) =>
  jest
    .mocked(http)
    .mock.calls.map(([request]) => request)
    .filter((request) => pathOf(request).endsWith(path));

/** A reply that comes when the test says so. */
export function heldReply() {
  let release: (reply: HttpReply) => void;
  const reply = new Promise<HttpReply>((resolve) => (release = resolve));
  return { reply, release: (given: HttpReply) => release(given) };
}

export async function untilRequested(path: string) {
  while (requestsTo(path).length === 0) await new Promise((resolve) => setTimeout(resolve));
}
