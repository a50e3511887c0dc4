/*
 * Answers queries about an account's past transfers, as pages with statistics or as one
 * transaction in detail. Each query starts from `coinHistory`, which narrows the user's history to
 * the requested coin and keeps its order, newest first. Pages are then limited to the trade
 * balance or to one structure address, whereas the detail search covers all rows of the coin.
 */
import type { Call } from '../../frame/call';
import { Decimal } from '../../frame/decimal';
import type { SandboxModule } from '../../frame/module';
import { pageOf, refusal, success } from '../../frame/replies';
import { requireCoin } from './addressBook';
import { asInfo, asRow, historyOf, kinds, type Transaction } from './history';
import { seedHistory } from './seedHistory';

const coinHistory = (call: Call): Transaction[] => {
  const ticker = requireCoin(call);
  return historyOf(call.user()).filter(({ currency }) => currency === ticker);
};

/**
 * The counts include every status, but the sums take only completed transactions. With three sent
 * rows, one of them cancelled, `countOutput` is 3 and `amountOutput` adds up two amounts.
 */
const statisticsOf = (all: Transaction[]) => {
  const ofKind = (kind: Transaction['kind']) => all.filter((transaction) => transaction.kind === kind);
  // The leading 0 gives `Decimal.sum` an argument even when the kind has no rows.
  const sum = (kind: Transaction['kind']) =>
    Decimal.sum(0, ...ofKind(kind).map(({ status, amount }) => (status === 'done' ? amount : 0))).toFixed();
  return {
    count: all.length,
    countInput: ofKind('received').length,
    countOutput: ofKind('sent').length,
    countParammaning: ofKind('paramining').length,
    countCashBack: ofKind('change').length,
    amountInput: sum('received'),
    amountOutput: sum('sent'),
    amountParammaning: sum('paramining'),
  };
};

const historyPage = (call: Call, structureAddress?: string) => {
  const { fields } = call;
  // Without a structure address this keeps just the rows that have none, so structure transfers
  // stay out of the trade list.
  const all = coinHistory(call).filter((transaction) => transaction.structureAddress === structureAddress);
  // The request's `type` is compared with the `filter` number, not with the `type` that rows show:
  // change is asked for with 7 but listed as 5.
  const wanted = fields.has('type') ? all.filter(({ kind }) => kinds[kind].filter === fields.integer('type')) : all;
  const page = fields.integer('page') ?? 1;
  const { list, lastPage } = pageOf(wanted, page, fields.integer('limit') ?? 5);
  // The statistics come from `all`, not from `wanted`, so they stay the same whichever filter or
  // page is chosen.
  return { list: list.map((transaction) => asRow(call, transaction)), page, lastPage, ...statisticsOf(all) };
};

/**
 * Takes the newest match. Callers match by id, or by hash together with the row's `type` number.
 */
const info = (call: Call, isMeant: (transaction: Transaction) => boolean) => {
  const transaction = coinHistory(call).find(isMeant);
  if (!transaction)
    throw refusal(call.say('There is no such transaction', 'Такой транзакции нет'), { data: 'NOT_FOUND' });
  return success(asInfo(call, transaction));
};

export const transactions = {
  seed: seedHistory,

  endpoints: {
    // This list names the page to ask for next, the other one the page that it holds.
    'GET /v2/mobile/transactions/list': (call) => {
      const answer = historyPage(call);
      // Asking for page 1 answers 2; on the last page the number is one above `lastPage`.
      return success({ ...answer, page: answer.page + 1 });
    },
    'GET /v2/mobile/transactions/kelm-list': (call) => success(historyPage(call, call.fields.text('address'))),

    'GET /v2/mobile/transactions/info': (call) => info(call, ({ id }) => id === call.fields.integer('id')),
    'GET /v2/mobile/transactions/zor-transaction-info': (call) =>
      info(
        call,
        ({ hash, kind }) => hash === call.fields.text('id') && kinds[kind].type === call.fields.integer('type'),
      ),
  },

  account: (account) => ({ transactions: historyOf(account) }),
} satisfies SandboxModule;
