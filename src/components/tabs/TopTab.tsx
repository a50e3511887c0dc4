import { StyleSheet, Text, View } from 'react-native';

import { fontFamily, sp, width } from '@/core/config';

import { Touchable } from '../buttons/Touchable';
import { Colors } from '../theme/Colors';
import { darkModeStyles } from '../theme/darkModeStyles';
import { lightModeStyles } from '../theme/lightModeStyles';
import { useDarkLook } from '../theme/useDarkLook';

type Props = {
  title: string;
  isActive: boolean;
  disabled?: boolean;
  /** Takes room by the length of its title, not an even share of the row. */
  fitsTitle?: boolean;
  onPress: () => void;
};

/** One tab of a row with the role "tablist". */
export function TopTab({ title, isActive, disabled, fitsTitle, onPress }: Props) {
  const isDark = useDarkLook();
  const lightColor = isActive ? lightModeStyles.mainTextColor : lightModeStyles.secondaryTextColor;
  const darkColor = isActive ? darkModeStyles.textWhiteColor : darkModeStyles.secondaryTextColor;

  return (
    <Touchable
      adjoins
      role="tab"
      aria-selected={isActive}
      disabled={disabled}
      onPress={onPress}
      style={[
        styles.tab,
        fitsTitle ? styles.fitted : styles.even,
        fitsTitle && title.includes(' ') && styles.breakable,
      ]}
    >
      <Text
        numberOfLines={2}
        maxFontSizeMultiplier={fitsTitle ? 1.3 : undefined}
        style={[styles.label, isDark ? darkColor : lightColor]}
      >
        {title}
      </Text>
      {isActive && <View style={[styles.indicator, isDark && darkModeStyles.tabLineColor]} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tab: { minHeight: 44, justifyContent: 'center', paddingHorizontal: width(4) },
  even: { flex: 1 },
  fitted: { flexGrow: 1, flexShrink: 1 },
  // With large fonts, a title of several words gives way before a single word is broken.
  breakable: { flexShrink: 1000 },
  label: { fontFamily: fontFamily.Roboto500, fontSize: sp(11), textAlign: 'center', textTransform: 'uppercase' },
  indicator: {
    position: 'absolute',
    right: width(8),
    bottom: 0,
    left: width(8),
    height: width(3),
    borderTopLeftRadius: width(3),
    borderTopRightRadius: width(3),
    backgroundColor: Colors.BLUE,
  },
});
