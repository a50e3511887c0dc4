import type { Numeric } from '@/core/decimal';

/** What a user has confirmed of a deal, named as in the deal's record. */
export type AgreedTerms = { price: Numeric; currency: string; transaction_time?: Numeric; rules: string };

/** The one slice that outlives a restart. */
export type PersistedState = {
  isDarkMode: boolean;
  selectedAddress: string;
  isReadZizBurningModal: boolean;
  isReadZorBurningModal: boolean;
  email: string;
  /**
   * Of the deals that were confirmed last on this device, the newest at the end. `deal` is the id, once it is known. A
   * phone may end the application while one pays, and a deal outlives a sign-out, so they stay until it is seen to have
   * ended.
   */
  agreedTerms: (AgreedTerms & { deal: string; at: number })[];
};

export const initialPersistedState: PersistedState = {
  isDarkMode: false,
  selectedAddress: '',
  isReadZizBurningModal: false,
  isReadZorBurningModal: false,
  email: '',
  agreedTerms: [],
};
