import { addSeparator } from '@/core/appHelpers';
import { twoDigits } from '@/core/dates';
import type { Numeric } from '@/core/decimal';
import type { Translate } from '@/core/localeService';
import type { UserRating } from '@/store/userLists/records';

import type { ProfileInfo, ProfileReview, TimeSpan } from '../state/records';

function partsOf(span: TimeSpan | null | undefined) {
  const at = (place: number) => Number(span?.[place]) || 0;
  return { seconds: at(0), minutes: at(1), hours: at(2), days: at(3), years: at(4) };
}

/** "Online", or how long ago the user was seen. */
export function presenceText(t: Translate, { online, updated }: Pick<ProfileInfo, 'online' | 'updated'>): string {
  if (online) return t('pesonalDate.online');
  if (!updated) return t('added.offline');
  const { days, hours, minutes } = partsOf(updated);
  const parts = [
    [days, t('pesonalDate.day')],
    [hours, t('pesonalDate.hour')],
    // Less than a minute counts as one.
    [days || hours ? minutes : Math.max(1, minutes), t('pesonalDate.minutes')],
  ];
  const named = parts.filter(([count]) => count);
  return t('pesonalDate.wasOnline', { time: named.flat().join(' ') });
}

/** The age of an account in its largest unit. */
export function accountAgeText(t: Translate, created: TimeSpan | undefined): string {
  const parts = partsOf(created);
  const unit = (['years', 'days', 'hours', 'minutes', 'seconds'] as const).find((name) => parts[name] > 0);
  return unit ? t(`pesonalDate.${unit}Ago`, { time: parts[unit] }) : t('pesonalDate.noData');
}

/** An average time. The hours hold whole days too, and are left out when there are none. */
export function timeFormat(t: Translate, seconds: Numeric): string {
  const total = Math.max(0, Math.floor(Number(seconds) || 0));
  const hours = total >= 3600 ? `${twoDigits(Math.floor(total / 3600))} ${t('statistic.hours')} ` : '';
  const minutes = `${twoDigits(Math.floor(total / 60) % 60)} ${t('statistic.minutes')}`;
  return `${hours}${minutes}  ${twoDigits(total % 60)} ${t('statistic.secconds')}`;
}

/** How long a reviewed deal took. */
export function executionTimeText(t: Translate, span: TimeSpan | undefined): string {
  const { days, hours, minutes, seconds } = partsOf(span);
  return `${days} ${t('pesonalDate.day')} ${[hours, minutes, seconds].map(twoDigits).join(':')}`;
}

/** The time of day first, then the date, each as the service wrote it. */
export const reviewTimeText = (createTime: string | undefined) => (createTime ?? '').split(' ').reverse().join(' ');

export const ratingCountsText = (rating: UserRating | undefined) =>
  `(+${addSeparator(rating?.good)}/${addSeparator(rating?.normal)}/-${addSeparator(rating?.bad)})`;

export function authorFiguresText(review: Pick<ProfileReview, 'user_amount_operations' | 'user_rating'>): string {
  // Thousands have no comma here, since one parts the figures.
  const { percent, good, normal, bad } = review.user_rating ?? {};
  return `(${review.user_amount_operations ?? 0}, ${percent ?? 0}% (+${good ?? 0}/${normal ?? 0}/-${bad ?? 0}))`;
}
