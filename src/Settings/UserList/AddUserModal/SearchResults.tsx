/*
 * Lists the users that a search has found, each with a summary that opens the profile and either
 * an add button or a tick. Further pages are requested as the end of the list comes near, and both
 * actions return the whole entry to the parent.
 */
import { Text, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { AppIcon } from '@/components/icons/AppIcon';
import { List } from '@/components/lists/List';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { Caption } from '@/components/typography/texts';
import { toText } from '@/core/helpers/toText';
import { useTranslate } from '@/core/localeService';
import { useIsDarkMode } from '@/store/hooks';
import type { UserListEntry } from '@/store/userLists/records';

import { UserSummary } from '../UserSummary';
import { addUserStyles as styles, heightOfResults } from './addUserStyles';

type Handlers = Record<'onAdd' | 'onOpen', (user: UserListEntry) => void>;

type Props = Handlers & {
  users: readonly UserListEntry[];
  total: number;
  /**
   * Ids of users whose change is under way; only their own rows are blocked, so others can be
   * added meanwhile.
   */
  busyIds: readonly number[];
  isLoadingMore: boolean;
  onLoadMore: () => void;
};

/**
 * The height follows the total and not just the loaded users: with 10 of 30 loaded it is reckoned
 * for 30, so the sheet does not grow with each page. The larger number wins in case the total is
 * lower than what is already there.
 */
export function SearchResults({ users, total, busyIds, isLoadingMore, onLoadMore, ...handlers }: Props) {
  return (
    <List
      data={users}
      isLoadingMore={isLoadingMore}
      onLoadMore={onLoadMore}
      onEndReachedThreshold={0.5}
      renderListItem={({ item }) => <FoundUser user={item} isBusy={busyIds.includes(item.id)} {...handlers} />}
      style={{ height: heightOfResults(Math.max(total, users.length)) }}
      contentContainerStyle={styles.results}
    />
  );
}

function FoundUser({ user, isBusy, onAdd, onOpen }: Handlers & { user: UserListEntry; isBusy: boolean }) {
  const t = useTranslate();
  const isDark = useIsDarkMode();
  // "12/7" gives 12 bought and 7 sold. A text without a slash leaves the second part undefined,
  // and then no counts are drawn before the name.
  const [bought, sold] = toText(user.buySaleCountOrders).split('/');

  const counts = sold !== undefined && (
    <Caption style={styles.counts}>
      <Text style={styles.bought}>{bought}</Text>/<Text style={[styles.sold, isDark && styles.darkSold]}>{sold}</Text>
    </Caption>
  );

  // An added user has a tick in place of the button and cannot be added twice from here. As an
  // icon says nothing to a screen reader, its wrapper carries the role and label.
  return (
    <View testID="found-user" style={[styles.result, isDark && darkModeStyles.darkBlueLineBottom]}>
      <UserSummary user={user} beforeName={counts} onPress={() => onOpen(user)} />
      {user.isAdded ? (
        <View role="img" aria-label={t('added.confirmed')} style={styles.added}>
          <AppIcon name="check" style={[styles.check, isDark && darkModeStyles.blueColor]} />
        </View>
      ) : (
        <Button
          title={t('blacklist.add')}
          disabled={isBusy}
          isLoading={isBusy}
          onPress={() => onAdd(user)}
          style={styles.add}
          styleText={styles.addTitle}
        />
      )}
    </View>
  );
}
