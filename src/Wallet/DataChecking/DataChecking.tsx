/*
 * Shows the particulars and the total of a withdrawal that arrives in the route's params, and
 * opens the PIN window from the footer button. ZOR and the other coins get different particulars
 * and a different label for the total. The PIN mode is built from the same params, and its way
 * back leads to the form with `transactionData` as the refill.
 */
import { useState } from 'react';

import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/cards/Card';
import { useLostAnswer } from '@/components/hooks/useLostAnswer';
import { closeOwnRoute } from '@/components/stack/closeOwnRoute';
import { useTranslate } from '@/core/localeService';
import { navigate } from '@/core/navigationService';
import type { ScreenProps } from '@/core/routes';
import { PinCodeWindow } from '@/PinCode';

import { StepScreen } from '../components/StepScreen';
import { TotalFigure } from '../components/TotalFigure';
import { CoinParticulars, ZorParticulars } from './particulars';
import { withdrawalMode } from './withdrawalMode';

/** The last look at a withdrawal. The PIN window that opens over it sends the coins. */
export function DataChecking({ navigation, route }: ScreenProps<'DataChecking'>) {
  const t = useTranslate();
  const [visible, setIsVisiblePinCodeModal] = useState(false);
  const { params } = route;
  // The fields that concern only the source of a ZOR transfer are split off here. `withdrawalMode`
  // gets them separately, and the refill of the form goes without them.
  const { isTradeBalanceZOR, kelmAddress, currentWalletTradeAddress, ...transactionData } = params;
  const isZor = params.walletName === 'ZOR';

  // An earlier payment in this coin may have gone through: this one has to be wanted anew.
  useLostAnswer('transactions', (coin) => {
    // Only this side is put in upper case, so the reported coin has to be in upper case already: a
    // lost answer for `BTC` closes the check of a `btc` withdrawal, and one for `ETH` leaves it
    // open.
    if (coin === params.walletName.toUpperCase()) closeOwnRoute(navigation, route);
  });

  return (
    <StepScreen
      isBack
      title={t('sendTransacrion.checkData')}
      footer={<Button title={t('sendTransacrion.withdraw')} onPress={() => setIsVisiblePinCodeModal(true)} />}
    >
      <Card isSpaced testID="particulars">
        {isZor ? (
          <ZorParticulars
            isTradeBalanceZOR={isTradeBalanceZOR}
            source={isTradeBalanceZOR ? currentWalletTradeAddress : kelmAddress}
            address={params.address}
          />
        ) : (
          <CoinParticulars withdrawal={transactionData} />
        )}
      </Card>
      <Card testID="total">
        <TotalFigure
          label={t(isZor ? 'sendTransacrion.transferAmount' : 'sendTransacrion.totalConclusion')}
          withdrawal={transactionData}
        />
      </Card>
      <PinCodeWindow
        visible={visible}
        mode={withdrawalMode({ transactionData, isTradeBalanceZOR, kelmAddress }, () =>
          navigate('SendTransaction', { transactionData }),
        )}
        closeModal={() => setIsVisiblePinCodeModal(false)}
      />
    </StepScreen>
  );
}
