import { isRecord } from '@/core/api/answer';
import type { RequestThunk } from '@/store/types';

import { turnToProfile } from '../personalData/personalDataActions';
import { readAboutUser } from '../readAboutUser';
import type { TradeStatistic } from '../records';
import { statisticActionTypes as types } from './statisticActionTypes';

type Reply = { statistic: Partial<TradeStatistic> } | null;

export const getStatistic =
  (id: number): RequestThunk<Reply> =>
  async (dispatch) => {
    dispatch(turnToProfile(id));
    dispatch({ type: types.GET_STATISTIC_REQUEST });
    const answer = await dispatch(readAboutUser<Reply>(id, '/v2/mobile/profile/statistic', { id }, 'statistic'));
    if (answer.kind === 'cancelled') return answer;
    if (answer.kind === 'success' && isRecord(answer.params?.statistic)) {
      dispatch({ type: types.GET_STATISTIC_SUCCESS, statistic: answer.params.statistic });
    } else {
      dispatch({ type: types.GET_STATISTIC_FAIL });
    }
    return answer;
  };
