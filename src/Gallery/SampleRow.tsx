import { StyleSheet, Text } from 'react-native';

import { ListItem } from '@/components/lists/ListItem';
import { Colors } from '@/components/theme/Colors';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { Font } from '@/components/theme/theme';
import { useIsDarkMode } from '@/store/hooks';

type SampleRecord = { id: number; name: string; taps: number };

export const sampleRecords = (count: number): SampleRecord[] =>
  Array.from({ length: count }, (_, index) => ({ id: index + 1, name: `Row ${index + 1}`, taps: 0 }));

export const withTap = (records: SampleRecord[], id: number) =>
  records.map((record) => (record.id === id ? { ...record, taps: record.taps + 1 } : record));

/** A row of the gallery's lists, which counts the taps on it. */
export function SampleRow({ record, onTap }: { record: SampleRecord; onTap: (id: number) => void }) {
  const isDarkMode = useIsDarkMode();

  return (
    <ListItem
      onPress={() => onTap(record.id)}
      style={[styles.row, isDarkMode && darkModeStyles.secondaryColor]}
      bodyElement={
        <Text numberOfLines={1} style={[Font.font, isDarkMode && darkModeStyles.textWhiteColor]}>
          {record.name}
        </Text>
      }
      rightElement={
        <Text style={[Font.fieldFont, isDarkMode && darkModeStyles.secondaryTextColor]}>{`Taps: ${record.taps}`}</Text>
      }
    />
  );
}

const styles = StyleSheet.create({
  row: { height: 60, marginVertical: 2, paddingHorizontal: 16, borderRadius: 8, backgroundColor: Colors.WHITE },
});
