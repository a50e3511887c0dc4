import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';

import { fontFamily, sp, width } from '@/core/config';

import { AppIcon, type IconName } from '../icons/AppIcon';
import { Colors } from '../theme/Colors';
import { darkModeStyles } from '../theme/darkModeStyles';
import { useDarkLook } from '../theme/useDarkLook';
import { Touchable } from './Touchable';

type Props = { title: string; iconName?: IconName; onPress: () => void; style?: StyleProp<ViewStyle> };

/** A quiet button inside a card: a blue title and a glyph, without a border. */
export function CardButton({ title, iconName, onPress, style }: Props) {
  const isDark = useDarkLook();
  const color = isDark && darkModeStyles.blueColor;

  return (
    <Touchable adjoins onPress={() => onPress()} style={[styles.button, style]}>
      {iconName && <AppIcon name={iconName} style={[styles.icon, color]} />}
      <Text style={[styles.title, color]}>{title}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: width(6), minHeight: 44 },
  icon: { fontSize: sp(18), color: Colors.BLUE },
  title: { flexShrink: 1, minWidth: 0, fontFamily: fontFamily.Roboto500, fontSize: sp(14), color: Colors.BLUE },
});
