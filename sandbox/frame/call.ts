import type { Account } from './accounts';
import type { Fields } from './fields';
import { refusal, unauthorized } from './replies';
import type { Sandbox } from './sandbox';

/** A text in both languages of the sandbox, for `say(...words)`. */
export type Words = readonly [english: string, russian: string];

type Arrival = { sandbox: Sandbox; fields: Fields; token: string; origin: string; ip: string };

/** One request, as an endpoint sees it. */
export type Call = Arrival & {
  /** The English or the Russian text, by the request's `lang`. */
  say: (english: string, russian: string) => string;
  /** Who asks. A guest is refused with 400, a token that does not hold with 401. */
  user: () => Account;
  /** The same for endpoints that guests may call too. */
  userOrGuest: () => Account | undefined;
};

export const makeCall = (arrival: Arrival): Call => {
  const { sandbox, fields, token } = arrival;
  const say: Call['say'] = (english, russian) => (fields.text('lang').toLowerCase() === 'ru' ? russian : english);

  const userOrGuest = () => {
    if (!token) return undefined;
    const session = sandbox.sessions.byAccessToken(token);
    if (!session || session.accessEnd <= sandbox.clock.now()) throw unauthorized();
    return session.account;
  };

  const user = () => {
    const account = userOrGuest();
    if (!account) throw refusal(say('Sign in first', 'Сначала войдите в аккаунт'));
    return account;
  };

  return { ...arrival, say, user, userOrGuest };
};
