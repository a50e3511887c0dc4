import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

import { useCountdown } from '@/components/hooks/useCountdown';
import { BodyText } from '@/components/typography/texts';
import { fontFamily } from '@/core/config';
import { formatCountdown } from '@/core/dates';

/** The time that an offer has left. Only this text is drawn anew each second. */
export function LifeCountdown({ endsAt, style }: { endsAt: number; style?: StyleProp<TextStyle> }) {
  const { secondsLeft } = useCountdown(endsAt);
  return (
    <BodyText role="timer" style={[styles.time, style]}>
      {formatCountdown(secondsLeft)}
    </BodyText>
  );
}

const styles = StyleSheet.create({
  time: { fontFamily: fontFamily.Roboto700, fontVariant: ['tabular-nums'] },
});
