import { addSeparator } from '@/core/appHelpers';
import type { Translate } from '@/core/localeService';

import { formatAmount } from '../rules/formatAmount';
import type { TransactionFilter, TransactionPage } from '../state/transactions/transactionRecords';

type FilterEntry = { value: TransactionFilter; label: string };

/** The filters that a coin offers, each with its count. */
export function filterEntries(t: Translate, ticker: string, page: TransactionPage | undefined): FilterEntry[] {
  const entries: FilterEntry[] = [
    { value: 0, label: `${t('transactions.all')} ${addSeparator(page?.count)}` },
    { value: 1, label: `${t('transactions.received')} ${addSeparator(page?.countInput)}` },
    { value: 2, label: `${t('transactions.sent')} ${addSeparator(page?.countOutput)}` },
  ];
  if (ticker === 'PZM') {
    entries.push({ value: 3, label: `${t('transactions.paramining')} ${addSeparator(page?.countParammaning)}` });
  }
  if (ticker === 'BTC') {
    const count = Number(page?.countCashBack) ? addSeparator(page?.countCashBack) : '';
    entries.push({ value: 7, label: `${t('transactions.changeFromPaymentNetCom')} ${count}` });
  }
  return entries;
}

/** The sum of all that a filter lets through; "All" has none. */
export function chooseStatistic(ticker: string, filter: TransactionFilter, page: TransactionPage | undefined) {
  switch (filter) {
    case 0:
      return undefined;
    case 2:
      return { title: 'transactions.totalWithdrawn', total: formatAmount(page?.amountOutput, ticker) } as const;
    case 3:
      return {
        title: 'transactions.totalParaminingRevenue',
        total: formatAmount(page?.amountParammaning, ticker),
      } as const;
    default:
      return { title: 'transactions.totalEntered', total: formatAmount(page?.amountInput, ticker) } as const;
  }
}
