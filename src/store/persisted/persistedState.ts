/** The one slice that outlives a restart. */
export type PersistedState = {
  isDarkMode: boolean;
  selectedAddress: string;
  isReadZizBurningModal: boolean;
  isReadZorBurningModal: boolean;
  email: string;
};

export const initialPersistedState: PersistedState = {
  isDarkMode: false,
  selectedAddress: '',
  isReadZizBurningModal: false,
  isReadZorBurningModal: false,
  email: '',
};
