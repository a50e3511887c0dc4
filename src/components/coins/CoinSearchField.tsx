import { StyleSheet } from 'react-native';

import { width } from '@/core/config';

import { cleanSearch } from '../inputs/pickerEntries';
import { TextInputRightItem } from '../inputs/TextInputRightItem';

type Props = { placeholder: string; value: string; onChange: (search: string) => void; disabled: boolean };

/** Stands above a list of coins. Digits and signs never stay in it. */
export const CoinSearchField = ({ onChange, ...field }: Props) => (
  <TextInputRightItem
    {...field}
    nameIcon="search"
    onChangeText={(text) => onChange(cleanSearch(text.trim()))}
    autoCapitalize="none"
    autoCorrect={false}
    returnKeyType="search"
    style={styles.field}
  />
);

const styles = StyleSheet.create({
  field: { marginTop: width(12), marginHorizontal: width(16) },
});
