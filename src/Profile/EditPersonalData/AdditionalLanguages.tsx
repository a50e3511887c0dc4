import { useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';

import { TextButton } from '@/components/buttons/TextButton';
import { Chip, ChipLine } from '@/components/inputs/Chip';
import { chipStyles } from '@/components/inputs/chipStyles';
import { pickerFieldStyles } from '@/components/inputs/pickerFieldStyles';
import { PickerFrame } from '@/components/inputs/PickerFrame';
import { TextInput } from '@/components/inputs/TextInput';
import { useFocusFlag } from '@/components/inputs/useFocusFlag';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { useTranslate } from '@/core/localeService';
import { useIsDarkMode } from '@/store/hooks';

import { editPersonalDataStyles as styles } from './editPersonalDataStyles';
import { LanguageOrder } from './LanguageOrder';
import { withAdditionalLanguage, withoutAdditionalLanguage } from './profileDraft';

type Props = { languages: string[]; onChange: (languages: string[]) => void };

/** Languages that the catalogue lacks, typed freely. */
export function AdditionalLanguages({ languages, onChange }: Props) {
  const t = useTranslate();
  const isDark = useIsDarkMode();
  const lineRef = useRef<ScrollView>(null);
  const [typed, setTyped] = useState('');
  const { isFocused, focusHandlers } = useFocusFlag();
  const title = t('pesonalDate.additionalLanguages');

  const add = () => {
    const longer = withAdditionalLanguage(languages, typed);
    if (!longer) return;
    onChange(longer);
    setTyped('');
  };

  return (
    <View style={styles.group}>
      <PickerFrame
        title={title}
        fieldBoxButton={<TextButton title={t('pesonalDate.add')} onPress={add} style={styles.addButton} />}
      >
        <View
          style={[
            pickerFieldStyles.box,
            chipStyles.box,
            isFocused && pickerFieldStyles.openBox,
            isDark && darkModeStyles.inputStyles,
            isDark && isFocused && darkModeStyles.inputBorderActiveColor,
          ]}
        >
          {/* The input stands after the last chip, and must stay in sight. */}
          <ChipLine ref={lineRef} onContentSizeChange={() => lineRef.current?.scrollToEnd({ animated: false })}>
            {languages.map((language) => (
              <Chip
                key={language}
                label={language}
                onRemove={() => onChange(withoutAdditionalLanguage(languages, language))}
              />
            ))}
            <TextInput
              aria-label={title}
              value={typed}
              onChangeText={setTyped}
              onSubmitEditing={add}
              {...focusHandlers}
              style={styles.languageInput}
            />
          </ChipLine>
        </View>
      </PickerFrame>
      <LanguageOrder
        label={title}
        languages={languages.map((language) => ({ label: language, value: language }))}
        onReorder={(order) => onChange(order.map(({ value }) => value))}
      />
    </View>
  );
}
