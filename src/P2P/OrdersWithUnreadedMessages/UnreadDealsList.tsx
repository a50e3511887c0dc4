import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { HeaderContainer } from '@/components/Header/HeaderContainer';
import { AboveKeyboard } from '@/components/keyboard/AboveKeyboard';
import { List } from '@/components/lists/List';
import { sp, width } from '@/core/config';
import { useTranslate } from '@/core/localeService';

import type { DealListItem } from '../state/deals/dealRecords';
import { OrderWithUnreadedMessage } from './OrderWithUnreadedMessage';

type Props = {
  deals: DealListItem[];
  userId: number;
  isLoading: boolean;
  hasFailed: boolean;
  isMarking: boolean;
  onRefresh: () => void;
  onLoadMore: () => void;
  onMarkRead: () => void;
};

export function UnreadDealsList({ deals, userId, isLoading, isMarking, onMarkRead, ...listProps }: Props) {
  const t = useTranslate();
  const markButton = deals.length > 0 && (
    <Button
      title={t('deals.markAllMessagesInCompleted')}
      disabled={isMarking}
      onPress={onMarkRead}
      styleText={styles.markTitle}
    />
  );

  return (
    <View style={styles.screen}>
      <HeaderContainer isBack title={t('deals.newMessages')} />
      <AboveKeyboard foot={markButton}>
        <List
          {...listProps}
          testID="unread-deals"
          data={deals}
          renderListItem={({ item }) => <OrderWithUnreadedMessage deal={item} userId={userId} />}
          isLoadingMore={isLoading}
          emptyText={t('deals.youDontHaveAnyp2pDeals')}
          contentContainerStyle={styles.list}
        />
      </AboveKeyboard>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  list: { paddingHorizontal: width(16), paddingTop: width(8) },
  markTitle: { fontSize: sp(12) },
});
