import { View } from 'react-native';

import { ErrorPanel } from '@/components/lists/ErrorPanel';
import { List } from '@/components/lists/List';

import { HistoryChoices } from './HistoryChoices';
import { ListItemTransaction } from './ListItemTransaction';
import { transactionsStyles as styles } from './transactionsStyles';
import { useHistory } from './useHistory';
import { useResendEmail } from './useResendEmail';

export function Transactions({ currency }: { currency: string }) {
  const history = useHistory(currency);
  const resend = useResendEmail(currency);
  const { slot, filter, structure } = history;
  const isStructureList = !!structure;

  return (
    <View style={styles.tab}>
      <HistoryChoices currency={currency} history={history} />
      <List
        // Another list starts at its top.
        key={`${filter} ${structure?.address}`}
        testID="transactions"
        data={slot.data?.list}
        renderListItem={({ item }) => (
          <ListItemTransaction transaction={item} currency={currency} structure={isStructureList} resend={resend} />
        )}
        isLoading={!slot.data && !slot.isError}
        onRefresh={history.refresh}
        isRefreshing={slot.isLoading}
        onLoadMore={history.loadMore}
        isLoadingMore={slot.isLoadingMore}
        listEmptyComponent={slot.isError ? <ErrorPanel /> : undefined}
        contentContainerStyle={styles.rows}
      />
    </View>
  );
}
