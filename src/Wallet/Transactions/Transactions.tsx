import { List } from '@/components/lists/List';
import { useTranslate } from '@/core/localeService';

import { HistoryChoices } from './HistoryChoices';
import { ListItemTransaction } from './ListItemTransaction';
import { transactionsStyles as styles } from './transactionsStyles';
import { useHistory } from './useHistory';
import { useResendEmail } from './useResendEmail';

export function Transactions({ currency }: { currency: string }) {
  const t = useTranslate();
  const history = useHistory(currency);
  const resend = useResendEmail(currency);
  const { slot, structure } = history;
  const isStructureList = !!structure;

  return (
    <List
      testID="transactions"
      // The choices scroll with the rows: under the balances a small screen has no room for both.
      header={<HistoryChoices currency={currency} history={history} />}
      data={slot.data?.list}
      renderListItem={({ item }) => (
        <ListItemTransaction transaction={item} currency={currency} structure={isStructureList} resend={resend} />
      )}
      isLoading={!slot.data && !slot.isError}
      onRefresh={history.refresh}
      isRefreshing={slot.isLoading}
      onLoadMore={history.loadMore}
      isLoadingMore={slot.isLoadingMore}
      hasFailed={slot.isError}
      outdatedText={t('added.listNotRefreshed')}
      contentContainerStyle={styles.rows}
    />
  );
}
