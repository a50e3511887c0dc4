import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { fontFamily, sp, width } from '@/core/config';

import { Touchable } from '../buttons/Touchable';
import { AppIcon } from '../icons/AppIcon';
import { darkModeStyles } from '../theme/darkModeStyles';
import { useDarkLook } from '../theme/useDarkLook';
import { BodyText } from '../typography/texts';
import { Card } from './Card';

type Props = {
  title: string;
  /** With `onToggle`, for an owner that keeps the state. Without them the card keeps it, and starts folded. */
  isOpen?: boolean;
  onToggle?: () => void;
  disabled?: boolean;
  /** Stands at the card's end, folded or not. */
  footer?: ReactNode;
  titleStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A card whose header shows and hides its body. */
export function FoldingCard({ title, isOpen, onToggle, disabled, footer, titleStyle, style, children }: Props) {
  const isDark = useDarkLook();
  const [isOpenByItself, setIsOpenByItself] = useState(false);
  const isUnfolded = isOpen ?? isOpenByItself;

  return (
    <Card style={[styles.card, style]}>
      <Touchable
        adjoins
        aria-expanded={isUnfolded}
        disabled={disabled}
        onPress={() => (onToggle ? onToggle() : setIsOpenByItself(!isOpenByItself))}
        style={styles.header}
      >
        <BodyText style={[styles.title, titleStyle]}>{title}</BodyText>
        <AppIcon name="arrow-down" size={sp(18)} style={isDark && darkModeStyles.iconMainColor} />
      </Touchable>
      {isUnfolded && <View style={styles.body}>{children}</View>}
      {footer ? <View style={styles.body}>{footer}</View> : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: 0 },
  header: { flexDirection: 'row', alignItems: 'center', gap: width(12), minHeight: 44, padding: width(16) },
  title: { flex: 1, minWidth: 0, fontFamily: fontFamily.Roboto500, fontSize: sp(16) },
  body: { gap: width(12), paddingHorizontal: width(16), paddingBottom: width(16) },
});
