import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { ReloadButton, useReload } from '@/components/Header/ReloadButton';
import { Colors } from '@/components/theme/Colors';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { ToastsRoot } from '@/components/windows/ToastsRoot';
import { useInsets } from '@/components/windows/useInsets';
import { setLocale, useTranslate } from '@/core/localeService';
import { pop } from '@/core/navigationService';
import { selectableLanguages } from '@/i18n/selectableLanguages';
import { useAppDispatch, useAppSelector, useIsDarkMode } from '@/store/hooks';
import { changeThemeApp } from '@/store/persisted/persistedActions';
import { selectLang } from '@/store/selectors';

import { Chips } from './Chips';
import { sections } from './sections';

const languages = Object.values(selectableLanguages).map(({ langTag }) => langTag);
const titles = sections.map(({ title }) => title);

/** Every shared component in each of its states, for developers and for the browser tests. */
export function GalleryScreen() {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const isDarkMode = useIsDarkMode();
  const [language, setLanguage] = useState<string>(useAppSelector(selectLang));
  const isFocused = useIsFocused();
  const reload = useReload(isFocused);
  const insets = useInsets();
  const [chosenTitle, chooseTitle] = useState<string>();
  const { title, Content, scrollsItself } = sections.find((section) => section.title === chosenTitle) ?? sections[0];

  // Only the texts change: the user's choice, which the service knows too, stays.
  const chooseLanguage = (code: string) => {
    setLanguage(code);
    void setLocale(code);
  };

  return (
    <View style={[styles.screen, isDarkMode && darkModeStyles.backgroundFillColor, { paddingBottom: insets.bottom }]}>
      <ToastsRoot isFocused={isFocused}>
        <View
          style={[styles.header, isDarkMode && darkModeStyles.backgroundHeaderColor, { paddingTop: insets.top + 4 }]}
        >
          <View style={styles.switches}>
            <IconButton iconName="left_short" label={t('added.back')} size={22} onPress={pop} />
            {reload && <ReloadButton {...reload} color={Colors.ICON_COLOR} />}
            <Chips label="Language" choices={languages} chosen={language} onChoose={chooseLanguage} />
            <IconButton
              iconName={isDarkMode ? 'light' : 'dark'}
              role="switch"
              label="Dark theme"
              aria-checked={isDarkMode}
              size={22}
              onPress={() => dispatch(changeThemeApp(!isDarkMode))}
            />
          </View>
          <Chips label="Sections" choices={titles} chosen={title} onChoose={chooseTitle} />
        </View>
      </ToastsRoot>
      {scrollsItself ? (
        <Content />
      ) : (
        <ScrollView key={title} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.samples}>
          <Content />
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.BACKGROUND },
  header: { paddingHorizontal: 9, paddingBottom: 4, backgroundColor: Colors.WHITE },
  switches: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 7 },
  samples: { gap: 12, padding: 12 },
});
