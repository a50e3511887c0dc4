import { Text, View } from 'react-native';

import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { webSite } from '@/core/config';
import { useTranslate } from '@/core/localeService';
import { navigate } from '@/core/navigationService';
import { useIsDarkMode } from '@/store/hooks';

import { FormLink } from './FormLink';
import { signUpStyles as styles } from './signUpStyles';

const documents = [
  { title: 'signUp.userTermsConditionsRisks', page: 'terms_and_conditions' },
  { title: 'signUp.userPrivacyPolicy', page: 'privacy_policy' },
  { title: 'signUp.userCookiePolicy', page: 'cookie_files' },
  { title: 'signUp.userDisclaimer', page: 'disclaimer' },
] as const;

const openDocument = (page: string) => navigate('WebViewer', { url: `${webSite}/static-page/documentation/${page}` });

/** What the user says to have read by signing up. */
export function Documents() {
  const t = useTranslate();
  const isDark = useIsDarkMode();

  return (
    <View style={[styles.documents, isDark && darkModeStyles.tipsBackgroundColor]}>
      <Text style={[styles.documentsLead, isDark && darkModeStyles.textWhiteColor]}>
        {t('signUp.workingInVordaSystemYouMustFamiliarizeYourselfWith')}
      </Text>
      {documents.map(({ title, page }) => (
        <FormLink key={page} adjoins title={t(title)} onPress={() => openDocument(page)} style={styles.document} />
      ))}
    </View>
  );
}
