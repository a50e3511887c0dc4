// What the cards of an active and of a finished order have in common.
import { Text, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { copyWithNotice } from '@/components/copyWithNotice';
import { AppIcon } from '@/components/icons/AppIcon';
import { Caption } from '@/components/typography/texts';
import { useTranslate } from '@/core/localeService';

import { sideColors } from '../../components/sideColors';
import { sideOf } from '../../rules/tradeSides';
import type { ExchangeOrder } from '../../state/records';
import { ordersStyles as styles } from './ordersStyles';

export function CardHead({ order, time }: { order: ExchangeOrder; time: string }) {
  const t = useTranslate();
  const side = sideOf(order);
  // On the screen only the colour tells the side.
  const spokenSide = t(side === 'Buy' ? 'exchangeDetail.purchase' : 'exchangeDetail.sale');

  return (
    <View style={styles.line}>
      <Text aria-label={`${spokenSide} ${order.pairName}`} style={[styles.pairName, { color: sideColors[side] }]}>
        {order.pairName}
      </Text>
      {order.hide && <AppIcon name="eye-off" style={styles.hiddenMark} />}
      <Caption style={styles.atEnd}>{time}</Caption>
    </View>
  );
}

export function CopyId({ id }: { id: number }) {
  const t = useTranslate();

  return (
    <IconButton
      iconName="copy"
      label={t('added.copy')}
      size={15}
      onPress={() => void copyWithNotice(String(id), t('dealDetail.copied'))}
    />
  );
}
