import { apiClient } from '@/core/api/apiClient';

import { selectAccountId } from './selectors';
import type { RequestThunk } from './types';

/**
 * Of the requests that meet an expired token together, the client sends only the first again. A read wrapped in this
 * is made once more after that refresh, and no third time.
 */
export const againAfterRefresh =
  <Payload>(read: RequestThunk<Payload>): RequestThunk<Payload> =>
  async (dispatch, getState) => {
    const accountId = selectAccountId(getState());
    const answer = await dispatch(read);
    const isRenewed = answer.kind === 'failure' && answer.status === 401 && (await apiClient.awaitRefresh());
    return isRenewed && accountId === selectAccountId(getState()) ? dispatch(read) : answer;
  };
