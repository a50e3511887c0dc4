import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { sp, width } from '@/core/config';

import { AppIcon, type IconName } from '../icons/AppIcon';
import { Colors } from '../theme/Colors';
import { darkModeStyles } from '../theme/darkModeStyles';
import { Font, lightShadow } from '../theme/theme';
import { useDarkLook } from '../theme/useDarkLook';

type Props = {
  warningText: string;
  /** Of the border and the glyph. */
  warningColor?: string;
  iconName?: IconName;
  /** A tap on the notice leads on. */
  isLink?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A bordered notice. It takes the free room above it, so at the end of a column it sits at the bottom. */
export function WarningBox(props: Props) {
  const { warningText, warningColor = Colors.YELLOW, iconName = 'info', isLink, style } = props;
  const isDark = useDarkLook();

  return (
    <View style={[styles.box, { borderColor: warningColor }, isDark && darkModeStyles.secondaryColor, style]}>
      <AppIcon name={iconName} size={sp(22)} style={{ color: warningColor }} />
      <Text style={[styles.text, isDark && darkModeStyles.textWhiteColor]}>{warningText}</Text>
      {isLink && <AppIcon name="right_short" size={sp(22)} style={isDark && darkModeStyles.textWhiteColor} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    ...lightShadow,
    flexDirection: 'row',
    alignItems: 'center',
    gap: width(12),
    marginTop: 'auto',
    padding: width(12),
    borderWidth: 1,
    borderRadius: width(8),
    backgroundColor: Colors.WHITE,
  },
  text: { ...Font.font, flex: 1, minWidth: 0, lineHeight: sp(19) },
});
