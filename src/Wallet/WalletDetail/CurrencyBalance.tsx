import { Image, Text, View } from 'react-native';

import background from '@/assets/img/balance_background.png';
import { Touchable } from '@/components/buttons/Touchable';
import { AppIcon } from '@/components/icons/AppIcon';
import { useTranslate } from '@/core/localeService';

import { formatAmount } from '../rules/formatAmount';
import { formattedNumberForZor } from './formattedNumberForZor';
import { walletDetailStyles as styles } from './walletDetailStyles';

type Props = { available: string | undefined; cryptoCurrency: string; goToSendTransaction: () => void };

export function CurrencyBalance({ available, cryptoCurrency, goToSendTransaction }: Props) {
  const t = useTranslate();

  return (
    <View style={styles.balanceCard}>
      <Image source={background} resizeMode="cover" style={styles.pattern} />
      <View style={styles.balance}>
        <Text style={styles.balanceLabel}>{t('walletDetail.availableBalance')}</Text>
        <Text testID="available-balance" style={styles.balanceAmount}>
          {cryptoCurrency === 'ZOR' ? <ZorAmount amount={available} /> : formatAmount(available, cryptoCurrency)}
        </Text>
      </View>
      <Touchable adjoins onPress={goToSendTransaction} style={styles.send}>
        <AppIcon name="cash" style={styles.sendIcon} />
        <Text style={styles.sendLabel}>{t('walletDetail.send')}</Text>
      </Touchable>
    </View>
  );
}

function ZorAmount({ amount }: { amount: string | undefined }) {
  const { large, small } = formattedNumberForZor(amount);
  return (
    <>
      {large}
      <Text style={styles.smallDecimals}>{small}</Text>
      {' ZOR'}
    </>
  );
}
