import { useEffect } from 'react';

import { closeOwnRoute } from '@/components/stack/closeOwnRoute';
import { navigate } from '@/core/navigationService';
import type { ScreenProps } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { selectOpenWallet, selectWalletCurrency } from '../state/selectors';
import { changeActiveIndex } from '../state/walletDetailActions';
import { useCoinLoad } from './useCoinLoad';
import { WalletDetail } from './WalletDetail';

const MENU_INDEX = { fromList: 0, fromLink: 2 };

export const WalletDetailScreen = (props: ScreenProps<'WalletDetail'>) => <WalletDetailContainer {...props} />;

function WalletDetailContainer({ navigation, route }: ScreenProps<'WalletDetail'>) {
  const { deepLink } = route.params;
  const dispatch = useAppDispatch();
  const currency = useAppSelector(selectWalletCurrency);
  const wallet = useAppSelector(selectOpenWallet);
  useCoinLoad(currency);

  useEffect(() => {
    dispatch(changeActiveIndex(deepLink === 'false' ? MENU_INDEX.fromList : MENU_INDEX.fromLink));
  }, [dispatch, currency, deepLink]);

  return (
    <WalletDetail
      currency={currency}
      wallet={wallet}
      onBack={() => closeOwnRoute(navigation, route)}
      onSend={() => navigate('SendTransaction')}
    />
  );
}
