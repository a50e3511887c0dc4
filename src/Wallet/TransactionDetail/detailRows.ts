import { addSeparator, countDigitsForCcy, trimSeparator } from '@/core/appHelpers';
import { coins } from '@/core/coins';
import { formatDate } from '@/core/dates';
import { isZero, type Numeric } from '@/core/decimal';
import type { Translate } from '@/core/localeService';
import type { RouteParams } from '@/core/routes';

import { hasComments } from '../rules/comment';
import { shownHash, transactionTypes } from '../rules/transactionSummary';
import type { TransactionInfo } from '../state/transactions/transactionRecords';

const NO_VALUE = '-';

export type DetailRow = {
  title: string;
  /** `true` is drawn as a tick. */
  value: string | true;
  /** For a value that can be copied: what the notice calls it. */
  copiedAs?: string;
};

type Opened = RouteParams['TransactionDetail'];

/** The rows of the details card. Of a detail that could not be loaded, they show what the history's row knows. */
export function detailRows(t: Translate, opened: Opened, info: TransactionInfo | undefined): DetailRow[] {
  const { currency, transactionItem, isIncomingStructureTx } = opened;
  const amount = (value: Numeric) => trimSeparator(value, countDigitsForCcy(currency));
  const sent = isIncomingStructureTx ? info?.total : info?.amount;
  const copyable = (title: string, value: string | null | undefined, copiedAs: string) =>
    !!value && { title, value, copiedAs };
  const hasSendingFees = info?.type === transactionTypes.OUTGOING && currency !== 'ZOR';

  const rows: (DetailRow | false)[] = [
    copyable(t('transactionDetail.transactionId'), shownHash(info?.tx), 'TX'),
    copyable(t('transactionDetail.toAddress'), info?.recipient, t('transactionDetail.address')),
    copyable(t('transactionDetail.fromAddress'), info?.sender, t('transactionDetail.address')),
    hasSendingFees && {
      title: t(info.in ? 'sendTransacrion.offChainTransferCommission' : 'transactionDetail.networkFee'),
      value: amount(info.comm_output),
    },
    hasSendingFees &&
      currency !== 'BTC' &&
      !info.in && { title: t('transactionDetail.feeSite'), value: amount(info.comm_input) },
    currency === 'ZOR' && { title: t('transactionDetail.structureFee'), value: info ? amount(info.fee) : NO_VALUE },
    { title: t('transactionDetail.sent'), value: amount(sent ?? transactionItem.amount) },
    { title: t('transactionDetail.confirmations'), value: confirmations(opened, info) },
    hasComments(currency) && { title: t('transactionDetail.comment'), value: comment(info?.comment) },
    { title: t('transactionDetail.date'), value: formatDate(transactionItem.date, 'DD-MM-YYYY HH:mm:ss') },
  ];
  return rows.filter((row) => row !== false);
}

/** The row may be older than the detail, which is read again when its user comes back from the mailed link. */
const confirmations = (
  { currency, transactionItem }: Opened,
  info: TransactionInfo | undefined,
): DetailRow['value'] => {
  if (coins[currency]?.isConfirmedAtOnce) return transactionItem.confirmed || info?.confirmed || NO_VALUE;
  return isZero(info?.confirmations) ? NO_VALUE : addSeparator(info?.confirmations);
};

const comment = (text: string | null | undefined): string => (text && text !== 'null' ? text : NO_VALUE);
