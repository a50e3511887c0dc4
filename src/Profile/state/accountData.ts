import type { AccountData } from '@/store/types';

export const profileAccountData: AccountData = {
  profile: 'all',
  personalData: 'all',
  reviews: 'all',
  statistic: 'all',
};
