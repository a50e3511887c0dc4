import { otherTabs } from '@/platform/otherTabs';

import { EventObserver } from '../helpers/EventObserver';
import { restart } from '../navigationService';
import { type TokenPair, tokens } from '../secrets/tokens';
import { type Answer, isRecord, TECHNICAL_WORK_CODE } from './answer';
import { send } from './send';

/** Announces each renewed access token. */
export const tokenObserver = new EventObserver<{ token: string }>();

let running: Promise<boolean> | undefined;

const isRefused = (answer: Answer): boolean =>
  answer.kind === 'refusal' ||
  (answer.kind === 'failure' &&
    answer.code !== TECHNICAL_WORK_CODE &&
    (answer.status === 400 || answer.status === 401));

const pairOf = (answer: Answer): TokenPair | undefined => {
  if (answer.kind !== 'success' || !isRecord(answer.params)) return undefined;
  const { accessToken, refreshToken } = answer.params;
  const isComplete = typeof accessToken === 'string' && typeof refreshToken === 'string' && accessToken && refreshToken;
  return isComplete ? { accessToken, refreshToken } : undefined;
};

/** A sign-out during the refresh may have carried the token that the refresh made void, and so ended nothing. */
const endOrphanedSession = async ({ accessToken }: TokenPair): Promise<void> => {
  // After a new sign-in the request would unlink the device from its new user.
  if (!(await tokens.refreshToken())) await send({ path: '/v2/mobile/user/logout' }, accessToken);
};

const exchange = async (refreshToken: string, session: number): Promise<boolean> => {
  const answer = await send({ path: '/v2/mobile/user/update-access', fields: { refreshToken } });
  if (isRefused(answer)) {
    if (await tokens.replace({ refreshToken, session })) restart();
    return false;
  }

  const pair = pairOf(answer);
  if (!pair) return false;
  const isStored = await tokens.replace({ refreshToken, session }, pair);
  if (isStored) tokenObserver.broadcast({ token: pair.accessToken });
  else if (session !== tokens.session()) void endOrphanedSession(pair);
  return isStored;
};

const renew = async (): Promise<boolean> => {
  const session = tokens.session();
  const refreshToken = await tokens.refreshToken();
  if (!refreshToken) return false;

  return otherTabs.inTurn('refresh', async () => {
    const [token, stored] = await Promise.all([tokens.accessToken(), tokens.refreshToken()]);
    if (session !== tokens.session()) return false;
    if (stored === refreshToken) return exchange(refreshToken, session);
    // The tab whose turn came first has renewed them for all.
    if (!token || !stored) return false;
    tokenObserver.broadcast({ token });
    return true;
  });
};

export const isRefreshing = (): boolean => running !== undefined;

/** Renews both tokens, or joins the renewal that runs: the service accepts a refresh token only once. */
export const refresh = (): Promise<boolean> =>
  (running ??= renew()
    .catch(() => false)
    .finally(() => {
      running = undefined;
    }));
