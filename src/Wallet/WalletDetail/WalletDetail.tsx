import { View } from 'react-native';

import { MoratoriumContainer } from '@/components/banners/MoratoriumContainer';
import { TechnicalWorkBannerContainer } from '@/components/banners/TechnicalWorkBannerContainer';
import { SubHeaderCryptoCurrency } from '@/components/coins/SubHeaderCryptoCurrency';
import { HeaderContainer } from '@/components/Header/HeaderContainer';
import { Colors } from '@/components/theme/Colors';
import { UnknownOutcomeNotice } from '@/components/warnings/UnknownOutcomeNotice';
import { useTranslate } from '@/core/localeService';

import { formatAmount } from '../rules/formatAmount';
import type { WalletEntry } from '../state/wallet/walletRecords';
import { CurrencyBalance } from './CurrencyBalance';
import { ParaminingBalance } from './ParaminingBalance';
import { SubBalance } from './SubBalance';
import { walletDetailStyles as styles } from './walletDetailStyles';
import { WalletDetailTabsRoutes } from './WalletDetailTabsRoutes';

type Props = {
  currency: string;
  wallet: WalletEntry | undefined;
  isHistoryOld: boolean;
  onBack: () => void;
  onSend: () => void;
};

export function WalletDetail({ currency, wallet, isHistoryOld, onBack, onSend }: Props) {
  const t = useTranslate();

  return (
    <View style={styles.screen}>
      <HeaderContainer title={t('components.wallet')} />
      <UnknownOutcomeNotice place="transactions" thing={currency} tab="Transactions" isListOld={isHistoryOld} />
      <View style={styles.balances}>
        <SubHeaderCryptoCurrency wallet cryptoCurrency={currency} onPressLeftElement={onBack} />
        <CurrencyBalance available={wallet?.available} cryptoCurrency={currency} goToSendTransaction={onSend} />
        <View style={styles.tiles}>
          <SubBalance
            amount={formatAmount(wallet?.deposited, currency)}
            label={t('walletDetail.deposited')}
            iconName="arrow-refresh"
            color={Colors.BLUE}
          />
          <SubBalance
            amount={formatAmount(wallet?.pending, currency)}
            label={t('walletDetail.awaitingInput')}
            iconName="left_short"
            color={Colors.GREEN}
          />
          <SubBalance
            amount={formatAmount(wallet?.waiting, currency)}
            label={t('walletDetail.awaitingWithdrawal')}
            iconName="right_short"
            color={Colors.ERROR}
          />
        </View>
        {currency === 'PZM' && wallet && <ParaminingBalance paramining={wallet.paramining} />}
        <TechnicalWorkBannerContainer noHorizontalMargins />
        <MoratoriumContainer noHorizontalMargins />
      </View>
      <WalletDetailTabsRoutes currency={currency} />
    </View>
  );
}
