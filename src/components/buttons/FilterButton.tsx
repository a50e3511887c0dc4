import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { sp, width } from '@/core/config';
import { useTranslate } from '@/core/localeService';

import { AppIcon } from '../icons/AppIcon';
import { Colors } from '../theme/Colors';
import { darkModeStyles } from '../theme/darkModeStyles';
import { useDarkLook } from '../theme/useDarkLook';
import { BodyText } from '../typography/texts';
import { Touchable } from './Touchable';

type Props = {
  /** A filter is set: the glyph turns blue. */
  isActive: boolean;
  /** In place of the blue, and for the title too. */
  activeColor?: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Opens the filter of a list. */
export function FilterButton({ isActive, activeColor, onPress, style }: Props) {
  const t = useTranslate();
  const isDark = useDarkLook();
  const ownColor = isActive && activeColor ? { color: activeColor } : undefined;
  const blue = isDark ? darkModeStyles.blueColor : styles.activeIcon;

  return (
    <Touchable adjoins onPress={() => onPress()} style={[styles.button, style]}>
      <BodyText style={ownColor}>{t('tradingOffers.filter')}</BodyText>
      <AppIcon name="filter" style={[styles.icon, isActive && blue, ownColor]} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: width(8), minHeight: 44 },
  icon: { fontSize: sp(20), color: Colors.SECONDARY_TEXT_COLOR },
  activeIcon: { color: Colors.BLUE },
});
