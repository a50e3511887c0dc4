import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { AppIcon, type IconName } from '@/components/icons/AppIcon';
import { Switch } from '@/components/inputs/Switch';
import { Spinner } from '@/components/Spinner';
import { Colors } from '@/components/theme/Colors';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { cardRadius } from '@/components/theme/theme';
import { useDarkLook } from '@/components/theme/useDarkLook';
import { BodyText } from '@/components/typography/texts';
import { darkMode, lightMode, sp, width } from '@/core/config';

type Props = {
  title: string;
  iconName?: IconName;
  iconColor?: string;
  /** In place of the glyph, `MENU_ICON_SIZE` across. */
  picture?: ReactNode;
  /** At the right end: a short text, a glyph, a picture, or a switch, which makes the whole row one. */
  value?: string;
  rightIconName?: IconName;
  rightPicture?: ReactNode;
  isOn?: boolean;
  /** Makes the row one of several choices; the chosen one has a check mark. */
  isChosen?: boolean;
  disabled?: boolean;
  /** While a promise that it gives is open, the row is busy. */
  onPress: () => void | Promise<void>;
  style?: StyleProp<ViewStyle>;
};

export const MENU_ICON_SIZE = sp(24);

/** One card of a menu, tapped as a whole. Its column keeps the rows apart. */
export function MenuRow(props: Props) {
  const { title, iconName, iconColor, picture, value, rightIconName, rightPicture } = props;
  const { isOn, isChosen, disabled, onPress, style } = props;
  const isDark = useDarkLook();
  const glyphColor = isDark && darkModeStyles.iconMainColor;
  const plainRole = isChosen === undefined ? 'button' : 'radio';
  const [isBusy, setBusy] = useState(false);

  const press = () => {
    const work = onPress();
    if (!work) return;
    setBusy(true);
    void work.finally(() => setBusy(false));
  };

  return (
    <Touchable
      adjoins
      role={isOn === undefined ? plainRole : 'switch'}
      aria-checked={isOn ?? isChosen}
      aria-busy={isBusy}
      disabled={disabled || isBusy}
      onPress={press}
      style={[styles.row, isDark && darkModeStyles.secondaryColor, style]}
      pressedStyle={isDark ? styles.darkPressed : styles.pressed}
    >
      {iconName && (
        <AppIcon name={iconName} size={MENU_ICON_SIZE} style={iconColor ? { color: iconColor } : glyphColor} />
      )}
      {picture}
      <BodyText style={[styles.text, styles.title]}>{title}</BodyText>
      {value ? (
        <BodyText style={[styles.text, styles.value, isDark && darkModeStyles.secondaryTextColor]}>{value}</BodyText>
      ) : null}
      {rightIconName && <AppIcon name={rightIconName} size={sp(18)} style={glyphColor} />}
      {rightPicture}
      {isChosen && <AppIcon name="check" size={sp(20)} style={isDark ? darkModeStyles.blueColor : styles.mark} />}
      {isBusy ? <Spinner size="small" style={styles.busy} /> : isOn !== undefined && <Switch isOn={isOn} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: width(14),
    minHeight: Math.max(44, width(56)),
    paddingHorizontal: width(16),
    paddingVertical: width(8),
    borderRadius: cardRadius,
    backgroundColor: Colors.WHITE,
  },
  pressed: { backgroundColor: lightMode.ACTIVE_TOUCHABLE_COLOR },
  darkPressed: { backgroundColor: darkMode.ACTIVE_TOUCHABLE_COLOR },
  text: { fontSize: sp(16) },
  title: { flex: 1, minWidth: 0 },
  mark: { color: Colors.BLUE },
  // As wide as the switch, in whose place it stands.
  busy: { width: width(44) },
  value: { color: Colors.SECONDARY_TEXT_COLOR },
});
