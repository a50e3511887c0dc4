import { useState } from 'react';
import { View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { IconButton } from '@/components/buttons/IconButton';
import { Card } from '@/components/cards/Card';
import { copyWithNotice } from '@/components/copyWithNotice';
import { HeaderContainer } from '@/components/Header/HeaderContainer';
import { InputField } from '@/components/inputs/InputField';
import { AboveKeyboard } from '@/components/keyboard/AboveKeyboard';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { closeOwnRoute } from '@/components/stack/closeOwnRoute';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { BodyText, Caption } from '@/components/typography/texts';
import { useTranslate } from '@/core/localeService';
import type { ScreenProps } from '@/core/routes';
import { useAppDispatch, useAppSelector, useIsDarkMode } from '@/store/hooks';

import { createNewAddress } from '../state/integrationKelmClub/integrationKelmClubActions';
import { selectClub } from '../state/integrationKelmClub/integrationKelmClubSelectors';
import { generatePhraseForSigning } from './clubRules';
import { clubStyles as styles } from './clubStyles';

export function IntegrationKelmClubAddressAddScreen({
  navigation,
  route,
}: ScreenProps<'IntegrationKelmClubAddressAdd'>) {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const { loading } = useAppSelector(selectClub);
  const [phrase] = useState(generatePhraseForSigning);
  const [address, setAddress] = useState('');
  const [signature, setSignature] = useState('');

  const save = (
    <Button
      title={t('integrationKelmClub.save')}
      disabled={!address.trim() || !signature.trim() || loading}
      isLoading={loading}
      onPress={() => dispatch(createNewAddress(address, phrase, signature, () => closeOwnRoute(navigation, route)))}
    />
  );

  return (
    <>
      <HeaderContainer isBack title={t('integrationKelmClub.addKelmWalletAddress')} />
      <AboveKeyboard foot={save}>
        <ScrollArea contentContainerStyle={styles.page}>
          <Card isSpaced style={styles.card}>
            <InputField
              title={t('integrationKelmClub.walletAddress')}
              autoCorrect={false}
              value={address}
              onChange={setAddress}
            />
            <PhraseForSigning phrase={phrase} />
            <InputField
              title={t('integrationKelmClub.signature')}
              autoCorrect={false}
              value={signature}
              onChange={setSignature}
            />
          </Card>
        </ScrollArea>
      </AboveKeyboard>
    </>
  );
}

function PhraseForSigning({ phrase }: { phrase: string }) {
  const t = useTranslate();
  const isDark = useIsDarkMode();

  return (
    <View style={[styles.phraseLine, isDark && darkModeStyles.darkBlueLineBorder]}>
      <View style={styles.phraseTexts}>
        <Caption>{t('integrationKelmClub.phraseForSigning')}</Caption>
        <BodyText testID="phrase" style={styles.phrase}>
          {phrase}
        </BodyText>
      </View>
      <IconButton
        iconName="copy"
        size={24}
        label={t('added.copy')}
        onPress={() => void copyWithNotice(phrase, t('integrationKelmClub.phraseCopied'))}
      />
    </View>
  );
}
