/*
 * Serves the tester's page and the requests behind it: reading accounts, mails and logged
 * requests, planning mishaps, running acts and resetting. The acts of all modules are gathered
 * once at the start, while the handlers ask for the current sandbox at each request. Two hooks run
 * before the routes, one against caching and one against requests from foreign pages. Refusals
 * thrown in a handler become ordinary answers.
 */
import path from 'node:path';

import fastifyStatic from '@fastify/static';
import type { FastifyInstance, FastifyRequest } from 'fastify';

import type { Act, SandboxModule } from '../frame/module';
import { Refusal, refusal } from '../frame/replies';
import type { Sandbox } from '../frame/sandbox';
import { seedAccounts } from '../frame/seedAccounts';
import type { Mishap } from '../frame/traffic';
import { send } from './send';

type Controls = { modules: readonly SandboxModule[]; current: () => Sandbox; reset: () => void };
type Query = { Querystring: { email?: string; path?: string; channel?: string } };

const pageFolder = path.join(__dirname, '../tester');
const done = { success: true };

const collectActs = (modules: readonly SandboxModule[]): Map<string, Act> => {
  const acts = new Map<string, Act>();
  for (const [name, act] of modules.flatMap((module) => Object.entries(module.acts ?? {}))) {
    // Acts are called by name alone, so a name must be unique across modules. A clash stops the
    // server from starting instead of hiding an act.
    if (acts.has(name)) throw new Error(`Two modules have the act "${name}"`);
    acts.set(name, act);
  }
  return acts;
};

/** The given values over the example's. Where that has a text, a number or a flag, the given one must be such too. */
const valuesFor = ({ example }: Act, given: Record<string, unknown>) => {
  for (const [name, value] of Object.entries(given)) {
    if (!(name in example)) throw refusal(`This act takes no "${name}"`);
    const kind = typeof example[name];
    // For an example value that is an object, a list or null, any value passes, and the act has to
    // cope with it.
    if (kind !== 'object' && typeof value !== kind) throw refusal(`"${name}" must be a ${kind}`);
  }
  // What is not given comes from the example: with just `count: 1`, an act keeps the example's
  // e-mail and currency. The clone keeps an act from changing the example for later runs.
  return { ...structuredClone(example), ...given };
};

/**
 * The path must start with a slash. A delay needs its seconds as a number, while the other
 * outcomes need nothing more.
 */
const isMishap = (body: Partial<Mishap> | undefined): body is Mishap => {
  if (!body?.path?.startsWith('/')) return false;
  return body.outcome === 'delay'
    ? typeof body.seconds === 'number'
    : ['refuse', 'lose', 'close'].includes(body.outcome ?? '');
};

/** A browser names the page that asks. Behind a proxy `host` is another, and only its word for "same" counts. */
const isFromForeignPage = ({ headers: { origin, host, 'sec-fetch-site': site } }: FastifyRequest) =>
  origin !== undefined && site !== 'same-origin' && origin.replace(/^https?:\/\//, '') !== host;

/** The tester's page, and the plain requests that it shares with the tests. Registered under `/sandbox`. */
export const tester = async (app: FastifyInstance, { modules, current, reset }: Controls): Promise<void> => {
  const acts = collectActs(modules);

  app.addHook('onRequest', async (_, response) => void response.header('cache-control', 'no-store'));
  app.addHook('onRequest', async (request, response) => {
    // Answering in this hook ends the request, so no handler runs for a foreign page.
    if (isFromForeignPage(request)) return send(response, { status: 403, body: { success: false, code: 403 } });
  });
  app.setErrorHandler((error, _, response) => {
    if (error instanceof Refusal) return send(response, error.reply);
    // Thrown again, other errors go on to Fastify's own handling.
    throw error;
  });

  await app.register(fastifyStatic, { root: pageFolder, prefix: '/page', cacheControl: false });
  app.get('/', (_, response) => response.sendFile('index.html'));

  app.get('/accounts', () => Object.values(seedAccounts));
  app.get('/acts', () => [...acts].map(([name, { about, example }]) => ({ name, about, example })));
  app.get<Query>('/mailbox', ({ query }) => current().mailbox.read(query.email));
  app.get<Query>('/requests', ({ query }) => current().traffic.requests(query.path));
  // Without a channel, the listeners of the empty name are counted.
  app.get<Query>('/listeners', ({ query }) => ({ count: current().feed.listeners(query.channel ?? '').length }));

  app.get<Query>('/account', ({ query }) => {
    const sandbox = current();
    const account = sandbox.accounts.require(query.email ?? '');
    const common = {
      userId: account.id,
      balances: sandbox.ledger.balances(account),
      sessions: sandbox.sessions.of(account).length,
    };
    // Each module may add its own part to the state. For a name that occurs twice, the later
    // module's value wins, and a module without an `account` adds nothing.
    return Object.assign(common, ...modules.map((module) => module.account?.(account, sandbox))) as object;
  });

  app.post('/reset', () => {
    reset();
    return done;
  });

  app.post<{ Body?: Partial<Mishap> }>('/next', ({ body }) => {
    if (!isMishap(body)) throw refusal('Name a "path" and an "outcome": refuse, lose, close, or delay with "seconds"');
    current().traffic.plan(body);
    return done;
  });

  app.post<{ Body?: { act?: string } }>('/act', ({ body }) => {
    // `act` names the act and all other members are its values, so no act can have a value called
    // `act`.
    const { act: name = '', ...given } = body ?? {};
    const act = acts.get(name);
    if (!act) throw refusal(`There is no act "${name}"`);
    act.run(current(), valuesFor(act, given));
    return done;
  });
};
