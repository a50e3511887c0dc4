import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps, Text, View } from 'react-native';

import { useTranslate } from '@/core/localeService';

import { IconButton } from '../buttons/IconButton';
import { darkModeStyles } from '../theme/darkModeStyles';
import { useDarkLook } from '../theme/useDarkLook';
import { chipStyles as styles } from './chipStyles';

type Props = { label: string; onRemove: () => void; isDarkMode?: boolean };

/** One of several choices inside a field, with a button that removes it. */
export function Chip({ label, onRemove, isDarkMode }: Props) {
  const t = useTranslate();
  const isDark = useDarkLook(isDarkMode);

  return (
    <View style={[styles.chip, isDark && darkModeStyles.mainBackgroundColor]}>
      <Text numberOfLines={1} style={[styles.chipLabel, isDark && darkModeStyles.textWhiteColor]}>
        {label}
      </Text>
      <IconButton
        iconName="x-small"
        series="chips"
        label={`${t('added.delete')} ${label}`}
        size={14}
        darkMode={isDark}
        onPress={() => onRemove()}
      />
    </View>
  );
}

/** Holds the chips, and scrolls sideways. */
export const ChipLine = (props: ScrollViewProps & { ref?: Ref<ScrollView> }) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    style={styles.chips}
    contentContainerStyle={styles.chipsContent}
    {...props}
  />
);
