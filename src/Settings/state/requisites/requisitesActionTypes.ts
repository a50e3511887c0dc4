import type { Failure } from '@/core/api/answer';
import type { ActionOf } from '@/store/actionOf';

import type { Requisite } from '../records';

export const requisitesActionTypes = {
  GET_REQUISITES: 'GET_REQUISITES',
  GET_REQUISITES_SUCCESS: 'GET_REQUISITES_SUCCESS',
  GET_REQUISITES_FAIL: 'GET_REQUISITES_FAIL',
  ADD_REQUISITE: 'ADD_REQUISITE',
  ADD_REQUISITE_SUCCESS: 'ADD_REQUISITE_SUCCESS',
  ADD_REQUISITE_FAIL: 'ADD_REQUISITE_FAIL',
  EDIT_REQUISITE: 'EDIT_REQUISITE',
  EDIT_REQUISITE_SUCCESS: 'EDIT_REQUISITE_SUCCESS',
  EDIT_REQUISITE_FAIL: 'EDIT_REQUISITE_FAIL',
  DELETE_REQUISITE: 'DELETE_REQUISITE',
  DELETE_REQUISITE_SUCCESS: 'DELETE_REQUISITE_SUCCESS',
  DELETE_REQUISITE_FAIL: 'DELETE_REQUISITE_FAIL',
  CLEAR_ERROR: 'requisites/CLEAR_ERROR',
} as const;

type Written = { newRequisites: Requisite[] };
type Failed = { errors?: Failure };

export type RequisitesAction = ActionOf<
  typeof requisitesActionTypes,
  {
    GET_REQUISITES_SUCCESS: { requisites: Requisite[] };
    GET_REQUISITES_FAIL: Failed;
    ADD_REQUISITE_SUCCESS: Written;
    ADD_REQUISITE_FAIL: Failed;
    EDIT_REQUISITE_SUCCESS: Written;
    EDIT_REQUISITE_FAIL: Failed;
    DELETE_REQUISITE_SUCCESS: Written;
    DELETE_REQUISITE_FAIL: Failed;
  }
>;
