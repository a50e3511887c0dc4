/*
 * Shows the notice of a locked application with the time that remains and a button to reset the
 * PIN. The outer component only lays things out, while the inner one owns the countdown and
 * reports its end through onEnd. The inner one is keyed by the length of the lock, so another
 * length starts a fresh countdown. Navigation and the reset itself are left to the parent.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Image, ScrollView, Text, View } from 'react-native';

import lockedPhone from '@/assets/img/lockedPhone.png';
import lockedPhoneDark from '@/assets/img/lockedPhoneDark.png';
import { Button } from '@/components/buttons/Button';
import { Backdrop } from '@/components/entry/Backdrop';
import { useCountdown } from '@/components/hooks/useCountdown';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { useInsets } from '@/components/windows/useInsets';
import { splitSeconds, twoDigits } from '@/core/dates';
import { useTranslate } from '@/core/localeService';
import { useIsDarkMode } from '@/store/hooks';

import { appBlockedStyles as styles } from './appBlockedStyles';

type Props = {
  /**
   * The whole length of the lock in seconds, which is also the most that the timer ever shows.
   */
  countSeconds: number;
  isFocused: boolean;
  /**
   * Disables the button and shows it as loading, so a reset can't be started twice.
   */
  isResetting: boolean;
  /** Called once the lock has ended and the user looks at the screen, who may be busy in another tab. */
  onEnd: () => void;
  onResetPin: () => void;
};

export function AppBlocked({ countSeconds, isFocused, isResetting, onEnd, onResetPin }: Props) {
  const t = useTranslate();
  const isDark = useIsDarkMode();
  const { top, bottom } = useInsets();

  return (
    <Backdrop style={{ paddingTop: top, paddingBottom: bottom }}>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.body}>
        <View style={styles.notice}>
          <Image
            aria-hidden
            source={isDark ? lockedPhoneDark : lockedPhone}
            resizeMode="contain"
            style={styles.phone}
          />
          <Text style={[styles.message, isDark && darkModeStyles.textWhiteColor]}>
            {t('appBlocked.youHaveExceededTheNumberOfAttempts')}
          </Text>
          <RemainingTime key={countSeconds} countSeconds={countSeconds} isFocused={isFocused} onEnd={onEnd} />
        </View>
        <Button
          title={t('appBlocked.resetPin')}
          darkMode={false}
          disabled={isResetting}
          isLoading={isResetting}
          onPress={onResetPin}
          style={styles.button}
          styleText={styles.buttonText}
        />
      </ScrollView>
    </Backdrop>
  );
}

function RemainingTime({ countSeconds, isFocused, onEnd }: Pick<Props, 'countSeconds' | 'isFocused' | 'onEnd'>) {
  const t = useTranslate();
  const isDark = useIsDarkMode();
  // The end is kept as a moment in time and not as a count of ticks, so time that passes while the
  // timers rest still counts.
  const endFromNow = () => Date.now() + countSeconds * 1000;
  // React calls the function for the first render only, so later renders do not push the end back.
  const [endsAt, setEndsAt] = useState(endFromNow);
  const { secondsLeft, isRunning } = useCountdown(endsAt);
  // The phone's clock was set back, which would lengthen the lock by as much.
  if (secondsLeft > countSeconds) setEndsAt(endFromNow());

  // Calls the newest onEnd without making it a dependency. The parent passes a new function on
  // each render, which would otherwise run the effect, and report the end, again and again.
  const reportEnd = useEffectEvent(onEnd);
  // Runs when either value changes, so an end that came while the user was elsewhere is reported
  // on the return. Leaving and coming back after the end reports it once more, so onEnd has to
  // bear a second call.
  useEffect(() => {
    if (!isRunning && isFocused) reportEnd();
  }, [isRunning, isFocused]);

  // The second that has begun counts, so that zero shows only when the lock has ended.
  const remainingSeconds = isRunning ? Math.min(secondsLeft + 1, countSeconds) : 0;
  // For a lock of 120 seconds, 120 left stays 120 because of the upper limit, 59 left shows as 60,
  // and 0 left shows as 1 while the countdown still runs.
  const { minutes, seconds } = splitSeconds(remainingSeconds);

  return (
    <Text role="timer" style={[styles.time, isDark && darkModeStyles.textWhiteColor]}>
      {t('appBlocked.timer', { min: twoDigits(minutes), sec: twoDigits(seconds) })}
    </Text>
  );
}
