import { useState } from 'react';

import { type Answer, isOutcomeUnknown } from '@/core/api/answer';
import { translate } from '@/core/localeService';
import { Toast } from '@/core/toast';
import { useAppDispatch } from '@/store/hooks';
import { showRejection } from '@/store/showServiceError';
import type { RequestThunk } from '@/store/types';
import type { UserListEntry } from '@/store/userLists/records';
import { userListActions } from '@/store/userLists/userListActions';
import { type UserListKind, userListKinds } from '@/store/userLists/userListKinds';

import { userListLooks } from './userListLooks';

export type UserChanges = ReturnType<typeof useUserChanges>;

/** Adding, moving and removing. A user is busy until the list shows the outcome. */
export function useUserChanges(kind: UserListKind) {
  const dispatch = useAppDispatch();
  const [busyIds, setBusyIds] = useState<readonly number[]>([]);
  const { getUsers, addUser, deleteUser } = userListActions[kind];

  const change = async ({ id }: UserListEntry, request: RequestThunk, leavesList: boolean) => {
    setBusyIds((ids) => [...ids, id]);
    const answer: Answer = await dispatch(request);
    showRejection(answer);
    if (isOutcomeUnknown(answer) || (leavesList && answer.kind === 'success')) await dispatch(getUsers(1));
    setBusyIds((ids) => ids.filter((busyId) => busyId !== id));
  };

  const announceRemoval = ({ name }: UserListEntry) =>
    Toast.show({
      message: translate(userListLooks[kind].removed, { username: name || translate('favorites.noName') }),
      type: 'success',
    });

  return {
    busyIds,
    add: (user: UserListEntry) => void change(user, addUser(user), false),
    move: (user: UserListEntry) =>
      void change(user, userListActions[userListKinds[kind].other].addUser(user, true), true),
    remove: (user: UserListEntry) =>
      void change(
        user,
        deleteUser(user.id, () => announceRemoval(user)),
        true,
      ),
  };
}
