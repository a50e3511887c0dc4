/*
 * Builds the server that the application talks to, without listening on a port itself. Deposits
 * posted to it are pushed to the listeners of the web socket feed. The web socket plugin has to be
 * registered before the feed, whose route depends on it.
 */
import cors from '@fastify/cors';
import multipart from '@fastify/multipart';
import websocket from '@fastify/websocket';
import fastify, { type FastifyInstance } from 'fastify';

import { feed, publish } from './feed';
import { website } from './website';

export const makeSandbox = async (): Promise<FastifyInstance> => {
  const app = fastify();
  // In development the page comes from another port.
  await app.register(cors);
  await app.register(multipart, { attachFieldsToBody: 'keyValues' });
  await app.register(websocket);
  await app.register(feed);

  app.post<{ Body: { act: string; currency: string; amount: string } }>('/sandbox/act', async ({ body }) => {
    if (body.act === 'deposit') publish('balances', { ticker: body.currency, balance: body.amount });
    return { success: true };
  });
  app.post('/v1/echo', async ({ body }) => ({ success: true, data: body }));

  await app.register(website);
  return app;
};
