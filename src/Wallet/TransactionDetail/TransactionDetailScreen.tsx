import type { ScreenProps } from '@/core/routes';

import { TransactionDetail } from './TransactionDetail';
import { useTransactionInfo } from './useTransactionInfo';

export function TransactionDetailScreen({ route: { params } }: ScreenProps<'TransactionDetail'>) {
  const { info, isLoading, reload } = useTransactionInfo(params.currency, params.transactionItem);
  return <TransactionDetail opened={params} transactionInfo={info} isLoading={isLoading} onRetry={reload} />;
}
