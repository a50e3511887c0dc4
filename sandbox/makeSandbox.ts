import cors from '@fastify/cors';
import multipart from '@fastify/multipart';
import websocket from '@fastify/websocket';
import fastify, { type FastifyInstance } from 'fastify';

import { Sandbox } from './frame/sandbox';
import { modules } from './modules';
import { serveApi } from './server/api';
import { tester } from './server/tester';
import { serveWebsite } from './server/website';

const largestUpload = 20 * 1024 * 1024;

/** A server that stands in for the service, ready to `listen`. It shares no state with any other. */
export const makeSandbox = async ({ isLive = false } = {}): Promise<FastifyInstance> => {
  let sandbox = new Sandbox(modules, isLive);
  const current = () => sandbox;
  const reset = () => {
    sandbox.stop();
    sandbox = new Sandbox(modules, isLive);
  };

  const app = fastify({ forceCloseConnections: true });
  app.addHook('preClose', async () => sandbox.stop());
  await app.register(multipart, { limits: { fileSize: largestUpload } });
  await app.register(websocket);

  app.get('/connection/websocket', { websocket: true }, (socket) => sandbox.feed.accept(socket));
  await app.register(async (service) => {
    // In development the page comes from another port.
    await service.register(cors);
    serveApi(service, modules, current);
  });
  await app.register(tester, { prefix: '/sandbox', modules, current, reset });
  await serveWebsite(app);
  return app;
};
