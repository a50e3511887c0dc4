import { apiClient, type Query } from '@/core/api/apiClient';
import { againAfterRefresh } from '@/store/againAfterRefresh';
import type { RequestThunk, RootState } from '@/store/types';

import { selectPairCode } from './selectors';

type Options = { slot?: string; isWanted?: (state: RootState) => boolean };

/** A read that meets an expired token together with others is made once more, unless nobody wants its answer by then. */
export const readWanted = <Payload>(
  path: string,
  query?: Query,
  { slot, isWanted = () => true }: Options = {},
): RequestThunk<Payload> =>
  againAfterRefresh<Payload>(async (_, getState) =>
    isWanted(getState()) ? apiClient.get<Payload>(path, query, { slot }) : { kind: 'cancelled' },
  );

export const isOpenPair = (pair: string) => (state: RootState) => selectPairCode(state) === pair;
