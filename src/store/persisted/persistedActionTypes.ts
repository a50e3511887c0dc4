import type { ActionOf } from '../actionOf';
import type { AgreedTerms, PersistedState } from './persistedState';

export const persistedActionTypes = {
  CHANGE_IS_DARK_MODE: 'CHANGE_IS_DARK_MODE',
  CHANGE_IS_READ_ZIZ_BURNING_MODAL: 'CHANGE_IS_READ_ZIZ_BURNING_MODAL',
  CHANGE_IS_READ_ZOR_BURNING_MODAL: 'CHANGE_IS_READ_ZOR_BURNING_MODAL',
  SET_SELECTED_ADDRESS: 'SET_SELECTED_ADDRESS',
  RESET_SELECTED_ADDRESS: 'RESET_SELECTED_ADDRESS',
  SET_EMAIL: 'pers/SET_EMAIL',
  KEEP_AGREED_TERMS: 'pers/KEEP_AGREED_TERMS',
  SETTLE_AGREED_TERMS: 'pers/SETTLE_AGREED_TERMS',
  RESTORE: 'pers/RESTORE',
} as const;

export type PersistedAction = ActionOf<
  typeof persistedActionTypes,
  {
    CHANGE_IS_DARK_MODE: { isDarkMode: boolean };
    CHANGE_IS_READ_ZIZ_BURNING_MODAL: { isReadZizBurningModal: boolean };
    CHANGE_IS_READ_ZOR_BURNING_MODAL: { isReadZorBurningModal: boolean };
    SET_SELECTED_ADDRESS: { selectedAddress: string };
    SET_EMAIL: { email: string };
    KEEP_AGREED_TERMS: { deal: string; at: number; terms: AgreedTerms };
    SETTLE_AGREED_TERMS: { at: number; dealId: number | undefined };
    RESTORE: { saved: Partial<PersistedState> };
  }
>;
