import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { TextLink } from '@/components/buttons/TextLink';
import { Colors } from '@/components/theme/Colors';
import { ConfirmModal } from '@/components/windows/ConfirmModal';
import { fontFamily, sp } from '@/core/config';
import { useTranslate } from '@/core/localeService';

import { menuStyles } from '../components/Menu';
import { MenuRow } from '../components/MenuRow';
import { openSitePage } from './openSitePage';

/** The two ways out, each behind its question. The service has no request that deletes an account, so both sign out. */
export function SignOutRows({ onSignOut }: { onSignOut: () => void }) {
  const t = useTranslate();
  const [question, setQuestion] = useState<'delete' | 'exit'>();
  const close = () => setQuestion(undefined);

  const signOut = () => {
    close();
    onSignOut();
  };
  const sheet = { isNegativeAction: true, styleModalBodyText: styles.text, closeModal: close, onPress: signOut };

  return (
    <>
      <MenuRow
        iconName="trash"
        iconColor={Colors.ERROR}
        title={t('settings.deleteAccountPermanently')}
        onPress={() => setQuestion('delete')}
        style={menuStyles.apart}
      />
      <MenuRow
        iconName="exit"
        iconColor={Colors.ERROR}
        title={t('settings.exit')}
        onPress={() => setQuestion('exit')}
      />
      <ConfirmModal
        {...sheet}
        visible={question === 'delete'}
        title={t('settings.deleteAccount?')}
        bodyText={
          <>
            {`${t('settings.areYouSureToDeleteAccountPermanently?')}\n\n`}
            <Text style={styles.warning}>{`${t('added.deletionOnlySignsOut')}\n\n`}</Text>
            <TextLink onPress={() => openSitePage('support')}>{t('settings.technicalSupport')}</TextLink>
          </>
        }
        buttonText={t('settings.deleteAccountPermanently')}
      />
      <ConfirmModal
        {...sheet}
        visible={question === 'exit'}
        title={t('settings.out')}
        bodyText={t('settings.youReallyWantLeave')}
        buttonText={t('settings.exit')}
      />
    </>
  );
}

const styles = StyleSheet.create({
  text: { lineHeight: sp(20) },
  warning: { fontFamily: fontFamily.Roboto700 },
});
