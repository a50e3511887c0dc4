import { trimSeparator } from '@/core/appHelpers';
import { divide, isPositive, type Numeric } from '@/core/decimal';
import { UNKNOWN_FIGURE } from '@/core/helpers/formatWorth';
import type { Translate } from '@/core/localeService';

import type { OfferConditions } from '../../state/offerRecords';
import type { DealDraft } from './dealDraft';

/** A line for each of the offer's conditions that is no longer as the user has read it. */
export function newConditions(t: Translate, { offer, readConditions }: DealDraft): string[] {
  if (!offer || !readConditions) return [];
  const timeText = (seconds: Numeric) =>
    isPositive(seconds) ? `${trimSeparator(divide(seconds, 60))} ${t('tradeOfferDetail.minutes')}` : UNKNOWN_FIGURE;
  const linesOf = ({ rules, reaction_time, transaction_time }: OfferConditions) => [
    `${t('tradeOfferDetail.paymentTime')} ${timeText(transaction_time)}`,
    `${t('tradeOfferDetail.reactionTime')} ${timeText(reaction_time)}`,
    `${t('tradeOfferDetail.termsTransaction')}: ${rules.trim() || UNKNOWN_FIGURE}`,
  ];
  const read = linesOf(readConditions);
  return linesOf(offer).filter((line) => !read.includes(line));
}
