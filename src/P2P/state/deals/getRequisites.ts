import { isRecordList } from '@/core/api/answer';
import { apiClient } from '@/core/api/apiClient';
import type { Requisite } from '@/Settings/state';
import { selectLang } from '@/store/selectors';
import type { RequestThunk } from '@/store/types';

import { dealsActionTypes as types } from './dealsActionTypes';

type Reply = { list: Requisite[] } | null;

/** Loads the saved bank details from which a seller chooses. */
export const getRequisites = (): RequestThunk<Reply> => async (dispatch, getState) => {
  dispatch({ type: types.GET_REQUISITES_REQUEST });
  const answer = await apiClient.get<Reply>(
    '/v2/mobile/requisites/list',
    { lang: selectLang(getState()) },
    { slot: 'deals.requisites' },
  );
  if (answer.kind === 'success' && answer.params && isRecordList(answer.params.list)) {
    const requisites = answer.params.list.map((requisite) => ({ ...requisite, id: Number(requisite.id) }));
    dispatch({ type: types.GET_REQUISITES_SUCCESS, requisites });
  } else if (answer.kind !== 'cancelled') {
    dispatch({ type: types.GET_REQUISITES_FAIL });
  }
  return answer;
};
