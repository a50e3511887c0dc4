import type { AccountData } from '@/store/types';

export const profileAccountData = {
  profile: 'all',
  personalData: 'all',
  reviews: 'all',
  statistic: 'all',
} satisfies AccountData;
