import { apiClient, type Query } from '@/core/api/apiClient';
import { againAfterRefresh } from '@/store/againAfterRefresh';
import { selectLang } from '@/store/selectors';
import type { RequestThunk } from '@/store/types';

import { selectProfileId } from './selectors';

/** Outlasts an expired token. Gives nothing once the slices have turned to another user. */
export const readAboutUser =
  <Payload>(userId: number, path: string, query: Query, slot: string): RequestThunk<Payload> =>
  async (dispatch, getState) => {
    const isHeld = () => selectProfileId(getState()) === userId;
    const answer = await dispatch(
      againAfterRefresh<Payload>(async () =>
        isHeld()
          ? apiClient.get<Payload>(path, { ...query, lang: selectLang(getState()) }, { slot })
          : { kind: 'cancelled' },
      ),
    );
    return isHeld() ? answer : { kind: 'cancelled' };
  };
