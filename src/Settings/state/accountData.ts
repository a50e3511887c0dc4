import type { AccountData } from '@/store/types';

export const settingsAccountData: AccountData = {
  requisites: 'all',
  notifications: 'all',
  integrationKelmClub: 'all',
};
