import { StyleSheet, View } from 'react-native';

import { TextLink } from '@/components/buttons/TextLink';
import { Card } from '@/components/cards/Card';
import { AppIcon } from '@/components/icons/AppIcon';
import { Colors } from '@/components/theme/Colors';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { BodyText } from '@/components/typography/texts';
import { fontFamily, height, helpDesk, sp, width } from '@/core/config';
import { useTranslate } from '@/core/localeService';
import { navigate } from '@/core/navigationService';
import { useIsDarkMode } from '@/store/hooks';

/** Chinese has a full stop of its own. */
const asSentence = (text: string) => text + (/[\u4E00-\u9FFF]$/.test(text) ? '。' : '.');

export function Outcome({ waitsForLink }: { waitsForLink: boolean }) {
  const t = useTranslate();
  const isDark = useIsDarkMode();
  const headline = t(
    waitsForLink ? 'sendTransacrion.emailHasBeenSentToYou' : 'sendTransacrion.transactionSuccessfullySentToTheNetwork',
  );

  return (
    <View style={styles.outcome}>
      <View style={[styles.badge, isDark && darkModeStyles.secondaryColor]}>
        <AppIcon
          name={waitsForLink ? 'time' : 'check'}
          size={sp(36)}
          style={waitsForLink ? [styles.glyph, isDark && darkModeStyles.blueColor] : styles.doneGlyph}
        />
      </View>
      <BodyText style={styles.headline}>{asSentence(headline)}</BodyText>
      {waitsForLink && (
        <BodyText style={styles.explanation}>
          {asSentence(t('sendTransacrion.followTheLinkInTheLetterWithinOneHour'))}
        </BodyText>
      )}
    </View>
  );
}

export function LetterHelp() {
  const t = useTranslate();
  const isDark = useIsDarkMode();
  const goToInstructions = () => navigate('WebViewer', { url: helpDesk.confirmationLetters });

  return (
    <Card style={[styles.help, isDark && darkModeStyles.blueBorderColor]}>
      <AppIcon name="info_app" size={sp(22)} style={[styles.glyph, isDark && darkModeStyles.blueColor]} />
      <BodyText style={styles.helpText}>
        {t('sendTransacrion.instructionText')}:{' '}
        <TextLink onPress={goToInstructions}>{t('sendTransacrion.instructionLink')}</TextLink>
      </BodyText>
    </Card>
  );
}

const styles = StyleSheet.create({
  outcome: { alignItems: 'center', gap: height(10), paddingVertical: height(16), paddingHorizontal: width(16) },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: sp(72),
    height: sp(72),
    marginBottom: height(6),
    borderRadius: sp(36),
    backgroundColor: Colors.WHITE,
  },
  doneGlyph: { color: Colors.GREEN },
  headline: { textAlign: 'center', fontFamily: fontFamily.Roboto700, fontSize: sp(20) },
  explanation: { textAlign: 'center', lineHeight: sp(20) },
  help: { flexDirection: 'row', alignItems: 'center', gap: width(12), borderWidth: 1, borderColor: Colors.BLUE },
  glyph: { color: Colors.BLUE },
  helpText: { flex: 1, lineHeight: sp(20) },
});
