import type { Failure } from '@/core/api/answer';

import type { Requisite } from '../records';
import { type RequisitesAction, requisitesActionTypes as types } from './requisitesActionTypes';

type RequisitesState = {
  requisites: Requisite[];
  loading: boolean;
  /** The list has come, now or at an earlier visit. */
  isLoaded: boolean;
  /** The last read failed. */
  hasFailed: boolean;
  errors: Failure | null;
};

const initialRequisitesState: RequisitesState = {
  requisites: [],
  loading: false,
  isLoaded: false,
  hasFailed: false,
  errors: null,
};

const arrived = { loading: false, isLoaded: true, hasFailed: false };

export function RequisitesReducers(state = initialRequisitesState, action: RequisitesAction): RequisitesState {
  switch (action.type) {
    case types.GET_REQUISITES:
      return { ...state, loading: true, hasFailed: false };
    case types.GET_REQUISITES_SUCCESS:
      return { ...state, ...arrived, requisites: action.requisites };
    case types.GET_REQUISITES_FAIL:
      return { ...state, loading: false, hasFailed: true, errors: action.errors ?? null };
    case types.ADD_REQUISITE:
    case types.EDIT_REQUISITE:
    case types.DELETE_REQUISITE:
    case types.CLEAR_ERROR:
      return { ...state, errors: null };
    case types.ADD_REQUISITE_SUCCESS:
    case types.EDIT_REQUISITE_SUCCESS:
    case types.DELETE_REQUISITE_SUCCESS:
      return { ...state, ...arrived, requisites: action.newRequisites };
    case types.ADD_REQUISITE_FAIL:
    case types.EDIT_REQUISITE_FAIL:
    case types.DELETE_REQUISITE_FAIL:
      return { ...state, errors: action.errors ?? null };
    default:
      return state;
  }
}
