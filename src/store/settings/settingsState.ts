import type { FiatCurrency } from '../app/records';
import type {
  ActivationKey,
  CommissionParams,
  LoginHistoryEntry,
  PaymentDoubt,
  PaymentSubject,
  SubscriptionKinds,
  SubscriptionStatuses,
  TechnicalWorkBanner,
  ZorAllowance,
} from './records';

export type SettingsState = {
  isAuthorized: boolean;
  isSigningOut: boolean;
  userId: number | null;
  /** In either letter case: read it through `selectLang`. */
  language: string;
  currency: string;
  isSupportFaceId: boolean;
  isSupportTouchId: boolean;
  isFaceId: boolean;
  isTouchId: boolean;
  isSupportPush: boolean;

  isMoratorium: boolean;
  /** Null for a moratorium without end. */
  endMoratoriumDate: string | null;
  moratoriumReasons: number[];
  technicalWorkBanner: TechnicalWorkBanner | null;
  /** The announced maintenance has begun, so its banner is hidden. */
  isTechnicalWork: boolean;

  /** Shared by the requests for currencies, fees, subscriptions and the login history. */
  isLoading: boolean;
  currencies: FiatCurrency[];
  commissions: CommissionParams;
  loginHistory: LoginHistoryEntry[];
  /** The last page of the login history that has arrived. */
  page: number;
  lastPage: number | null;

  listTypesSubscribe: SubscriptionKinds;
  listCheckSubscribe: SubscriptionStatuses;
  sumForSellZor: ZorAllowance;
  /** From the start of a payment until what it bought has been read again. */
  isPaying: boolean;
  paymentDoubts: { [Subject in PaymentSubject]?: PaymentDoubt };
  /** Whether ZIZ orders may be created; unset counts as yes. */
  isTradingAvailable?: boolean;

  /** Unset until a read has succeeded; empty when the user has named none. */
  zizAddress?: string;
  zorAddress?: string;
  isLoadingGetZizAddress?: boolean;
  isLoadingGetZorAddress?: boolean;

  activationKey: ActivationKey | null;
  qrCode: string;
  numberPaperCode: number | string | null;
  isLoadingConfirmPin: boolean;
  loadingActivateGA: boolean;
  loadingDeactivateGA: boolean;
};

export const initialSettingsState: SettingsState = {
  isAuthorized: false,
  isSigningOut: false,
  userId: null,
  language: 'EN',
  currency: 'USD',
  isSupportFaceId: false,
  isSupportTouchId: false,
  isFaceId: false,
  isTouchId: false,
  isSupportPush: false,

  isMoratorium: false,
  endMoratoriumDate: null,
  moratoriumReasons: [],
  technicalWorkBanner: null,
  isTechnicalWork: false,

  isLoading: false,
  currencies: [],
  commissions: {},
  loginHistory: [],
  page: 1,
  lastPage: null,

  listTypesSubscribe: {},
  listCheckSubscribe: {},
  sumForSellZor: {},
  isPaying: false,
  paymentDoubts: {},

  activationKey: null,
  qrCode: '',
  numberPaperCode: null,
  isLoadingConfirmPin: false,
  loadingActivateGA: false,
  loadingDeactivateGA: false,
};
