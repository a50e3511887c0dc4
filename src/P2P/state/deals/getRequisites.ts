/*
 * Reads the saved bank details, brings their ids and names to one form, and stores them in the
 * deals slice for `selectDealRequisites`.
 */
import { apiClient } from '@/core/api/apiClient';
import { toRecords } from '@/core/helpers/toList';
import { toText } from '@/core/helpers/toText';
import type { Requisite } from '@/Settings/state/records';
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
  // False when the request did not succeed, so both that and an unreadable list miss the branch
  // below.
  const list = answer.kind === 'success' && toRecords<Requisite>(answer.params?.list);
  // An empty array passes too: having no saved details is a known result, not a failure.
  if (list) {
    const requisites = list.map((requisite) => ({
      ...requisite,
      id: Number(requisite.id),
      name: toText(requisite.name),
    }));
    dispatch({ type: types.GET_REQUISITES_SUCCESS, requisites });
  } else if (answer.kind !== 'cancelled') {
    // Details that are already known survive this; the reducer then keeps `requisitesState` at
    // `known`.
    dispatch({ type: types.GET_REQUISITES_FAIL });
  }
  return answer;
};
