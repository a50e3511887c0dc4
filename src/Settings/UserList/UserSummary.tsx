import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { OnlineMark } from '@/components/OnlineMark';
import { BodyText, Caption } from '@/components/typography/texts';
import { useTranslate } from '@/core/localeService';
import type { UserListEntry } from '@/store/userLists/records';

import { userListStyles as styles } from './userListStyles';

const ratingLine = ({ rating, userCountOperations }: UserListEntry) =>
  rating
    ? `(${userCountOperations ?? 0}, ${rating.percent ?? 0}% (+${rating.good ?? 0}/${rating.normal ?? 0}/-${rating.bad ?? 0})`
    : '0, 0% (+0/0/-0)';

type Props = { user: UserListEntry; beforeName?: ReactNode; onPress: () => void };

/** A user's name and rating, which lead to the profile. */
export function UserSummary({ user, beforeName, onPress }: Props) {
  const t = useTranslate();

  return (
    <Touchable adjoins onPress={onPress} style={styles.summary}>
      <View style={styles.nameLine}>
        {beforeName}
        {user.online ? <OnlineMark isOnline /> : null}
        <BodyText numberOfLines={1} style={styles.name}>
          {user.name || t('favorites.noName')}
        </BodyText>
      </View>
      <Caption numberOfLines={1}>{ratingLine(user)}</Caption>
    </Touchable>
  );
}
