// Deals that come from no offer: the seeds, and those that a tester asks for.
import { hour, minute } from '../../frame/clock';
import { Decimal, isPlainDecimal } from '../../frame/decimal';
import { refusal } from '../../frame/replies';
import type { Sandbox } from '../../frame/sandbox';
import { paymentTypes } from '../p2pFilters';
import { type BankDetails, requisitesOf } from '../requisites';
import { appeal, arbitrate, moveDeal, openDeal } from './course';
import { type Deal, isDisputed, statuses, statusNames, type Terms } from './record';

/**
 * Serves both as the default for anything a tester leaves out and as the example of the deal act;
 * its type also defines what figures can be given.
 */
export const usualFigures = {
  currency: 'LTC',
  amount: '0.5',
  price: '80',
  fiat: 'USD',
  paymentType: 31,
  reactionSeconds: 30 * minute,
  paymentSeconds: hour,
  rules: 'Pay from an account in your own name, and leave the purpose of the payment empty.',
};

export type Figures = typeof usualFigures;
type Parties = Pick<Terms, 'buyer' | 'seller' | 'opener'>;

export const bankDetailsOf = ({ seller }: Pick<Terms, 'seller'>): BankDetails => {
  const madeUp = { description: `Northern Bank, ${seller.name}`, number: `4276550012340${seller.id}` };
  // The seller's first requisite if there is one, otherwise a made-up one. Only the two fields are
  // copied, into a new object for the deal.
  const { description, number } = requisitesOf(seller)[0] ?? madeUp;
  return { description, number };
};

export const madeUpTerms = (parties: Parties, given: Partial<Figures> = {}): Terms => {
  // Given figures win over the usual ones, even a key that is present but undefined, so leave a
  // key out to get its default.
  const { currency, amount, price, paymentType, ...rest } = { ...usualFigures, ...given };
  const way = paymentTypes.find(({ id }) => id === paymentType);
  if (!way) throw refusal(`There is no payment type ${paymentType}`);
  if (![amount, price].every(isPlainDecimal)) throw refusal('The amount and the price must be plain decimals');
  // The sum is rounded half up to two decimals: 0.5 × 80 = 40, and 0.0625 × 2 = 0.125 becomes
  // 0.13. A buyer's deal has no bank details until the seller agrees.
  return {
    ...parties,
    ...rest,
    way,
    coin: currency.toUpperCase(),
    amount: new Decimal(amount),
    price: new Decimal(price),
    sum: new Decimal(amount).times(price).dp(2, Decimal.ROUND_HALF_UP),
    bankDetails: parties.opener === 'seller' ? bankDetailsOf(parties) : undefined,
  };
};

/** The statuses through which a deal comes from its present one to another. */
export const roadTo = (deal: Deal, status: number): number[] => {
  const usualRoad = [statuses.open, statuses.awaitingPayment, statuses.awaitingRelease, statuses.atArbitration];
  // How many usual statuses come before the wanted one. Those not in the table, such as rulings,
  // need all four: from 1 to 8 the road is 2, 3, 7, 8.
  const stepsBefore = { 1: 0, 2: 1, 3: 2, 4: 3, 5: 1, 6: 1, 7: 3 }[status] ?? usualRoad.length;
  // Leaves out what the deal has passed, by number. For a deal at 2, a wanted 1 gives an empty
  // road.
  return [...usualRoad.slice(0, stepsBefore), status].filter((step) => step > deal.status);
};

export const agree = (sandbox: Sandbox, deal: Deal): void => {
  deal.bankDetails = bankDetailsOf(deal);
  moveDeal(sandbox, deal, statuses.awaitingPayment);
};

export const openDealAt = (sandbox: Sandbox, terms: Terms, status: number, id?: number): Deal => {
  // Checked before the deal is opened, so an unknown status leaves no deal and no held coins.
  if (!statusNames[status]) throw refusal(`There is no status ${status}`);
  const deal = openDeal(sandbox, terms, id);
  // Takes the same steps as a played deal, so holds, chat messages and events come about on the
  // way. After an appeal the next step is a ruling, which also writes its message.
  for (const step of roadTo(deal, status)) {
    if (step === statuses.awaitingPayment) agree(sandbox, deal);
    else if (step === statuses.atArbitration) appeal(sandbox, deal, deal.buyer, 'the coins were not released');
    else if (isDisputed(deal)) arbitrate(sandbox, deal, step);
    else moveDeal(sandbox, deal, step);
  }
  return deal;
};
