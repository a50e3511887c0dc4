import { Text, View } from 'react-native';

import { FieldError } from '@/components/inputs/FieldError';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { type Translate, useTranslate } from '@/core/localeService';
import { useIsDarkMode } from '@/store/hooks';

import { MAX_PASSWORD_LENGTH, MIN_PASSWORD_LENGTH } from '../password/passwordRules';
import { type PasswordRules, passwordRulesOf } from './signUpForm';
import { signUpStyles as styles } from './signUpStyles';

function brokenRule(t: Translate, rules: PasswordRules) {
  if (!rules.forbiddenSymbols) return t('signUp.unacceptableSymbols');
  if (!rules.maxLength)
    return t('signUp.passwordMustBeNoMoreThanMaxLengthCharacters', { maxLength: MAX_PASSWORD_LENGTH });
  return rules.mirror ? null : t('signUp.mirroredPasswordIsInvalid');
}

/** What is wrong with the password, and which of the things that it needs it has. */
export function PasswordChecklist({ password }: { password: string }) {
  const t = useTranslate();
  const rules = passwordRulesOf(password);

  return (
    <>
      <FieldError error={password && brokenRule(t, rules)} />
      <View role="list" style={styles.checklist}>
        <Row isMet={rules.minLength} text={t('signUp.orMoreCharacters', { minLengthPassword: MIN_PASSWORD_LENGTH })} />
        <Row isMet={rules.latinUppercase} text={t('signUp.uppercaseLatinLetters')} />
        <Row isMet={rules.latinLowercase} text={t('signUp.lowercaseLatinLetters')} />
        <Row isMet={rules.specialCharacters} text={t('signUp.specialCharacters')} />
        <Row isMet={rules.digits} text={t('signUp.digits')} />
      </View>
    </>
  );
}

function Row({ isMet, text }: { isMet: boolean; text: string }) {
  const t = useTranslate();
  const isDark = useIsDarkMode();
  // Says aloud what the colour shows.
  const label = `${text}: ${t(isMet ? 'added.ruleMet' : 'added.ruleNotMet')}`;

  return (
    <View accessible role="listitem" aria-label={label} style={styles.rule}>
      <View style={[styles.dot, isDark && darkModeStyles.darkPoint, isMet && styles.metDot]} />
      <Text style={[styles.ruleText, isDark && darkModeStyles.secondaryTextColor, isMet && styles.metText]}>
        {text}
      </Text>
    </View>
  );
}
