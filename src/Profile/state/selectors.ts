import { selectAccountId, selectUserId } from '@/store/selectors';
import type { RootState } from '@/store/types';

export const selectProfileId = (state: RootState) => state.personalData.profileId;

/** The signed-in user's name; unknown while another user's profile, or none, is held. */
export const selectOwnName = (state: RootState) => {
  const info = state.personalData.user?.info;
  return info && info.id === selectUserId(state) ? info.name : undefined;
};

export const selectIsOwnProfile = (state: RootState, userId: number) => userId === selectAccountId(state);

/** The slices hold one user at a time, and give nothing to who asks about another. */
const about = (state: RootState, userId: number) => (selectProfileId(state) === userId ? state : undefined);

export const selectProfileInfo = (state: RootState, userId: number) => about(state, userId)?.personalData.user?.info;
export const selectHasProfileFailed = (state: RootState, userId: number) =>
  !!about(state, userId)?.personalData.hasFailed;
/** Why a profile can't be shown: the user may not exist. Then the other tabs have nothing either. */
export const selectProfileFailureReason = (state: RootState, userId: number) =>
  selectHasProfileFailed(state, userId) ? state.personalData.failureReason : undefined;
export const selectStatistic = (state: RootState, userId: number) => about(state, userId)?.statistic;
export const selectReviews = (state: RootState, userId: number) => about(state, userId)?.reviews;

/** Cancelled deals count against other users only. */
export const selectShownCancellations = (state: RootState, userId: number) =>
  selectIsOwnProfile(state, userId) ? 0 : (selectProfileInfo(state, userId)?.canceled_orders_count ?? 0);
