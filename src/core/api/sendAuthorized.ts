import { tokens } from '../secrets/tokens';
import { type Answer, TECHNICAL_WORK_CODE } from './answer';
import { isRefreshing, refresh } from './refresh';
import { holdForReplay } from './replay';
import { type Request, send } from './send';

/**
 * Sends with the stored token. After a 401, which means that nothing was carried out, it may send once more: the request
 * that has the token renewed, and the reads that are refused meanwhile.
 */
export const sendAuthorized = async (request: Request): Promise<Answer> => {
  const session = tokens.session();
  const token = await tokens.accessToken();
  const answer = await send(request, token);
  if (answer.kind !== 'failure' || answer.code === TECHNICAL_WORK_CODE || !token) return answer;

  const isExpired = answer.status === 401;
  if (!isExpired && !isRefreshing()) return answer;
  // A 401 that comes in after a refresh has ended needs no second one.
  const isRenewed = !isRefreshing() && token !== (await tokens.accessToken());

  if (isRefreshing()) {
    const isReplayed = holdForReplay(request, session);
    // A write is reported as failed, and only its sender may repeat it.
    if (isReplayed || request.fields || !isExpired) return answer;
  }

  // What left before a sign-in or sign-out must never go out under the tokens that followed.
  const isSameSession = (): boolean => session === tokens.session();
  if (!isSameSession() || !(isRenewed || (await refresh()))) return answer;
  const renewed = await tokens.accessToken();
  return renewed && isSameSession() && !request.signal?.aborted ? send(request, renewed) : answer;
};
