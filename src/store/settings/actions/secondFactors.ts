import type { Answer } from '@/core/api/answer';
import { apiClient } from '@/core/api/apiClient';
import { toFlag } from '@/core/helpers/toFlag';

import { ask } from '../../ask';
import { selectLang } from '../../selectors';
import { twoFactorActionTypes as types } from '../../sharedActionTypes';
import type { AppThunk } from '../../types';
import type { TwoFactorMethods } from '../records';

type Methods = Partial<TwoFactorMethods>;

const readMethods = (sent: Methods | null): TwoFactorMethods => ({
  ga: toFlag(sent?.ga),
  email: toFlag(sent?.email),
  paper_code: toFlag(sent?.paper_code),
  login_guard: toFlag(sent?.login_guard),
});

export const get2FA =
  (onLoaded?: (methods: TwoFactorMethods) => void): AppThunk<Promise<Answer<TwoFactorMethods>>> =>
  async (dispatch, getState) => {
    const answer = await dispatch(
      ask<Methods | null>(() => ({
        start: { type: types.GET_2FA_REQUEST },
        send: () => apiClient.get('/v2/mobile/order/get-two-factor-method', { lang: selectLang(getState()) }),
        success: ({ params }) => {
          const { ga: userGA, email: userEmail, paper_code: userPaperCode, login_guard } = readMethods(params);
          return { type: types.GET_2FA_SUCCESS, userGA, userEmail, userPaperCode, userLoginGuard: login_guard };
        },
        fail: () => ({ type: types.GET_2FA_FAIL }),
      })),
    );
    if (answer.kind !== 'success') return answer;
    const methods = readMethods(answer.params);
    onLoaded?.(methods);
    return { kind: 'success', params: methods, data: methods };
  };

/** The other methods count as off until the next `get2FA`. */
export const changeGA = (userGA: boolean) => ({ type: types.GET_2FA_SUCCESS, userGA });
