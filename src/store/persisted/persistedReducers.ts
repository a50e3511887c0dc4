import { type PersistedAction, persistedActionTypes as types } from './persistedActionTypes';
import { initialPersistedState, type PersistedState } from './persistedState';

const MOST_DEALS = 50;

export function PersistedReducers(state = initialPersistedState, action: PersistedAction): PersistedState {
  switch (action.type) {
    case types.CHANGE_IS_DARK_MODE:
      return { ...state, isDarkMode: action.isDarkMode };
    case types.CHANGE_IS_READ_ZIZ_BURNING_MODAL:
      return { ...state, isReadZizBurningModal: action.isReadZizBurningModal };
    case types.CHANGE_IS_READ_ZOR_BURNING_MODAL:
      return { ...state, isReadZorBurningModal: action.isReadZorBurningModal };
    case types.SET_SELECTED_ADDRESS:
      return { ...state, selectedAddress: action.selectedAddress };
    case types.RESET_SELECTED_ADDRESS:
      return { ...state, selectedAddress: '' };
    case types.SET_EMAIL:
      return { ...state, email: action.email };
    case types.KEEP_AGREED_TERMS: {
      const agreedTerms = [...state.agreedTerms, { ...action.terms, deal: action.deal, at: action.at }];
      return { ...state, agreedTerms: agreedTerms.slice(-MOST_DEALS) };
    }
    case types.SETTLE_AGREED_TERMS: {
      const agreedTerms = state.agreedTerms.flatMap((terms) => {
        if (terms.at !== action.at) return [terms];
        return action.dealId === undefined ? [] : [{ ...terms, deal: String(action.dealId) }];
      });
      return { ...state, agreedTerms };
    }
    case types.RESTORE:
      return { ...state, ...action.saved };
    default:
      return state;
  }
}
