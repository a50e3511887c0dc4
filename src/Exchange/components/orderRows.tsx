// The rows that the order form and the dialog that changes an order have in common.
import { StyleSheet } from 'react-native';

import { TextButton } from '@/components/buttons/TextButton';
import { CheckBox } from '@/components/inputs/CheckBox';
import type { Placement } from '@/components/tooltips/placeBubble';
import { Tooltip } from '@/components/tooltips/Tooltip';
import { FigureRow } from '@/components/typography/figures';
import { useTranslate } from '@/core/localeService';

/** A balance that a tap puts into the order. */
export const AvailableRow = ({ label, value, onPress }: { label: string; value: string; onPress: () => void }) => (
  <FigureRow label={label} style={styles.available}>
    <TextButton title={value} onPress={onPress} />
  </FigureRow>
);

type HiddenRowProps = { isHidden: boolean; onToggle: () => void; isTyping: boolean; helpPlacement: Placement };

export function HiddenRow({ isHidden, onToggle, isTyping, helpPlacement }: HiddenRowProps) {
  const t = useTranslate();
  const label = t('exchangeDetail.hidden');
  const help = t('exchangeDetail.otherUsersWillNotSeeOrder');

  return (
    <FigureRow
      label={label}
      tooltip={<Tooltip iconName="info" text={help} placement={helpPlacement} disabled={isTyping} />}
      style={styles.hidden}
    >
      <CheckBox label={label} checked={isHidden} onPress={() => onToggle()} />
    </FigureRow>
  );
}

const styles = StyleSheet.create({
  available: { minHeight: 24 },
  // The room for a finger around the box must not reach the button below it.
  hidden: { minHeight: 28 },
});
