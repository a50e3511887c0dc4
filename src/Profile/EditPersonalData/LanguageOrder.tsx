import { View } from 'react-native';

import { AppIcon } from '@/components/icons/AppIcon';
import { ReorderList } from '@/components/lists/ReorderList';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { BodyText } from '@/components/typography/texts';
import { useIsDarkMode } from '@/store/hooks';

import { editPersonalDataStyles as styles } from './editPersonalDataStyles';
import type { Option } from './profileDraft';

type Props = { label: string; languages: Option[]; onReorder: (languages: Option[]) => void };

/** The chosen languages in the order in which they are saved; nothing while there is none to set. */
export function LanguageOrder({ label, languages, onReorder }: Props) {
  const isDark = useIsDarkMode();
  if (languages.length < 2) return null;

  const renderLanguage = (language: Option, isDragged: boolean) => (
    <View
      style={[
        styles.orderRow,
        isDragged && styles.draggedRow,
        isDark && darkModeStyles.inputStyles,
        isDark && isDragged && darkModeStyles.inputBorderActiveColor,
      ]}
    >
      <AppIcon name="Slide" style={[styles.grip, isDark && darkModeStyles.iconMainColor]} />
      <BodyText numberOfLines={1} style={styles.orderLabel}>
        {language.label}
      </BodyText>
    </View>
  );

  return (
    <ReorderList
      label={label}
      data={languages}
      keyExtractor={({ value }) => value}
      renderItem={renderLanguage}
      onReorder={onReorder}
    />
  );
}
