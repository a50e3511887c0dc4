import { useState } from 'react';
import { Text, View } from 'react-native';

import { MoratoriumContainer } from '@/components/banners/MoratoriumContainer';
import { TechnicalWorkBannerContainer } from '@/components/banners/TechnicalWorkBannerContainer';
import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/Card';
import { HeaderContainer } from '@/components/Header/HeaderContainer';
import { InputField } from '@/components/inputs/InputField';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { Spinner } from '@/components/Spinner';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { Font } from '@/components/theme/theme';
import { useTranslate } from '@/core/localeService';
import { useIsDarkMode } from '@/store/hooks';

import { addressToSignateStyles as styles } from './addressToSignateStyles';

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
  const isDark = useIsDarkMode();
  const [message, setMessage] = useState('');
  // Kept apart from the field, in which the user can type on while the service signs.
  const [signedMessage, setSignedMessage] = useState<string>();
  const isSigned = signedMessage !== undefined;
  const shownMessage = signedMessage ?? message;

  const sign = () => onSign(message.trim(), () => setSignedMessage(message));

  return (
    <View style={[styles.screen, isDark && darkModeStyles.backgroundFillColor]}>
      <HeaderContainer isBack oneLine title={t('addressToSignate.createSignature')} />
      <TechnicalWorkBannerContainer />
      <MoratoriumContainer />
      <ScrollArea contentContainerStyle={styles.column}>
        <View style={styles.cards}>
          <Card>
            <Text style={[Font.fieldFont, isDark && darkModeStyles.secondaryTextColor]}>
              {t('addressToSignate.myWallet')}
            </Text>
            <Text selectable style={[styles.address, isDark && darkModeStyles.textWhiteColor]}>
              {address}
            </Text>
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
        </View>
        <Button
          title={t(isSigned ? 'addressToSignate.copyAndExit' : 'addressToSignate.createSignatureButton')}
          onPress={isSigned ? onCopyAndExit : sign}
          disabled={isLoading || !shownMessage.trim()}
        />
      </ScrollArea>
    </View>
  );
}
