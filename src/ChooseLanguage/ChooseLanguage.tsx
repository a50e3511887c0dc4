/*
 * Draws the language choice: a list in a panel, between the logo and the confirm button. The
 * choice stays in this component until `confirm` passes it to `onConfirm`, so picking a language
 * changes nothing outside.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Backdrop } from '@/components/entry/Backdrop';
import { Languages } from '@/components/entry/Languages';
import { Logo } from '@/components/entry/Logo';
import { Colors } from '@/components/theme/Colors';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { useInsets } from '@/components/windows/useInsets';
import { fontFamily, height, sp, width } from '@/core/config';
import { useTranslate } from '@/core/localeService';
import { useIsDarkMode } from '@/store/hooks';

/**
 * The `unknown` result lets the caller pass an async function; nothing here waits for it or looks
 * at what it returns.
 */
type Props = { initialLanguage: string; onConfirm: (language: string) => unknown };

export function ChooseLanguage({ initialLanguage, onConfirm }: Props) {
  const t = useTranslate();
  const isDark = useIsDarkMode();
  const { top, bottom } = useInsets();
  // The prop seeds the choice on the first render only; a later change of it does not move the
  // mark.
  const [language, setLanguage] = useState(initialLanguage);
  const [isConfirmed, setConfirmed] = useState(false);

  const confirm = () => {
    // Never reset: the button stays disabled and loading, so a second tap cannot confirm again,
    // and the caller has to lead away from this screen.
    setConfirmed(true);
    onConfirm(language);
  };

  return (
    <Backdrop>
      <View style={[styles.content, { marginTop: top, marginBottom: bottom }]}>
        <Logo />
        <View style={[styles.panel, isDark && darkModeStyles.secondaryColor]}>
          <Text
            role="heading"
            style={[styles.title, isDark && [darkModeStyles.textWhiteColor, darkModeStyles.darkBlueLineBottom]]}
          >
            {t('changeLanguage.languageSelection')}
          </Text>
          <ScrollView bounces={false}>
            <Languages language={language} onChange={setLanguage} />
          </ScrollView>
        </View>
        <Button title={t('chooseLanguage.confirm')} disabled={isConfirmed} isLoading={isConfirmed} onPress={confirm} />
      </View>
    </Backdrop>
  );
}

/**
 * `flexShrink` lets the panel give way on a low screen, so that the list scrolls and the button
 * keeps its place.
 */
const styles = StyleSheet.create({
  content: {
    flex: 1,
    justifyContent: 'space-between',
    gap: height(24),
    paddingTop: height(110),
    paddingHorizontal: width(30),
    paddingBottom: height(40),
  },
  panel: { flexShrink: 1, overflow: 'hidden', borderRadius: width(12), backgroundColor: Colors.WHITE },
  title: {
    padding: width(18),
    borderBottomWidth: 1,
    borderBottomColor: Colors.BORDER_BOTTOM_COLOR,
    textAlign: 'center',
    fontFamily: fontFamily.Roboto900,
    fontSize: sp(18),
    color: Colors.TEXT_COLOR,
  },
});
