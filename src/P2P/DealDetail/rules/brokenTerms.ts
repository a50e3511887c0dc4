import { countDigitsForCcy, trimSeparator } from '@/core/appHelpers';
import { abs, divide, isEqual, isGreater, isPositive, multiply, type Numeric, subtract } from '@/core/decimal';
import type { Translate } from '@/core/localeService';
import type { AgreedTerms } from '@/store/persisted/persistedState';

import { isDealFinal } from '../../rules/dealStatus';
import { formatRate } from '../../rules/formatRate';
import type { DealOrder } from '../../state/deals/dealRecords';

/** In the deal's currency. */
const SMALLEST_DIFFERENCE = '0.01';

/** The service may write line ends and blanks in another way. */
const wordsOf = (text: string) => text.trim().replace(/\s+/g, ' ');

type Deal = Pick<DealOrder, keyof AgreedTerms | 'sum' | 'ccy_sum' | 'crypto_cur' | 'status'>;

/**
 * Says how a running deal differs from what its opener has confirmed: the offer's author can change all of it while the
 * request, which names only the sum and the way to pay, is on its way.
 */
export function brokenTermsText(t: Translate, deal: Deal, agreed: AgreedTerms): string | undefined {
  const { crypto_cur: coin, sum, ccy_sum: coins } = deal;
  const digits = countDigitsForCcy(coin);
  const agreedCoins = divide(sum, agreed.price);
  // The service may round the coins, or the sum, in another way.
  const difference = abs(subtract(agreedCoins, coins));
  const hasOtherCoins =
    isGreater(difference, divide(1, 10 ** digits)) &&
    isGreater(multiply(difference, agreed.price), SMALLEST_DIFFERENCE);
  const hasOtherTime =
    isPositive(agreed.transaction_time) &&
    isPositive(deal.transaction_time) &&
    !isEqual(agreed.transaction_time, deal.transaction_time);
  const hasOtherRules = wordsOf(agreed.rules) !== wordsOf(deal.rules);
  const hasOtherFigures = hasOtherCoins || agreed.currency !== deal.currency || hasOtherTime;
  if (isDealFinal(deal.status) || !(hasOtherFigures || hasOtherRules)) return undefined;

  const figures = (ofCoins: Numeric, { currency, transaction_time }: AgreedTerms) =>
    [
      `${trimSeparator(ofCoins, digits)} ${coin} = ${formatRate(sum)} ${currency}`,
      hasOtherTime && t('added.minutesToPay', { minutes: trimSeparator(divide(transaction_time, 60)) }),
    ]
      .filter(Boolean)
      .join(', ');

  const confirmed = figures(hasOtherCoins ? agreedCoins : coins, agreed);
  return [
    hasOtherFigures && t('added.brokenTerms', { agreed: confirmed, present: figures(coins, deal) }),
    hasOtherRules && t('added.brokenRules', { title: t('dealDetail.termsTransaction') }),
    t('added.notAsConfirmed'),
  ]
    .filter(Boolean)
    .join(' ');
}
