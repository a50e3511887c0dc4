import type { ScreenProps } from '@/core/routes';

import { TransactionDetail } from './TransactionDetail';
import { useTransactionInfo } from './useTransactionInfo';

export const TransactionDetailScreen = (props: ScreenProps<'TransactionDetail'>) => (
  <TransactionDetailContainer {...props} />
);

function TransactionDetailContainer({ route: { params } }: ScreenProps<'TransactionDetail'>) {
  const { info, isLoading, reload } = useTransactionInfo(params.currency, params.transactionItem);
  return <TransactionDetail opened={params} transactionInfo={info} isLoading={isLoading} onRetry={reload} />;
}
