import { existsSync } from 'node:fs';
import path from 'node:path';

import fastifyStatic from '@fastify/static';
import type { FastifyInstance } from 'fastify';

import { plainPage } from '../frame/replies';
import { send } from './send';

const root = path.join(__dirname, '../../dist');

const applicationPages = [/^\/(gallery(\/.*)?)?$/, /^(\/site)?\/app(\/.*)?$/, /^(\/site)?\/(order|offer|myoffer)\/./];

const isApplicationPage = ({ pathname, searchParams }: URL) =>
  applicationPages.some((pattern) => pattern.test(pathname)) ||
  (/^(\/site)?\/offer$/.test(pathname) && searchParams.has('id'));

/** The exported application, and a plain page in place of every other page of the service's web site. */
export const serveWebsite = async (app: FastifyInstance): Promise<void> => {
  await app.register(fastifyStatic, {
    root,
    preCompressed: true,
    cacheControl: false,
    // Files with a digest in their names never change; the page that names them is asked for again.
    setHeaders: (response, file) => {
      const lasting = /[.-][0-9a-f]{32}[.@]/.test(path.basename(file));
      response.header('cache-control', lasting ? 'public, max-age=31536000, immutable' : 'no-cache');
    },
  });

  app.setNotFoundHandler((request, response) => {
    const url = new URL(`http://sandbox${request.url}`);
    if (request.method === 'GET' && isApplicationPage(url)) {
      if (existsSync(path.join(root, 'index.html'))) return response.sendFile('index.html');
      return send(response, plainPage('Not built yet', 'Run "npm run build", then load this page again.'));
    }
    if (request.method === 'GET' && request.headers.accept?.includes('text/html'))
      return send(response, plainPage('VORDA.pro', `This stands in for the service's page ${request.url}`));
    return send(response, { status: 404, body: { success: false, code: 404 } });
  });
};
