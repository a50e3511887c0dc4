import { Text, View } from 'react-native';

import { SplitButton } from '@/components/buttons/SplitButton';
import { CoinIcon } from '@/components/coins/CoinIcon';
import { Backdrop } from '@/components/entry/Backdrop';
import { Logo } from '@/components/entry/Logo';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { useInsets } from '@/components/windows/useInsets';
import { height } from '@/core/config';
import { useTranslate } from '@/core/localeService';
import { navigate } from '@/core/navigationService';

import { signInOrSignUpStyles as styles } from './signInOrSignUpStyles';

const coins = ['ZOR', 'BNB', 'BTC', 'EVER', 'ETH', 'LTC', 'BIP'];

export function SignInOrSignUp() {
  const t = useTranslate();
  const paddingBottom = Math.max(height(32), useInsets().bottom + height(8));

  return (
    <Backdrop picture="landing">
      <ScrollArea contentContainerStyle={{ paddingBottom }}>
        <Logo style={styles.logo} />
        <Text style={styles.tagline}>{t('signInOrSignUp.powerfulPlatformForTradingCryptocurrency')}</Text>
        <Text style={styles.caption}>{t('signInOrSignUp.cryptocurrenciesForTrading')}</Text>
        <View accessible role="img" aria-label={coins.join(', ')} style={styles.coins}>
          {coins.map((ticker) => (
            <View key={ticker} style={styles.disc}>
              <CoinIcon ticker={ticker} size={21} />
            </View>
          ))}
        </View>
        <SplitButton
          primary={{ title: t('signInOrSignUp.signIn'), onPress: () => navigate('Auth') }}
          secondary={{ title: t('signInOrSignUp.signUp'), onPress: () => navigate('Auth', { signUp: true }) }}
        />
      </ScrollArea>
    </Backdrop>
  );
}
