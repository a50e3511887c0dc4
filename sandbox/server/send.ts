/*
 * Turns a reply into an HTTP response that must not be cached, keeping Fastify's content type
 * unless the reply names one.
 */
import type { FastifyReply } from 'fastify';

import type { Reply } from '../frame/replies';

export const send = (response: FastifyReply, { status, body, contentType }: Reply): FastifyReply => {
  if (contentType) response.type(contentType);
  return response.code(status).header('cache-control', 'no-store').send(body);
};
