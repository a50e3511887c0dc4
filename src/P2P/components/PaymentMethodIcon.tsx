import { StyleSheet } from 'react-native';

import { AppIcon, type IconName } from '@/components/icons/AppIcon';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { useDarkLook } from '@/components/theme/useDarkLook';
import { sp } from '@/core/config';

const GLYPHS: Partial<Record<number, IconName>> = {
  1: 'cash',
  2: 'card',
  3: 'bank',
  4: 'earth',
  5: 'hand_to_hand',
  9: 'phone',
};

export const paymentGlyph = (methodId: Props['id']): IconName => GLYPHS[Number(methodId)] ?? 'bank';

type Props = { id: number | string | undefined };

export function PaymentMethodIcon({ id }: Props) {
  const isDark = useDarkLook();
  return <AppIcon name={paymentGlyph(id)} style={[styles.glyph, isDark && darkModeStyles.iconMainColor]} />;
}

const styles = StyleSheet.create({
  glyph: { fontSize: sp(14) },
});
