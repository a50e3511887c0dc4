import { selectUserId } from '@/store/selectors';
import type { RootState } from '@/store/types';

export const selectProfileId = (state: RootState) => state.personalData.profileId;

/** The signed-in user's name; unknown while another user's profile, or none, is held. */
export const selectOwnName = (state: RootState) => {
  const info = state.personalData.user?.info;
  return info && info.id === selectUserId(state) ? info.name : undefined;
};
