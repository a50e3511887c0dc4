import { useEffect } from 'react';

import type { ScreenProps } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectLang } from '@/store/selectors';
import { getCurrencies } from '@/store/settings/settingsActions';

import { selectWalletCurrency } from '../state/selectors';
import { SendTransaction } from './SendTransaction';

export function SendTransactionScreen({ route }: ScreenProps<'SendTransaction'>) {
  const dispatch = useAppDispatch();
  const walletName = useAppSelector(selectWalletCurrency);
  const lang = useAppSelector(selectLang);
  const refill = route.params?.transactionData;

  useEffect(() => {
    void dispatch(getCurrencies());
  }, [dispatch, lang]);

  // Another coin is another form: nothing entered or checked for the old one carries over.
  return <SendTransaction key={walletName} walletName={walletName} refill={refill} />;
}
