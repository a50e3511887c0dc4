import { navigate } from '@/core/navigationService';
import type { ScreenProps } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectIsMoratorium } from '@/store/selectors';

import { canSignMessages } from '../rules/ownAddresses';
import { addAlternateName } from '../state/addresses/addressesActions';
import type { CoinAddress } from '../state/addresses/addressRecords';
import { selectWalletCurrency } from '../state/selectors';
import { AddressInfo } from './AddressInfo';
import { AddressInfoFrame } from './AddressInfoFrame';
import { useDepositAddress } from './useDepositAddress';

export function AddressInfoScreen({ route }: ScreenProps<'AddressInfo'>) {
  const { address } = route.params;
  const currency = useAppSelector(selectWalletCurrency);
  return currency ? (
    <AddressInfoContainer key={`${currency} ${address}`} currency={currency} address={address} />
  ) : null;
}

function AddressInfoContainer({ currency, address }: CoinAddress) {
  const dispatch = useAppDispatch();
  const isMoratorium = useAppSelector(selectIsMoratorium);
  const { addressItem, memo, isLoading, retry } = useDepositAddress(currency, address);

  return (
    <AddressInfoFrame isLoading={isLoading} onRetry={retry}>
      {addressItem && (
        <AddressInfo
          currency={currency}
          addressItem={addressItem}
          memo={memo}
          canSign={!isMoratorium && canSignMessages(currency, addressItem)}
          onRename={(name) => void dispatch(addAlternateName({ address: addressItem.address, name, currency }))}
          onBill={() => navigate('Bill', { cryptoCurrency: currency, wallet: addressItem, memo })}
          onSend={() => navigate('SendTransaction')}
          onSign={() => navigate('AddressToSignate', { currency, addressItem })}
        />
      )}
    </AddressInfoFrame>
  );
}
