import { type Answer, errorsOf, isOutcomeUnknown, isRecordList, isRejected } from '@/core/api/answer';
import { apiClient } from '@/core/api/apiClient';
import { toText } from '@/core/helpers/toText';
import { translate } from '@/core/localeService';
import { Toast } from '@/core/toast';
import { selectLang } from '@/store/selectors';
import type { RequestThunk } from '@/store/types';

import type { Requisite, RequisiteFields } from '../records';
import { requisitesActionTypes as types } from './requisitesActionTypes';

const LIST_SLOT = 'requisites.list';

/** The read and every write answer with the whole list. */
type Reply = { list: Requisite[] } | null;

function listOf(answer: Answer<Reply>): Requisite[] | undefined {
  if (answer.kind !== 'success' || !answer.params || !isRecordList(answer.params.list)) return undefined;
  return answer.params.list.map(({ id, name, number, description }) => ({
    id: Number(id),
    name: toText(name),
    number: toText(number),
    description: toText(description),
  }));
}

export const getRequisites = (): RequestThunk<Reply> => async (dispatch, getState) => {
  dispatch({ type: types.GET_REQUISITES });
  const query = { lang: selectLang(getState()), filter: '' };
  const answer = await apiClient.get<Reply>('/v2/mobile/requisites/list', query, { slot: LIST_SLOT });
  const requisites = listOf(answer);
  if (requisites) dispatch({ type: types.GET_REQUISITES_SUCCESS, requisites });
  else if (answer.kind !== 'cancelled') dispatch({ type: types.GET_REQUISITES_FAIL, errors: errorsOf(answer) });
  return answer;
};

const write =
  (change: 'ADD' | 'EDIT' | 'DELETE', path: string, form: Partial<Requisite>): RequestThunk<Reply> =>
  async (dispatch, getState) => {
    dispatch({ type: types[`${change}_REQUISITE`] });
    const answer = await apiClient.post<Reply>(path, { lang: selectLang(getState()), ...form });
    const newRequisites = listOf(answer);
    if (newRequisites) {
      // A read that is still on its way may be older than this list.
      apiClient.cancel(LIST_SLOT);
      dispatch({ type: types[`${change}_REQUISITE_SUCCESS`], newRequisites });
      return answer;
    }
    if (isRejected(answer)) dispatch({ type: types[`${change}_REQUISITE_FAIL`], errors: errorsOf(answer) });
    // Without an answer the change may still have been made, which only the list can tell.
    if (answer.kind === 'success' || isOutcomeUnknown(answer)) await dispatch(getRequisites());
    return answer;
  };

/** An add whose answer got lost counts as done once the list shows it, so that it is not made a second time. */
export const addRequisite =
  ({ name, description, number }: RequisiteFields, onDone: () => void): RequestThunk<Reply> =>
  async (dispatch, getState) => {
    const countAlike = () =>
      getState().requisites.requisites.filter(
        (held) => held.name === name && held.description === description && held.number === number,
      ).length;
    const before = countAlike();
    const answer = await dispatch(write('ADD', '/v2/mobile/requisites/add', { name, description, number }));
    const hasShownUp = isOutcomeUnknown(answer) && countAlike() > before;
    if (answer.kind === 'success' || hasShownUp) onDone();
    return hasShownUp ? { kind: 'success', params: null, data: null } : answer;
  };

export const editRequisite =
  (id: number, { name, description, number }: RequisiteFields, onDone?: () => void): RequestThunk<Reply> =>
  async (dispatch) => {
    const answer = await dispatch(write('EDIT', '/v2/mobile/requisites/edit', { name, description, number, id }));
    if (answer.kind === 'success') {
      Toast.show({ message: translate('requisites.requisiteChanged', { requisite: name }), type: 'success' });
      onDone?.();
    }
    return answer;
  };

export const deleteRequisite =
  (id: number, onDone?: () => void): RequestThunk<Reply> =>
  async (dispatch) => {
    const answer = await dispatch(write('DELETE', '/v2/mobile/requisites/delete', { id }));
    if (answer.kind === 'success') onDone?.();
    return answer;
  };

export const clearError = () => ({ type: types.CLEAR_ERROR });
