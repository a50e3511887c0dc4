import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { Font } from '@/components/theme/theme';
import { useIsDarkMode } from '@/store/hooks';

type Props = { title: string; inRow?: boolean; children: ReactNode };

/** A titled card that shows a component in some of its states. */
export function Sample({ title, inRow, children }: Props) {
  const isDarkMode = useIsDarkMode();

  return (
    <View style={[styles.card, isDarkMode && darkModeStyles.secondaryColor]}>
      <Text role="heading" style={[styles.title, isDarkMode && darkModeStyles.secondaryTextColor]}>
        {title}
      </Text>
      <View style={[styles.content, inRow && styles.row]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderRadius: 12, backgroundColor: Colors.WHITE },
  title: Font.fieldFont,
  content: { gap: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 24 },
});
