import { View } from 'react-native';

import { Card } from '@/components/Card';
import { AppIcon, type IconName } from '@/components/icons/AppIcon';
import { BodyText, Caption } from '@/components/texts';

import { walletDetailStyles as styles } from './walletDetailStyles';

type Props = { amount: string; label: string; iconName: IconName; color: string };

export function SubBalance({ amount, label, iconName, color }: Props) {
  return (
    <Card accessible role="group" aria-label={`${label} ${amount}`} style={styles.tile}>
      <View style={styles.tileIconBox}>
        <AppIcon name={iconName} style={[styles.tileIcon, { color }]} />
      </View>
      <BodyText style={styles.tileAmount}>{amount}</BodyText>
      <Caption style={styles.tileLabel}>{label}</Caption>
    </Card>
  );
}
