import { StyleSheet, View } from 'react-native';

import { useCountdown } from '@/components/hooks/useCountdown';
import { Colors } from '@/components/theme/Colors';
import { useDarkLook } from '@/components/theme/useDarkLook';
import { BodyText, Caption } from '@/components/typography/texts';
import { darkMode, fontFamily, sp, width } from '@/core/config';
import { formatCountdown } from '@/core/dates';

import type { DealCountdown } from './rules/dealCountdown';

type Props = { countdown: DealCountdown };

/** The time that the side whose move it is has left, and what follows then. */
export function DealTimer({ countdown, atTimeout }: Props & { atTimeout: string | undefined }) {
  return (
    <View style={styles.timer}>
      {atTimeout ? <Caption style={styles.centered}>{atTimeout}</Caption> : null}
      <CountdownBar countdown={countdown} />
    </View>
  );
}

/** All of the screen that is drawn each second. */
function CountdownBar({ countdown: { endsAt, period } }: Props) {
  const isDark = useDarkLook();
  const { secondsLeft } = useCountdown(endsAt);

  return (
    <View role="timer" style={[styles.track, isDark && styles.darkTrack]}>
      <View style={[styles.fill, { width: `${Math.min(100, (secondsLeft / period) * 100)}%` }]} />
      <BodyText style={[styles.time, isDark && styles.darkTime]}>{formatCountdown(secondsLeft)}</BodyText>
    </View>
  );
}

const BAR_HEIGHT = sp(28);

const styles = StyleSheet.create({
  timer: { gap: width(4) },
  centered: { textAlign: 'center' },
  track: {
    justifyContent: 'center',
    minHeight: BAR_HEIGHT,
    overflow: 'hidden',
    borderRadius: BAR_HEIGHT / 2,
    backgroundColor: Colors.WHITE,
  },
  // White figures would be lost on the yellow.
  darkTime: { textShadowColor: darkMode.MAIN_COLOR, textShadowRadius: 3, textShadowOffset: { width: 0, height: 1 } },
  darkTrack: { backgroundColor: darkMode.NONE_COLOR },
  fill: { position: 'absolute', top: 0, bottom: 0, left: 0, backgroundColor: Colors.YELLOW },
  time: { textAlign: 'center', fontFamily: fontFamily.Roboto700, fontSize: sp(16), fontVariant: ['tabular-nums'] },
});
