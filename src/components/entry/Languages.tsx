import { Image, StyleSheet, Text, View } from 'react-native';

import { darkMode, fontFamily, sp, width } from '@/core/config';
import { type LanguageCode, selectableLanguages } from '@/i18n/selectableLanguages';
import { useIsDarkMode } from '@/store/hooks';

import { Touchable } from '../buttons/Touchable';
import { AppIcon } from '../icons/AppIcon';
import { Colors } from '../theme/Colors';
import { darkModeStyles } from '../theme/darkModeStyles';

type Props = { language: string; onChange: (language: LanguageCode) => void };

/** The interface languages, each under its own name, with a mark on the chosen one. */
export function Languages({ language, onChange }: Props) {
  const isDark = useIsDarkMode();

  return (
    <View role="radiogroup">
      {Object.values(selectableLanguages).map(({ langTag, name, img }) => {
        const isChosen = langTag === language.toLowerCase();
        return (
          <Touchable
            key={langTag}
            adjoins
            role="radio"
            aria-checked={isChosen}
            onPress={() => onChange(langTag)}
            style={styles.row}
          >
            <Image aria-hidden source={img} style={styles.flag} />
            <Text style={[styles.name, isDark && darkModeStyles.textWhiteColor]}>{name}</Text>
            <View style={[styles.place, isChosen && styles.chosen, isChosen && isDark && darkModeStyles.checkboxColor]}>
              {isChosen && <AppIcon name="check" style={[styles.mark, isDark && styles.markOnDark]} />}
            </View>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: width(14), minHeight: 56, paddingHorizontal: width(20) },
  flag: { width: width(22), height: width(16) },
  name: { flex: 1, fontFamily: fontFamily.Roboto, fontSize: sp(16), color: Colors.TEXT_COLOR },
  place: {
    alignItems: 'center',
    justifyContent: 'center',
    width: width(24),
    height: width(24),
    borderRadius: width(12),
    borderWidth: 1,
    borderColor: Colors.ICON_COLOR,
  },
  chosen: { borderColor: Colors.BLUE, backgroundColor: Colors.BLUE },
  mark: { fontSize: sp(14), color: Colors.WHITE },
  markOnDark: { color: darkMode.MAIN_COLOR },
});
