import { tokens } from '../secrets/tokens';
import { type Answer, isExpired } from './answer';
import { isRefreshing, refresh } from './refresh';
import { type Request, send } from './send';

/** Nothing was carried out. What the service says of its token is not meant for users. */
const refused: Answer = { kind: 'failure', status: 401 };

/**
 * Sends with the stored token. What is refused for an old one, also a request that moves money, waits for the renewed one
 * and is sent once more, unless it is no longer wanted by then.
 */
export const sendAuthorized = async (request: Request, isWanted = () => true): Promise<Answer> => {
  const session = tokens.session();
  const token = await tokens.accessToken();
  const answer = await send(request, token);
  if (!token || !isExpired(answer)) return answer;

  // A 401 that comes in after a refresh has ended needs no second one.
  const isRenewed = !isRefreshing() && token !== (await tokens.accessToken());
  // What left before a sign-in or sign-out must never go out under the tokens that followed.
  const isSameSession = (): boolean => session === tokens.session();
  if (!isSameSession() || !(isRenewed || (await refresh()))) return refused;
  const renewed = await tokens.accessToken();
  if (!renewed || !isSameSession() || request.signal?.aborted || !isWanted()) return refused;
  const second = await send(request, renewed);
  return isExpired(second) ? refused : second;
};
