import { copyWithNotice } from '@/components/copyWithNotice';
import { closeOwnRoute } from '@/components/stack/closeOwnRoute';
import type { ScreenProps } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { signMessage } from '../state/addresses/addressesActions';
import { selectIsNamingOrSigning, selectSignature } from '../state/selectors';
import { AddressToSignate } from './AddressToSignate';

export const AddressToSignateScreen = (props: ScreenProps<'AddressToSignate'>) => (
  <AddressToSignateContainer {...props} />
);

function AddressToSignateContainer({ navigation, route }: ScreenProps<'AddressToSignate'>) {
  const { currency, addressItem } = route.params;
  const { address } = addressItem;
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(selectIsNamingOrSigning);
  const signature = useAppSelector(selectSignature);

  const copyAndExit = () => {
    void copyWithNotice(signature);
    closeOwnRoute(navigation, route);
  };

  return (
    <AddressToSignate
      address={address}
      signature={signature}
      isLoading={isLoading}
      onSign={(message, onSigned) => void dispatch(signMessage({ address, message, currency }, onSigned))}
      onCopyAndExit={copyAndExit}
    />
  );
}
