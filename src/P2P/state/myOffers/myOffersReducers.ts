import type { Failure } from '@/core/answer';

import type { P2POffer } from '../offerRecords';
import type { MyOffersAction } from './myOffersActionTypes';

export type MyOffersState = {
  list: P2POffer[];
  page: number;
  lastPage: number | null;
  isLoading: boolean;
  isLoadingChangeOfferCourse: boolean;
  isLoadingChangeOfferStatus: boolean;
  errors: Failure | null;
  offer: P2POffer | null;
};

export const initialMyOffersState: MyOffersState = {
  list: [],
  page: 1,
  lastPage: 0,
  isLoading: false,
  isLoadingChangeOfferCourse: false,
  isLoadingChangeOfferStatus: false,
  errors: null,
  offer: null,
};

export function MyOffeers(state = initialMyOffersState, _action: MyOffersAction): MyOffersState {
  return state;
}
