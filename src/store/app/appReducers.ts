import { isSameOutcome, type UnknownOutcome } from '@/core/api/unknownOutcome';

import { type AppAction, appActionTypes as types } from './appActionTypes';
import type { BySide, FiatCurrency, OfferCountry, PaymentMethodGroup } from './records';

type AppState = {
  paymentMethods: PaymentMethodGroup[];
  currencies: BySide<FiatCurrency>;
  countries: BySide<OfferCountry>;
  /** The last maintenance check failed. Each check clears it first, so each failure is a change. */
  isTechWork: boolean;
  hasCodeWord: boolean;
  loadingCreateCodeWord: boolean;
  loadingGenerateTwoFa: boolean;
  visiblePushNotificationNewsModal: boolean;
  newsText: string;
  /** The title of the news. */
  notificationText: string;
  loadingCheckCodeWord: boolean;
  /** The service asks this account for the periodic check of its code word. */
  codeWordCheckEnabled: boolean;
  /** Of requests that moved money, if they were carried out. Each stays until the user has seen it where it belongs. */
  unknownOutcomes: UnknownOutcome[];
};

const initialAppState: AppState = {
  paymentMethods: [],
  currencies: {},
  countries: {},
  isTechWork: false,
  hasCodeWord: false,
  loadingCreateCodeWord: false,
  loadingGenerateTwoFa: false,
  visiblePushNotificationNewsModal: false,
  newsText: '',
  notificationText: '',
  loadingCheckCodeWord: false,
  codeWordCheckEnabled: false,
  unknownOutcomes: [],
};

const withoutOutcome = ({ unknownOutcomes }: AppState, outcome: UnknownOutcome) =>
  unknownOutcomes.filter((held) => !isSameOutcome(held, outcome));

export function AppReducers(state = initialAppState, action: AppAction): AppState {
  switch (action.type) {
    case types.CHECK_TECHNICAL_WORK_REQUEST:
    case types.CHECK_TECHNICAL_WORK_SUCCESS:
      return { ...state, isTechWork: false };
    case types.CHECK_TECHNICAL_WORK_FAIL:
      return { ...state, isTechWork: true };

    case types.GET_PAYMENT_METHODS_SUCCESS:
      return { ...state, paymentMethods: action.paymentMethods };
    case types.GET_CURRENCY_SUCCESS:
      return { ...state, currencies: action.currencies };
    case types.GET_COUNTRY_SUCCESS:
      return { ...state, countries: action.countries };
    case types.CLEAN_P2P:
      // Another coin is traded for other currencies and in other countries.
      return { ...state, currencies: {}, countries: {} };

    case types.SET_HAS_CODE_WORD:
      return { ...state, hasCodeWord: action.hasCodeWord };
    case types.CREATE_CODE_WORD:
      return { ...state, loadingCreateCodeWord: true };
    case types.CREATE_CODE_WORD_SUCCESS:
      return { ...state, loadingCreateCodeWord: false, hasCodeWord: true };
    case types.CREATE_CODE_WORD_FAIL:
      return { ...state, loadingCreateCodeWord: false };

    case types.CHECK_CODE_WORD:
      return { ...state, loadingCheckCodeWord: true };
    case types.CHECK_CODE_WORD_SUCCESS:
      return { ...state, loadingCheckCodeWord: false, codeWordCheckEnabled: false };
    case types.CHECK_CODE_WORD_FAIL:
      return { ...state, loadingCheckCodeWord: false };

    case types.CHECK_CODE_WORD_ENABLED:
    case types.CHECK_CODE_WORD_ENABLED_FAIL:
      return { ...state, codeWordCheckEnabled: false };
    case types.CHECK_CODE_WORD_ENABLED_SUCCESS:
      return { ...state, codeWordCheckEnabled: action.codeWordCheckEnabled };

    case types.GENERATE_TWO_FA:
      return { ...state, loadingGenerateTwoFa: true };
    case types.GENERATE_TWO_FA_SUCCESS:
    case types.GENERATE_TWO_FA_FAIL:
      return { ...state, loadingGenerateTwoFa: false };

    case types.CHANGE_PUSH_NOTIFICATION_NEWS_MODAL: {
      const { visiblePushNotificationNewsModal, notificationText, newsText } = action;
      return { ...state, visiblePushNotificationNewsModal, notificationText, newsText };
    }
    case types.UNKNOWN_OUTCOME:
      // A new record would take the place of one that has been seen, and would go with it.
      if (state.unknownOutcomes.some((held) => isSameOutcome(held, action.outcome))) return state;
      return { ...state, unknownOutcomes: [...state.unknownOutcomes, action.outcome] };
    case types.OUTCOME_SETTLED:
      return { ...state, unknownOutcomes: withoutOutcome(state, action.outcome) };
    default:
      return state;
  }
}
