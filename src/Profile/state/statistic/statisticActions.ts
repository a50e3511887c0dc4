import { isRecord } from '@/core/api/answer';
import { apiClient } from '@/core/api/apiClient';
import { ask } from '@/store/ask';
import { selectLang } from '@/store/selectors';
import type { RequestThunk } from '@/store/types';

import { turnToProfile } from '../personalData/personalDataActions';
import type { TradeStatistic } from '../records';
import { statisticActionTypes as types } from './statisticActionTypes';

type Reply = { statistic: Partial<TradeStatistic> } | null;

export const getStatistic =
  (id: number): RequestThunk<Reply> =>
  (dispatch, getState) => {
    dispatch(turnToProfile(id));
    const query = { id, lang: selectLang(getState()) };
    return dispatch(
      ask<Reply>(() => ({
        start: { type: types.GET_STATISTIC_REQUEST },
        send: () => apiClient.get('/v2/mobile/profile/statistic', query, { slot: 'statistic' }),
        success: ({ params }) =>
          isRecord(params?.statistic) && { type: types.GET_STATISTIC_SUCCESS, statistic: params.statistic },
        fail: () => ({ type: types.GET_STATISTIC_FAIL }),
      })),
    );
  };
