import { isOutcomeUnknown } from '@/core/api/answer';
import { showMissingAnswer } from '@/store/showServiceError';
import type { AppThunk } from '@/store/types';
import type { UserListEntry } from '@/store/userLists/records';
import {
  addBlackUser,
  addFavUser,
  deleteBlackUser,
  deleteFavUser,
  getBlackUsers,
  getFavUsers,
} from '@/store/userLists/userListActions';

import { getBlackListUsers, getFavoriteUsers } from './profileActions';

const lists = {
  favorites: { add: addFavUser, remove: deleteFavUser, readWhole: getFavoriteUsers, readPage: getFavUsers },
  blackLists: { add: addBlackUser, remove: deleteBlackUser, readWhole: getBlackListUsers, readPage: getBlackUsers },
};

export type MarkList = keyof typeof lists;

/** Puts a user on one of the viewer's lists, or takes the user off it. Settles when the list has been read again. */
export const setUserListed =
  (list: MarkList, user: UserListEntry, isListed: boolean): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const { add, remove, readWhole, readPage } = lists[list];
    const answer = await dispatch(isListed ? add(user) : remove(user.id));
    showMissingAnswer(answer);
    if (answer.kind !== 'success' && !isOutcomeUnknown(answer)) return;
    const reading = dispatch(readWhole());
    // The settings' screen of that list may lie below the profile.
    void dispatch(readPage(1));
    await reading;
  };
