import { useState } from 'react';
import { Text, View } from 'react-native';

import { parseUtcDate, splitSeconds, twoDigits } from '@/core/dates';
import { useTranslate } from '@/core/localeService';
import { serviceClock } from '@/core/serviceClock';

import { useCountdown } from '../hooks/useCountdown';
import { bannerStyles as styles } from './bannerStyles';

type Props = {
  /** Read once: give the banner a new `key` with a new date. */
  endMoratoriumDate: string | null;
  onEnd: () => void;
  noHorizontalMargins?: boolean;
};

/** An end that has passed counts as none: the service still holds the moratorium, so it is not ours to lift. */
function endAhead(date: string | null) {
  const end = parseUtcDate(date)?.valueOf();
  return end !== undefined && end > serviceClock.now() ? serviceClock.onDevice(end) : null;
}

function timerValues(secondsLeft: number) {
  const { days, hours, minutes, seconds } = splitSeconds(secondsLeft);
  return { days, hours: twoDigits(hours), minutes: twoDigits(minutes), seconds: twoDigits(seconds) };
}

export function Moratorium({ endMoratoriumDate, onEnd, noHorizontalMargins }: Props) {
  const t = useTranslate();
  const [endsAt] = useState(() => endAhead(endMoratoriumDate));
  const { secondsLeft } = useCountdown(endsAt, onEnd);

  return (
    <View testID="moratorium" style={[styles.banner, styles.row, !noHorizontalMargins && styles.margins]}>
      <Text style={[styles.text, styles.label]}>{t('components.untilEndMoratorium')}</Text>
      <Text style={[styles.text, styles.timer]}>
        {endsAt === null ? t('components.perpetual') : t('components.moratoriumTimer', timerValues(secondsLeft))}
      </Text>
    </View>
  );
}
