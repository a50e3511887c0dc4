import { isRecord } from '@/core/api/answer';
import { apiClient } from '@/core/api/apiClient';
import { selectLang } from '@/store/selectors';
import type { RequestThunk } from '@/store/types';

import { turnToProfile } from '../personalData/personalDataActions';
import type { TradeStatistic } from '../records';
import { selectProfileId } from '../selectors';
import { statisticActionTypes as types } from './statisticActionTypes';

type Reply = { statistic: Partial<TradeStatistic> } | null;

export const getStatistic =
  (id: number): RequestThunk<Reply> =>
  async (dispatch, getState) => {
    dispatch(turnToProfile(id));
    dispatch({ type: types.GET_STATISTIC_REQUEST });
    const answer = await apiClient.get<Reply>(
      '/v2/mobile/profile/statistic',
      { id, lang: selectLang(getState()) },
      { slot: 'statistic' },
    );
    if (answer.kind === 'cancelled' || id !== selectProfileId(getState())) return { kind: 'cancelled' };
    if (answer.kind === 'success' && isRecord(answer.params?.statistic)) {
      dispatch({ type: types.GET_STATISTIC_SUCCESS, statistic: answer.params.statistic });
    } else {
      dispatch({ type: types.GET_STATISTIC_FAIL });
    }
    return answer;
  };
