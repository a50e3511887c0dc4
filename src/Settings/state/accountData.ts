import type { AccountData } from '@/store/types';

export const settingsAccountData: AccountData = {
  favorites: 'all',
  blacklists: 'all',
  requisites: 'all',
  notifications: 'all',
  integrationKelmClub: 'all',
};
