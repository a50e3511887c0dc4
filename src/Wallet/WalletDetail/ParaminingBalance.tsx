import { Image } from 'react-native';

import background from '@/assets/img/paramining_background.png';
import { Card } from '@/components/cards/Card';
import { BodyText, Caption } from '@/components/typography/texts';
import { trimSeparator } from '@/core/appHelpers';
import type { Numeric } from '@/core/decimal';
import { useTranslate } from '@/core/localeService';

import { walletDetailStyles as styles } from './walletDetailStyles';

/** It grows in steps far finer than the coin's two decimals. */
const PARAMINING_DECIMALS = 8;

export function ParaminingBalance({ paramining }: { paramining: Numeric }) {
  const t = useTranslate();

  return (
    <Card style={styles.paraminingCard}>
      <Image source={background} resizeMode="cover" style={styles.pattern} />
      <BodyText style={styles.paraminingAmount}>{`${trimSeparator(paramining, PARAMINING_DECIMALS)} PZM`}</BodyText>
      <Caption>{t('walletDetail.paraminingBalance')}</Caption>
    </Card>
  );
}
