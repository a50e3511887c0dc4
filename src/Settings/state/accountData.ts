import type { AccountData } from '@/store/types';

export const settingsAccountData = {
  requisites: 'all',
  notifications: 'all',
  integrationKelmClub: 'all',
} satisfies AccountData;
