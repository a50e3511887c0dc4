import { StyleSheet, Text } from 'react-native';

import { height } from '@/core/config';

import { AppIcon } from '../icons/AppIcon';
import { pickerFieldStyles } from '../inputs/pickerFieldStyles';
import { darkModeStyles } from '../theme/darkModeStyles';
import { Font } from '../theme/theme';
import { useDarkLook } from '../theme/useDarkLook';
import { ListItem } from './ListItem';

type Props<Country> = {
  country: Country;
  isSelected?: boolean;
  onPress?: (country: Country) => void;
  darkMode?: boolean;
};

export function ListItemCountryPicker<Country extends { label: string }>({
  country,
  isSelected = false,
  onPress,
  darkMode,
}: Props<Country>) {
  const isDark = useDarkLook(darkMode);

  return (
    <ListItem
      role="radio"
      aria-checked={isSelected}
      onPress={onPress && (() => onPress(country))}
      style={styles.row}
      bodyElement={
        <Text numberOfLines={1} style={[Font.font, isDark && darkModeStyles.textWhiteColor]}>
          {country.label}
        </Text>
      }
      rightElement={
        isSelected && <AppIcon name="check" style={[pickerFieldStyles.check, isDark && darkModeStyles.blueColor]} />
      }
    />
  );
}

const styles = StyleSheet.create({
  row: { height: Math.max(40, height(40)), paddingVertical: 0 },
});
