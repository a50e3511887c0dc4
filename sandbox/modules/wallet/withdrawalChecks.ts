/*
 * Reads a withdrawal request and checks it step by step: coin, PIN, address, restrictions, PZM
 * key, amount and fees. Each step throws a refusal when it fails, so the later ones can build on
 * values already checked, such as the ticker that picks the minimum and the fees. The result holds
 * the fees as worked out here, and the caller still has to check the balance.
 */
import { checkPin } from '../../checks/pin';
import type { Call } from '../../frame/call';
import { Decimal } from '../../frame/decimal';
import { refusal } from '../../frame/replies';
import { transferTerms } from '../fees';
import { moratoriumReasons } from '../moratorium';
import { findAddress, requireCoin } from './addressBook';
import { isKeyOf } from './addressForms';
import { quote, requireDestination } from './destinations';
import { closedCoinsOf } from './wallets';

/** Under a moratorium for this reason alone, ZOR may still go to the user's own trade balance. */
const mildReason = 7;
/**
 * Decimal places that an amount may have.
 */
const finestAmount = 8;

/** 0.5 %, but no less than 0.05 and no more than 10. */
const pzmFee = (amount: Decimal) => Decimal.min(10, Decimal.max('0.05', amount.times('0.005').dp(2))).toFixed();

const requireWithdrawalPin = (call: Call) => {
  const verdict = checkPin(call, call.user(), call.fields.text('code'));
  // A wrong PIN is answered with its text, any other failed verdict with its number of seconds.
  if (verdict.kind !== 'right')
    throw refusal({ code: [verdict.kind === 'wrong' ? verdict.text : String(verdict.seconds)] });
};

const requireOpenWay = ({ sandbox, user, say }: Call, ticker: string, address: string) => {
  const reasons = moratoriumReasons(user());
  // Joining the reasons lets the exception through only if 7 is the sole one: [7] gives "7", but
  // [7, 3] gives "7,3". The address must also be the user's own.
  const isExcepted = ticker === 'ZOR' && reasons?.join() === String(mildReason) && findAddress(user(), ticker, address);
  if (reasons && !isExcepted) throw refusal({}, { data: 'USER_IS_ON_MORATORIUM' });
  if (closedCoinsOf(sandbox).has(ticker))
    throw refusal({ message: say('Withdrawals are switched off', 'Вывод временно отключён') });
};

const requireAmount = ({ fields, say }: Call, ticker: string): Decimal => {
  const amount = fields.amount('amount');
  const { min_output: least } = transferTerms(ticker);
  // Refuses a missing amount, and one that rounding to 8 places would change, such as 0.123456789.
  if (!amount?.eq(amount.dp(finestAmount))) throw refusal({ amount: [say('This is no amount', 'Некорректная сумма')] });
  // An amount equal to the minimum is accepted.
  if (amount.lt(least))
    throw refusal({ amount: [say(`The minimum is ${least} ${ticker}`, `Минимальная сумма: ${least} ${ticker}`)] });
  return amount;
};

/** The user pays the fees that they were shown, or nothing is sent. */
const requireFee = ({ fields, say }: Call, field: string, fee: string): string => {
  // Compares as numbers, so "0.10" agrees with a fee of '0.1'. A missing field counts as a
  // mismatch.
  if (fields.amount(field)?.eq(fee)) return fee;
  const text = say(`The fee has changed. <br />It is ${fee} now`, `Комиссия изменилась. <br />Теперь она равна ${fee}`);
  throw refusal({ [field]: [`<p>${text}</p>`] });
};

const requireFees = (call: Call, ticker: string, address: string, amount: Decimal) => {
  // Asks for the quote afresh, from the same function that answered the form.
  const { isVordaAddress, commission } = quote(call.sandbox, ticker, address);
  // A ZOR withdrawal never says that it stays off the chain.
  const offChainField = ticker === 'ZOR' ? 'commission_onchain' : 'commission_offchain';
  // An internal transfer costs the off-chain fee alone, and the on-chain and profit fees are left
  // out.
  if (isVordaAddress)
    return { isOffChain: true, fee: requireFee(call, offChainField, commission.offchain), siteFee: '0' };
  // PZM depends on the amount, so its fee is worked out here and not compared with the request:
  // 100 costs 0.5, 4 is raised from 0.02 to 0.05, and 5000 is held at 10 instead of 25.
  const fee = ticker === 'PZM' ? pzmFee(amount) : requireFee(call, 'commission_onchain', commission.onchain);
  return { isOffChain: false, fee, siteFee: requireFee(call, 'commission_profit', commission.profit) };
};

/** The withdrawal that a request asks for, once everything but the balance has been checked. */
export const readWithdrawal = (call: Call) => {
  const { fields, say } = call;
  const currency = requireCoin(call);
  // Stands before the address, amount and fee checks, so a request without the right PIN gets no
  // answer about those.
  requireWithdrawalPin(call);
  const recipient = requireDestination(call, currency);
  requireOpenWay(call, currency, recipient);
  if (currency === 'PZM' && !isKeyOf(recipient, fields.text('public')))
    throw refusal({ public: [say('The key does not belong to the address', 'Ключ не соответствует адресу')] });
  const amount = requireAmount(call, currency);
  const fees = requireFees(call, currency, recipient, amount);
  // `toFixed` writes small amounts without an exponent, 0.0000001 rather than 1e-7.
  return { currency, recipient, amount: amount.toFixed(), comment: fields.text('comment'), ...fees };
};
