import { type PersonalDataAction, personalDataActionTypes } from '../personalData/personalDataActionTypes';
import type { TradeStatistic } from '../records';
import type { StatisticAction } from './statisticActionTypes';

export type StatisticState = Partial<TradeStatistic> & {
  isLoading: boolean;
};

export const initialStatisticState: StatisticState = {
  isLoading: false,
};

export function StatisticReducers(
  state = initialStatisticState,
  action: StatisticAction | PersonalDataAction,
): StatisticState {
  switch (action.type) {
    case personalDataActionTypes.CHANGE_PROFILE_USER:
      return initialStatisticState;
    default:
      return state;
  }
}
