import { View } from 'react-native';

import { Card } from '@/components/cards/Card';
import { AppIcon, type IconName } from '@/components/icons/AppIcon';
import { BodyText, Caption } from '@/components/typography/texts';

import { fitFontSize } from '../components/fitFontSize';
import { walletDetailStyles as styles } from './walletDetailStyles';

/** The ticker may go to a second line. */
const AMOUNT_ROOM = 17;

type Props = { amount: string; label: string; iconName: IconName; color: string };

export function SubBalance({ amount, label, iconName, color }: Props) {
  return (
    <Card accessible role="group" aria-label={`${label} ${amount}`} style={styles.tile}>
      <View style={styles.tileIconBox}>
        <AppIcon name={iconName} style={[styles.tileIcon, { color }]} />
      </View>
      <BodyText style={[styles.tileAmount, { fontSize: fitFontSize(amount, 13, AMOUNT_ROOM) }]}>{amount}</BodyText>
      <Caption style={styles.tileLabel}>{label}</Caption>
    </Card>
  );
}
