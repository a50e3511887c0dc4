import { useEffect } from 'react';

import { closeOwnRoute } from '@/components/stack/closeOwnRoute';
import { navigate } from '@/core/navigationService';
import type { ScreenProps } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { selectIsHistoryOld, selectOpenWallet, selectWalletCurrency } from '../state/selectors';
import { changeActiveIndex } from '../state/walletDetail/walletDetailActions';
import { useCoinLoad } from './useCoinLoad';
import { WalletDetail } from './WalletDetail';

const MENU_INDEX = { fromList: 0, fromLink: 2 };

export function WalletDetailScreen(props: ScreenProps<'WalletDetail'>) {
  const currency = useAppSelector(selectWalletCurrency);
  // A sign-out forgets the coin a moment before it closes the screen.
  return currency ? <WalletDetailContainer {...props} currency={currency} /> : null;
}

function WalletDetailContainer({ navigation, route, currency }: ScreenProps<'WalletDetail'> & { currency: string }) {
  const { deepLink } = route.params;
  const dispatch = useAppDispatch();
  const wallet = useAppSelector(selectOpenWallet);
  const isHistoryOld = useAppSelector(selectIsHistoryOld);
  useCoinLoad(currency);

  useEffect(() => {
    dispatch(changeActiveIndex(deepLink === 'false' ? MENU_INDEX.fromList : MENU_INDEX.fromLink));
  }, [dispatch, currency, deepLink]);

  return (
    <WalletDetail
      currency={currency}
      wallet={wallet}
      isHistoryOld={isHistoryOld}
      onBack={() => closeOwnRoute(navigation, route)}
      onSend={() => navigate('SendTransaction')}
    />
  );
}
