import { isRecord, isRecordList } from '@/core/api/answer';
import { apiClient } from '@/core/api/apiClient';
import { selectLang } from '@/store/selectors';
import type { RequestThunk, RootAction } from '@/store/types';

type Reading<Entry> = {
  path: string;
  /** Where the reply holds the list, unless it is the list. */
  member?: string;
  request: RootAction;
  success: (entries: Entry[]) => RootAction;
  fail: RootAction;
};

/** Makes the creator that reads a list which comes whole and asks for nothing but the language. */
export const readList =
  <Entry>({ path, member, request, success, fail }: Reading<Entry>) =>
  (): RequestThunk =>
  async (dispatch, getState) => {
    dispatch(request);
    const answer = await apiClient.get(path, { lang: selectLang(getState()) }, { slot: `profile ${path}` });
    if (answer.kind === 'cancelled') return answer;
    const reply = answer.kind === 'success' ? answer.params : undefined;
    const entries = member && isRecord(reply) ? reply[member] : reply;
    dispatch(isRecordList(entries) ? success(entries as Entry[]) : fail);
    return answer;
  };
