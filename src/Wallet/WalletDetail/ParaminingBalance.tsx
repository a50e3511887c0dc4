import { Image } from 'react-native';

import background from '@/assets/img/paramining_background.png';
import { Card } from '@/components/cards/Card';
import { BodyText, Caption } from '@/components/typography/texts';
import { trimSeparator } from '@/core/appHelpers';
import type { Numeric } from '@/core/decimal';
import { UNKNOWN_FIGURE } from '@/core/helpers/formatWorth';
import { useTranslate } from '@/core/localeService';

import { walletDetailStyles as styles } from './walletDetailStyles';

/** It grows in steps far finer than the coin's two decimals. */
const PARAMINING_DECIMALS = 8;

/** Only the coin's own details tell it. */
export function ParaminingBalance({ paramining }: { paramining: Numeric }) {
  const t = useTranslate();
  const amount = paramining === undefined ? UNKNOWN_FIGURE : `${trimSeparator(paramining, PARAMINING_DECIMALS)} PZM`;

  return (
    <Card style={styles.paraminingCard}>
      <Image source={background} resizeMode="cover" style={styles.pattern} />
      <BodyText style={styles.paraminingAmount}>{amount}</BodyText>
      <Caption>{t('walletDetail.paraminingBalance')}</Caption>
    </Card>
  );
}
