/*
 * Shows the public key input and what is known of how the key fits the address. The text lives in
 * the draft and goes back through `keyTyped`, which also cancels a lookup still due, so a late
 * answer can't overwrite it. A mismatch marks the box and adds an error, while an unchecked key
 * gets only a hint.
 */
import { View } from 'react-native';

import { FieldError } from '@/components/inputs/FieldError';
import { TextInput } from '@/components/inputs/TextInput';
import { Caption } from '@/components/typography/texts';
import { useTranslate } from '@/core/localeService';

import { isValidAddress } from '../form/destination';
import type { WithdrawalForm } from '../form/useWithdrawalForm';
import { FieldBox, FieldTitle, focusHandlersOf, verbatim } from './fieldParts';
import { formFieldStyles as styles } from './formFieldStyles';

type Props = Pick<WithdrawalForm, 'draft' | 'change' | 'destination' | 'keyStatus'>;

export function PublicKeyItem({ draft, change, destination, keyStatus }: Props) {
  const t = useTranslate();
  const title = t('sendTransacrion.enterPublicKey');
  // `isValidAddress` also holds while an address is being edited or checked; an empty or invalid
  // one silences the mismatch, leaving the address to be corrected first.
  const isMismatch = isValidAddress(destination) && keyStatus === 'mismatching';

  return (
    <View>
      <FieldTitle title={title} />
      <FieldBox isFocused={draft.focus === 'publicKey'} isInvalid={isMismatch}>
        <TextInput
          {...verbatim}
          {...focusHandlersOf('publicKey', change)}
          aria-label={title}
          value={draft.publicKey}
          onChangeText={(text) => change({ type: 'keyTyped', text })}
          style={styles.input}
        />
      </FieldBox>
      {isMismatch && <FieldError error={t('trustedAddresses.keyAndAddressDoNotMatch')} />}
      {keyStatus === 'unchecked' && <Caption style={styles.hint}>{t('added.keyNotChecked')}</Caption>}
    </View>
  );
}
