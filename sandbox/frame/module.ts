import type { Account } from './accounts';
import type { Call } from './call';
import type { ChannelRule } from './feed';
import type { Reply } from './replies';
import type { Sandbox } from './sandbox';

export type Endpoint = (call: Call) => Reply | Promise<Reply>;

/** Something that happens outside the application, at a tester's word. */
export type Act<Values = Record<string, unknown>> = {
  about: string;
  /** Fills the act's form on the tester's page, and stands in for the values that a request leaves out. */
  example: Values;
  run(sandbox: Sandbox, values: Values): void;
};

/** Types the values of `run` after the example. */
export const act = <Values extends Record<string, unknown>>(definition: Act<Values>): Act<Values> => definition;

/** One family of endpoints. Write it with `satisfies`, so that tests know its acts and its share of an account. */
export type SandboxModule = {
  /** Runs at the start and after each reset, in the order of the list of modules. */
  seed?: (sandbox: Sandbox) => void;
  /** Sets going what moves by itself. Runs after the seeds, for a person only: under test everything stands still. */
  live?: (sandbox: Sandbox) => void;
  endpoints?: Record<`${'GET' | 'POST'} /${string}`, Endpoint>;
  channels?: ChannelRule[];
  acts?: Record<string, Act>;
  /** What the module adds to `/sandbox/account`. */
  account?: (account: Account, sandbox: Sandbox) => object;
};

const stateBeside =
  <Owner extends object>() =>
  <State extends object>(initial: (owner: Owner) => State) => {
    const states = new WeakMap<Owner, State>();
    return (owner: Owner): State => {
      const state = states.get(owner) ?? initial(owner);
      states.set(owner, state);
      return state;
    };
  };

/** Declares state that a module keeps once, and gives its accessor. It is made at first use and goes with a reset. */
export const sandboxState = stateBeside<Sandbox>();

/** The same for state that a module keeps for each account. */
export const accountState = stateBeside<Account>();
