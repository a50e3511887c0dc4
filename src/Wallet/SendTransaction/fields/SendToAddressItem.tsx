/*
 * Shows where the money goes and every way to fill that in: typing, trusted addresses, structure
 * addresses for ZOR, a QR scan and a shortcut to the trade balance. Each way sends an event to the
 * draft, and the address shown comes back from there. The errors below combine the verdict on the
 * destination, the key status and the draft's notice of a foreign scan.
 */
import { View } from 'react-native';

import { TextButton } from '@/components/buttons/TextButton';
import { getNetworkName } from '@/components/coins/cryptoCurrencyHelpers';
import { FieldError } from '@/components/inputs/FieldError';
import { TextInput } from '@/components/inputs/TextInput';
import { useTranslate } from '@/core/localeService';

import { isOnZorNetwork, needsNetworkName } from '../../rules/addressFormat';
import { isValidAddress } from '../form/destination';
import { isFromStructure } from '../form/draft';
import type { WithdrawalForm } from '../form/useWithdrawalForm';
import { StructureAddressesModal } from '../pickers/StructureAddressesModal';
import { TrustedAddressesModal } from '../pickers/TrustedAddressesModal';
import { ScannerQR } from '../QrScanner/ScannerQR';
import { FieldBox, FieldTitle, FixedAddress, focusHandlersOf, verbatim } from './fieldParts';
import { formFieldStyles as styles } from './formFieldStyles';

type Props = Pick<
  WithdrawalForm,
  'draft' | 'change' | 'destination' | 'keyStatus' | 'tradeAddress' | 'isBoundToTradeBalance'
>;

/**
 * Bound to the trade balance, the address is only displayed: input, pickers, scanner and shortcut
 * all go. Otherwise the shortcut needs ZOR to be paid from the structure and a `tradeAddress` that
 * is not empty.
 */
export function SendToAddressItem({
  draft,
  change,
  destination,
  keyStatus,
  tradeAddress,
  isBoundToTradeBalance,
}: Props) {
  const t = useTranslate();
  const { walletName, address } = draft;
  const title = t('sendTransacrion.sendAddress');
  const network = needsNetworkName(walletName)
    ? t('sendTransacrion.bscNetwork', { networkName: getNetworkName(walletName) })
    : undefined;
  // The shortcut button uses this as well, so the reducer treats the trade address like a typed
  // one and a comment brought for another destination goes.
  const enter = (text: string) => change({ type: 'addressEntered', text });

  return (
    <View>
      <FieldTitle title={title} note={network} />
      {isBoundToTradeBalance ? (
        <FieldBox isReadOnly>
          <FixedAddress address={address} />
        </FieldBox>
      ) : (
        <FieldBox
          isFocused={draft.focus === 'address'}
          isInvalid={destination.status === 'invalid' || draft.isAnotherAddress}
          buttons={<AddressButtons walletName={walletName} change={change} />}
        >
          <TextInput
            {...verbatim}
            {...focusHandlersOf('address', change)}
            aria-label={title}
            value={address}
            onChangeText={enter}
            style={styles.input}
          />
        </FieldBox>
      )}
      <View style={styles.underRow}>
        <AddressErrors draft={draft} destination={destination} keyStatus={keyStatus} />
        {isFromStructure(draft) && !isBoundToTradeBalance && tradeAddress ? (
          <View style={styles.hint}>
            <TextButton title={t('sendTransacrion.toTradeBalance')} onPress={() => enter(tradeAddress)} />
          </View>
        ) : null}
      </View>
    </View>
  );
}

/**
 * The event decides what comes along with the address. `trustedChosen` can bring a key and a
 * comment, `scanned` also an amount, whereas a structure address enters as plain text.
 */
function AddressButtons({ walletName, change }: { walletName: string } & Pick<Props, 'change'>) {
  const t = useTranslate();

  return (
    <>
      <TrustedAddressesModal
        walletName={walletName}
        onChoose={(trusted) => change({ type: 'trustedChosen', trusted })}
      />
      {walletName === 'ZOR' && (
        <StructureAddressesModal
          label={t('sendTransacrion.structuralAddresses')}
          onChoose={({ address }) => change({ type: 'addressEntered', text: address })}
        />
      )}
      <ScannerQR walletName={walletName} onScan={(scan) => change({ type: 'scanned', scan })} />
    </>
  );
}

/**
 * An invalid address and a key mismatch exclude each other, because `isValidAddress` is false for
 * `invalid`. The notice of a foreign scan can stand beside either, since such a scan leaves the
 * old address in place. For ZOR the service's own text, when there is one, replaces the general
 * message.
 */
function AddressErrors({ draft, destination, keyStatus }: Pick<Props, 'draft' | 'destination' | 'keyStatus'>) {
  const t = useTranslate();
  const { walletName } = draft;
  const isInvalid = destination.status === 'invalid';

  return (
    <View style={styles.underText}>
      {isInvalid && isOnZorNetwork(walletName) && (
        <FieldError error={destination.serviceText ?? t('sendTransacrion.wrongAddress')} />
      )}
      {isValidAddress(destination) && keyStatus === 'mismatching' && (
        <FieldError error={t('trustedAddresses.keyAndAddressDoNotMatch')} />
      )}
      {isInvalid && walletName !== 'ZOR' && <FieldError error={t('sendTransacrion.invalidAddress')} />}
      {draft.isAnotherAddress && <FieldError error={t('sendTransacrion.isAnotherAddress', { walletName })} />}
    </View>
  );
}
