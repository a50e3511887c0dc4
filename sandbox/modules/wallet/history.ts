// Every transfer that an account has seen, and the forms in which the service tells of it.
import type { Account } from '../../frame/accounts';
import type { Call } from '../../frame/call';
import { timeText } from '../../frame/clock';
import { Decimal } from '../../frame/decimal';
import { accountState } from '../../frame/module';
import type { Sandbox } from '../../frame/sandbox';
import { transferTerms } from '../fees';

/** For each kind the `type` of its rows and the filter that finds it. */
export const kinds = {
  received: { type: 1, filter: 1 },
  sent: { type: 2, filter: 2 },
  paramining: { type: 3, filter: 3 },
  change: { type: 5, filter: 7 },
};

const statuses = {
  done: { code: 1, text: ['Completed', 'Выполнен'] },
  awaitsMail: { code: 2, text: ['Awaiting confirmation by e-mail', 'Ожидает подтверждения по почте'] },
  awaitsNetwork: { code: 3, text: ['Awaiting confirmations', 'Ожидает подтверждений'] },
  cancelled: { code: 4, text: ['Cancelled', 'Отменен'] },
} as const;

export type Transaction = {
  id: number;
  at: number;
  currency: string;
  kind: keyof typeof kinds;
  status: keyof typeof statuses;
  /** What the recipient gets. */
  amount: string;
  /** The network's fee, the off-chain fee, or a structure's. */
  fee: string;
  siteFee: string;
  sender: string;
  recipient: string;
  /** Empty off-chain, and until the network has it. */
  hash: string;
  isOffChain: boolean;
  comment: string;
  /** Set when it belongs to the history of this structure address, not to that of the trade balance. */
  structureAddress?: string;
  /** From this instant on the user is asked for feedback on it, until that has been given. */
  reviewFrom?: number;
};

export type Draft = Pick<Transaction, 'currency' | 'kind' | 'amount'> & Partial<Omit<Transaction, 'id'>>;

const blank = {
  status: 'done',
  fee: '0',
  siteFee: '0',
  sender: '',
  recipient: '',
  hash: '',
  isOffChain: false,
  comment: '',
} as const;

/** Newest first. */
export const historyOf = accountState((): Transaction[] => []);

export const record = (sandbox: Sandbox, account: Account, draft: Draft, id = sandbox.nextId()): Transaction => {
  const transaction = { ...blank, at: sandbox.clock.now(), ...draft, id };
  historyOf(account).unshift(transaction);
  return transaction;
};

export const totalOf = ({ amount, fee, siteFee }: Pick<Transaction, 'amount' | 'fee' | 'siteFee'>): string =>
  Decimal.sum(amount, fee, siteFee).toFixed();

const common = ({ say }: Call, { currency, kind, status, hash }: Transaction) => {
  const [english, russian] = statuses[status].text;
  return {
    type: kinds[kind].type,
    tx: hash || (currency === 'ZOR' ? '-' : ''),
    confirmed: status === 'done',
    statusText: say(english, russian),
  };
};

export const asRow = (call: Call, transaction: Transaction) => {
  const { id, at, kind, amount, fee, status, structureAddress } = transaction;
  // A structure's rows tell their outputs instead of an amount; what comes in still includes the fee.
  const outputs = (kind === 'sent' ? [amount] : [amount, fee]).map((value) => ({ value }));
  return {
    id,
    date: timeText(at),
    fee,
    canResend: status === 'awaitsMail',
    ...(structureAddress ? { outputs } : { amount }),
    ...common(call, transaction),
  };
};

export const asInfo = (call: Call, transaction: Transaction) => {
  const { currency, status, sender, recipient, amount, fee, siteFee, hash, isOffChain, comment } = transaction;
  return {
    sender,
    recipient,
    in: isOffChain,
    amount,
    total: totalOf(transaction),
    fee,
    comm_output: fee,
    comm_input: siteFee,
    confirmations: hash && status === 'done' ? transferTerms(currency).minconf : 'null',
    comment: comment || 'null',
    status: statuses[status].code,
    ...common(call, transaction),
  };
};
