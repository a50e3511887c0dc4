import type { Failure } from '@/core/answer';

import type { Requisite } from '../records';
import type { RequisitesAction } from './requisitesActionTypes';

export type RequisitesState = {
  requisites: Requisite[];
  loading: boolean;
  errors: Failure | null;
};

export const initialRequisitesState: RequisitesState = {
  requisites: [],
  loading: false,
  errors: null,
};

export function RequisitesReducers(state = initialRequisitesState, _action: RequisitesAction): RequisitesState {
  return state;
}
