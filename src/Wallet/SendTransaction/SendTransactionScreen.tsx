/*
 * Joins the form of the wallet's current coin with the prompts that may open over it. The coin
 * comes from the store and the refill from the route; both go to the form and the prompts alike.
 */
import { useEffect } from 'react';

import { closeOwnRoute } from '@/components/stack/closeOwnRoute';
import type { ScreenProps } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectLang } from '@/store/selectors';
import { getCurrencies } from '@/store/settings/actions/referenceLists';

import { selectWalletCurrency } from '../state/selectors';
import { SendTransaction } from './SendTransaction';
import { WithdrawalPrompts } from './WithdrawalPrompts';

export function SendTransactionScreen({ navigation, route }: ScreenProps<'SendTransaction'>) {
  const dispatch = useAppDispatch();
  const walletName = useAppSelector(selectWalletCurrency);
  const lang = useAppSelector(selectLang);
  const refill = route.params?.transactionData;

  // The effect doesn't read `lang`, but needs it as a dependency: a change of language loads the
  // currencies again.
  useEffect(() => {
    void dispatch(getCurrencies());
  }, [dispatch, lang]);

  return (
    <>
      {/* Another coin is another form: nothing entered or checked for the old one carries over. */}
      <SendTransaction key={walletName} walletName={walletName} refill={refill} />
      <WithdrawalPrompts ticker={walletName} refill={refill} onLeave={() => closeOwnRoute(navigation, route)} />
    </>
  );
}
