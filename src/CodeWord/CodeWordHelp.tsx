/*
 * Lays out help about the code word as five topics of translated text, the last with a link that
 * opens an article in the 'WebViewer' screen. It keeps no state of its own; the texts follow the
 * language and the colours follow dark mode.
 */
import { Text, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { BulletPoint } from '@/components/typography/BulletPoint';
import { helpDesk } from '@/core/config';
import { useTranslate } from '@/core/localeService';
import { navigate } from '@/core/navigationService';
import { useIsDarkMode } from '@/store/hooks';

import { codeWordStyles as styles } from './codeWordStyles';

/** What a code word is for and how to choose one. */
export function CodeWordHelp() {
  const t = useTranslate();
  const isDark = useIsDarkMode();
  // Later entries of a style array win, so the dark colour overrides the base one; in light mode
  // the entry is falsy and React Native ignores it.
  const heading = [styles.heading, isDark && darkModeStyles.textWhiteColor];
  const text = [styles.text, isDark && darkModeStyles.textWhiteColor];

  // The text itself is the key, so the entries of one list must differ in every language. Size and
  // line height are read from `styles.text`, which keeps the bullets in step with the paragraphs.
  const createMarkList = (entries: string[]) =>
    entries.map((entry) => (
      <BulletPoint key={entry} fontSize={styles.text.fontSize} lineHeight={styles.text.lineHeight}>
        {entry}
      </BulletPoint>
    ));

  // The quotation marks around the link stand outside the translated text, so a translation must
  // not bring its own.
  return (
    <View style={styles.help}>
      <View style={styles.topic}>
        <Text style={heading}>{t('app.whyDoYouNeedCodeWord')}</Text>
        <Text style={text}>{t('app.soThatYouCanVerifyThatYouAreTheRealOwnerOfTheAccount')}</Text>
      </View>
      <View style={styles.topic}>
        <Text style={heading}>{t('app.canViewOrChangeCodeWord')}</Text>
        <Text style={text}>{t('app.noThereforeItIsImportantToRememberIt')}</Text>
      </View>
      <View style={styles.topic}>
        <Text style={heading}>{t('app.whereCanEnter')}</Text>
        {createMarkList([
          t('app.inTheCodeWordFieldWhenCreatingTicketToTechnicalSupport'),
          t('app.inTheFormPeriodicCodeWordCheckInTheSecuritySettings'),
        ])}
      </View>
      <View style={styles.topic}>
        <Text style={heading}>{t('app.recommendations')}</Text>
        {createMarkList([
          t('app.useWordThatReflectsPersonalMemory'),
          t('app.doNotUseWordsThatClosePeopleCanEasilyGuess'),
        ])}
      </View>
      <View style={styles.topic}>
        <Text style={text}>{t('app.readMoreInTheFAQ')}</Text>
        <Touchable role="link" onPress={() => navigate('WebViewer', { url: helpDesk.codeWord })} style={styles.link}>
          <Text style={[styles.text, styles.linkText, isDark && darkModeStyles.blueColor]}>
            «{t('app.whatIsCodeWordAndHowDoUseIt')}»
          </Text>
        </Touchable>
      </View>
    </View>
  );
}
