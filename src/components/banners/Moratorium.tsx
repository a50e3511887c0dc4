import { useState } from 'react';
import { Text, View } from 'react-native';

import { parseUtcDate, twoDigits } from '@/core/dates';
import { useTranslate } from '@/core/localeService';

import { useCountdown } from '../useCountdown';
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
  return end !== undefined && end > Date.now() ? end : null;
}

const timerValues = (seconds: number) => ({
  days: Math.floor(seconds / 86_400),
  hours: twoDigits(Math.floor(seconds / 3600) % 24),
  minutes: twoDigits(Math.floor(seconds / 60) % 60),
  seconds: twoDigits(seconds % 60),
});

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
