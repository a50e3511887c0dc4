import { IconButton } from '@/components/buttons/IconButton';
import { Card } from '@/components/cards/Card';
import { Spinner } from '@/components/Spinner';
import { useTranslate } from '@/core/localeService';
import { push } from '@/core/navigationService';
import type { UserListEntry } from '@/store/userLists/records';
import type { UserListKind } from '@/store/userLists/userListKinds';

import { userListLooks } from './userListLooks';
import { userListStyles as styles } from './userListStyles';
import { UserSummary } from './UserSummary';

type Props = { kind: UserListKind; user: UserListEntry; isBusy: boolean; onMove: (user: UserListEntry) => void };

export function UserItem({ kind, user, isBusy, onMove }: Props) {
  const t = useTranslate();
  const { moveIcon, moveLabel } = userListLooks[kind];

  return (
    <Card style={styles.row}>
      <UserSummary user={user} onPress={() => push('AlienProfile', { id: user.id })} />
      {isBusy ? (
        <Spinner size="small" style={styles.rowEnd} />
      ) : (
        <IconButton
          iconName={moveIcon}
          label={t(moveLabel)}
          size={24}
          onPress={() => onMove(user)}
          style={styles.rowEnd}
        />
      )}
    </Card>
  );
}
