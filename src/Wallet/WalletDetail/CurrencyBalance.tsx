import { Image, Text, type TextStyle, View } from 'react-native';

import background from '@/assets/img/balance_background.png';
import { Touchable } from '@/components/buttons/Touchable';
import { AppIcon } from '@/components/icons/AppIcon';
import { useTranslate } from '@/core/localeService';

import { fitFontSize } from '../components/fitFontSize';
import { formatAmount } from '../rules/formatAmount';
import { formattedNumberForZor } from './formattedNumberForZor';
import { walletDetailStyles as styles } from './walletDetailStyles';

const AMOUNT_ROOM = 19;

type Props = { available: string | undefined; cryptoCurrency: string; goToSendTransaction: () => void };

export function CurrencyBalance({ available, cryptoCurrency, goToSendTransaction }: Props) {
  const t = useTranslate();
  const amount = formatAmount(available, cryptoCurrency);
  const sized = (size: number) => ({ fontSize: fitFontSize(amount, size, AMOUNT_ROOM) });

  return (
    <View style={styles.balanceCard}>
      <Image source={background} resizeMode="cover" style={styles.pattern} />
      <View style={styles.balance}>
        <Text style={styles.balanceLabel}>{t('walletDetail.availableBalance')}</Text>
        <Text testID="available-balance" style={[styles.balanceAmount, sized(24)]}>
          {cryptoCurrency === 'ZOR' && available !== undefined ? (
            <ZorAmount amount={available} smallStyle={sized(18)} />
          ) : (
            amount
          )}
        </Text>
      </View>
      <Touchable adjoins onPress={goToSendTransaction} style={styles.send}>
        <AppIcon name="cash" style={styles.sendIcon} />
        <Text style={styles.sendLabel}>{t('walletDetail.send')}</Text>
      </Touchable>
    </View>
  );
}

function ZorAmount({ amount, smallStyle }: { amount: string; smallStyle: TextStyle }) {
  const { large, small } = formattedNumberForZor(amount);
  return (
    <>
      {large}
      <Text style={smallStyle}>{small}</Text>
      {' ZOR'}
    </>
  );
}
