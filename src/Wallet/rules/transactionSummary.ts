// What the history and the detail say of a transaction at first sight: direction, amount and state.
import { type Numeric, subtract } from '@/core/decimal';

import type { TransactionInfo, TransactionItem } from '../state/transactions/transactionRecords';
import { formatAmount } from './formatAmount';

export const transactionTypes = { INCOMING: 1, OUTGOING: 2, INCOME: 5 } as const;

const statuses = { CONFIRMED: 1, UNCONFIRMED: 3, CANCELLED: 4, PENDING: 5 } as const;
const { INCOMING, OUTGOING, INCOME } = transactionTypes;

/** Rows carry no status number, and this is the only text by which a cancelled one is known. */
const CANCELLED_TEXT = 'Отменен';
const MAX_HASH_LENGTH = 66;

export type TransactionTone = 'incoming' | 'outgoing' | 'neutral';

export type TransactionSummary = {
  tone: TransactionTone;
  isOutgoing: boolean;
  /** With sign and ticker: "- 0.5 BTC". */
  amount: string;
  isConfirmed: boolean;
  statusText: string;
};

export const shownHash = (tx: string | null | undefined): string | undefined =>
  tx && tx.length <= MAX_HASH_LENGTH ? tx : undefined;

/** The structure takes its fee out of such a transaction, so less arrives than was sent. */
export const isIncomingToStructure = (row: TransactionItem, isStructureList: boolean): boolean =>
  isStructureList && row.type === INCOMING;

export const summarizeRow = (ticker: string, row: TransactionItem, isStructureList: boolean): TransactionSummary => {
  const amount = isIncomingToStructure(row, isStructureList) ? subtract(row.amount, row.fee) : row.amount;
  return {
    tone: row.statusText === CANCELLED_TEXT ? 'neutral' : toneOf(row.type),
    isOutgoing: row.type === OUTGOING,
    amount: signed(row.type, amount, ticker),
    isConfirmed: !!row.confirmed,
    statusText: row.statusText,
  };
};

export const summarizeInfo = (
  ticker: string,
  info: TransactionInfo,
  isIncomingStructureTx: boolean,
): TransactionSummary => {
  const status = effectiveStatus(ticker, info);
  return {
    tone: status === statuses.CANCELLED ? 'neutral' : toneOf(info.type),
    isOutgoing: info.type === OUTGOING,
    amount: signed(info.type, isIncomingStructureTx ? info.amount : info.total, ticker),
    isConfirmed: status === statuses.CONFIRMED || (info.type === INCOMING && ticker !== 'ZOR'),
    statusText: info.statusText,
  };
};

const toneOf = (type: number): TransactionTone => {
  if (type === OUTGOING) return 'outgoing';
  return type === INCOMING || type === INCOME ? 'incoming' : 'neutral';
};

const signed = (type: number, amount: Numeric, ticker: string): string =>
  `${type === OUTGOING ? '-' : '+'} ${formatAmount(amount, ticker)}`;

/** EVER and ZOR tell their state partly by other fields than `status`. */
const effectiveStatus = (ticker: string, { status, confirmed, type }: TransactionInfo) => {
  if (ticker === 'EVER') {
    if (confirmed) return statuses.CONFIRMED;
    return status === statuses.CANCELLED ? status : statuses.UNCONFIRMED;
  }
  if (ticker !== 'ZOR' || typeof status === 'number') return status;
  if (confirmed) return statuses.CONFIRMED;
  return type === INCOMING || status ? statuses.PENDING : statuses.CANCELLED;
};
