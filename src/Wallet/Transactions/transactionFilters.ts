import { addSeparator } from '@/core/appHelpers';
import type { Numeric } from '@/core/decimal';
import { UNKNOWN_FIGURE } from '@/core/helpers/formatWorth';
import type { Translate } from '@/core/localeService';

import { formatAmount } from '../rules/formatAmount';
import type { TransactionFilter, TransactionPage } from '../state/transactions/transactionRecords';

type FilterEntry = { value: TransactionFilter; label: string };

/** The filters that a coin offers, each with its count, once that is known. */
export function filterEntries(t: Translate, ticker: string, page: TransactionPage | undefined): FilterEntry[] {
  const shown = (count: Numeric) => (page ? addSeparator(count) : UNKNOWN_FIGURE);
  const entries: FilterEntry[] = [
    { value: 0, label: `${t('transactions.all')} ${shown(page?.count)}` },
    { value: 1, label: `${t('transactions.received')} ${shown(page?.countInput)}` },
    { value: 2, label: `${t('transactions.sent')} ${shown(page?.countOutput)}` },
  ];
  if (ticker === 'PZM') {
    entries.push({ value: 3, label: `${t('transactions.paramining')} ${shown(page?.countParammaning)}` });
  }
  if (ticker === 'BTC') {
    const count = Number(page?.countCashBack) ? addSeparator(page?.countCashBack) : '';
    entries.push({ value: 7, label: `${t('transactions.changeFromPaymentNetCom')} ${count}` });
  }
  return entries;
}

/** The sum of all that a filter lets through; "All" has none. */
export function chooseStatistic(ticker: string, filter: TransactionFilter, page: TransactionPage | undefined) {
  const shown = (amount: Numeric) => (page ? formatAmount(amount, ticker) : UNKNOWN_FIGURE);
  switch (filter) {
    case 0:
      return undefined;
    case 2:
      return { title: 'transactions.totalWithdrawn', total: shown(page?.amountOutput) } as const;
    case 3:
      return { title: 'transactions.totalParaminingRevenue', total: shown(page?.amountParammaning) } as const;
    default:
      return { title: 'transactions.totalEntered', total: shown(page?.amountInput) } as const;
  }
}
