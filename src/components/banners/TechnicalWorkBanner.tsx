import { useState } from 'react';
import { Text, View } from 'react-native';

import { formatDate, parseUtcDate, toServiceDate } from '@/core/dates';
import { useTranslate } from '@/core/localeService';
import { serviceClock } from '@/core/serviceClock';

import { useCountdown } from '../hooks/useCountdown';
import { bannerStyles as styles } from './bannerStyles';

type Props = {
  /** Both read once: give the banner a new `key` with a new time. */
  date: string;
  time: string;
  noHorizontalMargins?: boolean;
};

const TIME_OF_DAY = /^([01]\d|2[0-3])(:[0-5]\d){1,2}$/;

/** The form of the date is the service's choice: one that can't be read stands for the current day. */
function startOfWork(date: string, time: string) {
  if (!TIME_OF_DAY.test(time)) return undefined;
  const day = formatDate(date, 'YYYY-MM-DD') || toServiceDate(serviceClock.now()).slice(0, 10);
  const start = parseUtcDate(`${day} ${time}`);
  return start && serviceClock.onDevice(start.valueOf());
}

/** Announces a maintenance until it begins. */
export function TechnicalWorkBanner({ date, time, noHorizontalMargins }: Props) {
  const t = useTranslate();
  const [startsAt] = useState(() => startOfWork(date, time));
  const { isRunning } = useCountdown(startsAt);
  if (!isRunning) return null;

  return (
    <View testID="technical-work-banner" style={[styles.banner, !noHorizontalMargins && styles.margins]}>
      <Text style={styles.text}>{t('technicalWork.technicalWorkBanner', { date, time })}</Text>
    </View>
  );
}
