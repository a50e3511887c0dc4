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

export function WalletDetailScreen({ navigation, route }: ScreenProps<'WalletDetail'>) {
  const currency = useAppSelector(selectWalletCurrency);

  // A link can ask for this screen while no coin is open.
  useEffect(() => {
    if (!currency) closeOwnRoute(navigation, route);
  }, [currency, navigation, route]);

  if (!currency) return null;
  return (
    <WalletDetailContainer
      currency={currency}
      isFromLink={route.params.deepLink !== 'false'}
      onBack={() => closeOwnRoute(navigation, route)}
    />
  );
}

type ContainerProps = { currency: string; isFromLink: boolean; onBack: () => void };

function WalletDetailContainer({ currency, isFromLink, onBack }: ContainerProps) {
  const dispatch = useAppDispatch();
  const wallet = useAppSelector(selectOpenWallet);
  useCoinLoad(currency);

  useEffect(() => {
    dispatch(changeActiveIndex(isFromLink ? MENU_INDEX.fromLink : MENU_INDEX.fromList));
  }, [dispatch, currency, isFromLink]);

  return (
    <WalletDetail currency={currency} wallet={wallet} onBack={onBack} onSend={() => navigate('SendTransaction')} />
  );
}
