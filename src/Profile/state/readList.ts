import { isRecord } from '@/core/api/answer';
import { apiClient } from '@/core/api/apiClient';
import { toRecords } from '@/core/helpers/toList';
import { ask } from '@/store/ask';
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
    ask((getState) => ({
      start: request,
      send: () => apiClient.get(path, { lang: selectLang(getState()) }, { slot: `profile ${path}` }),
      success: ({ params }) => {
        const entries = toRecords<Entry>(member && isRecord(params) ? params[member] : params);
        return entries && success(entries);
      },
      fail: () => fail,
    }));
