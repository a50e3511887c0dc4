import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/cards/Card';
import { InputField } from '@/components/inputs/InputField';
import { Spinner } from '@/components/Spinner';
import { Figure } from '@/components/typography/figures';
import { height } from '@/core/config';
import { useTranslate } from '@/core/localeService';

import { StepScreen } from '../components/StepScreen';

type Props = {
  address: string;
  /** The last one made, which is this message's only once `onSigned` has run. */
  signature: string;
  isLoading: boolean;
  onSign: (message: string, onSigned: () => void) => void;
  onCopyAndExit: () => void;
};

export function AddressToSignate({ address, signature, isLoading, onSign, onCopyAndExit }: Props) {
  const t = useTranslate();
  const [message, setMessage] = useState('');
  // Kept apart from the field, in which the user can type on while the service signs.
  const [signedMessage, setSignedMessage] = useState<string>();
  const isSigned = signedMessage !== undefined;
  const shownMessage = signedMessage ?? message;

  const sign = () => onSign(message.trim(), () => setSignedMessage(message));

  return (
    <StepScreen
      isBack
      title={t('addressToSignate.createSignature')}
      footer={
        <Button
          key={isSigned ? 'exit' : 'sign'}
          title={t(isSigned ? 'addressToSignate.copyAndExit' : 'addressToSignate.createSignatureButton')}
          onPress={isSigned ? onCopyAndExit : sign}
          disabled={isLoading || !shownMessage.trim()}
        />
      }
    >
      <Card>
        <Figure label={t('addressToSignate.myWallet')} value={address} />
      </Card>
      <Card>
        <InputField
          title={t('addressToSignate.signMessage')}
          value={shownMessage}
          onChange={setMessage}
          disabled={isSigned}
        />
      </Card>
      {isLoading && <Spinner style={styles.spinner} />}
      {isSigned && !isLoading && (
        <Card>
          <InputField title={t('addressToSignate.signature')} value={signature} multiline disabled isCopy />
        </Card>
      )}
    </StepScreen>
  );
}

const styles = StyleSheet.create({
  spinner: { marginTop: height(20) },
});
