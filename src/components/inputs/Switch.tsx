import { StyleSheet, View } from 'react-native';

import { width } from '@/core/config';

import { Colors } from '../theme/Colors';
import { darkModeStyles } from '../theme/darkModeStyles';
import { lightShadow } from '../theme/theme';
import { useDarkLook } from '../theme/useDarkLook';

const KNOB = Math.round(width(20));
const RIM = 2;

/** Only shows a state. The row around it takes the tap, and carries the role "switch" and `aria-checked`. */
export function Switch({ isOn }: { isOn: boolean }) {
  const isDark = useDarkLook();
  const onTrack = isDark ? darkModeStyles.blueBackgroundColor : styles.onTrack;

  return (
    <View aria-hidden style={[styles.track, isDark && styles.darkTrack, isOn && onTrack]}>
      <View style={[styles.knob, isOn && styles.onKnob, isOn && isDark && darkModeStyles.mainBackgroundColor]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { width: 2 * (KNOB + RIM), padding: RIM, borderRadius: KNOB, backgroundColor: Colors.ICON_COLOR },
  darkTrack: { backgroundColor: Colors.SECONDARY_TEXT_COLOR },
  onTrack: { backgroundColor: Colors.BLUE },
  knob: { ...lightShadow, width: KNOB, height: KNOB, borderRadius: KNOB / 2, backgroundColor: Colors.WHITE },
  onKnob: { alignSelf: 'flex-end' },
});
