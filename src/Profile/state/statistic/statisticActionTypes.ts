import type { ActionOf } from '@/store/actionOf';

import type { TradeStatistic } from '../records';

export const statisticActionTypes = {
  GET_STATISTIC_REQUEST: 'statistic/GET_STATISTIC_REQUEST',
  GET_STATISTIC_SUCCESS: 'statistic/GET_STATISTIC_SUCCESS',
  GET_STATISTIC_FAIL: 'statistic/GET_STATISTIC_FAIL',
} as const;

export type StatisticAction = ActionOf<
  typeof statisticActionTypes,
  { GET_STATISTIC_SUCCESS: { statistic: Partial<TradeStatistic> } }
>;
