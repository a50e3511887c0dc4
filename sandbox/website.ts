import path from 'node:path';

import fastifyStatic from '@fastify/static';
import type { FastifyInstance } from 'fastify';

/** The exported application. Files with a digest in their names never change; the page that names them is asked for again. */
export const website = async (app: FastifyInstance): Promise<void> => {
  await app.register(fastifyStatic, {
    root: path.join(__dirname, '../dist'),
    preCompressed: true,
    cacheControl: false,
    setHeaders: (reply, file) => {
      const lasting = /[.-][0-9a-f]{32}[.@]/.test(path.basename(file));
      reply.header('cache-control', lasting ? 'public, max-age=31536000, immutable' : 'no-cache');
    },
  });
  app.setNotFoundHandler((request, reply) => {
    const page = request.method === 'GET' && request.headers.accept?.includes('text/html');
    return page ? reply.sendFile('index.html') : reply.code(404).send({ success: false });
  });
};
