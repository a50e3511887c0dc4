/*
 * Shows a searchable list of fiat currencies with the current one marked. The search text is the
 * only state here; the filtered list is worked out anew on each render, and a press hands the code
 * to `onChoose`. The loading, failure and retry props pass untouched to `List`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { HeaderContainer } from '@/components/Header/HeaderContainer';
import { InputField } from '@/components/inputs/InputField';
import { cleanSearch } from '@/components/inputs/pickerEntries';
import { AboveKeyboard } from '@/components/keyboard/AboveKeyboard';
import { List } from '@/components/lists/List';
import { width } from '@/core/config';
import { useTranslate } from '@/core/localeService';
import type { FiatCurrency } from '@/store/app/records';

import { menuStyles } from '../components/Menu';
import { MenuRow } from '../components/MenuRow';

type Props = {
  currencies: FiatCurrency[];
  currency: string;
  isLoading: boolean;
  hasFailed: boolean;
  onRetry: () => void;
  /**
   * May be asynchronous: the row discards what it returns.
   */
  onChoose: (code: string) => unknown;
};

/**
 * Serves both as the row's title and as the text searched. An entry with the code USD and the name
 * Dollar gives "USD (Dollar)", so the search "dol" finds it once both sides are in upper case.
 */
const titleOf = ({ identify, name }: FiatCurrency) => `${identify} (${name})`;

export function ChooseCurrency({ currencies, currency, onChoose, ...loadState }: Props) {
  const t = useTranslate();
  // Only blanks at the start are cut from the stored text here. The filter trims a copy, so a
  // blank typed at the end does not spoil the match, and an empty search keeps every entry.
  const [search, setSearch] = useState('');
  // A search holds no brackets, so it matches either the code or the name.
  const found = currencies.filter((entry) => titleOf(entry).toUpperCase().includes(search.trim().toUpperCase()));

  return (
    <View style={menuStyles.screen}>
      <HeaderContainer isBack title={t('chooseCurrency.currencySelection')} />
      <InputField
        isSearch
        placeholder={t('added.search')}
        autoCorrect={false}
        returnKeyType="search"
        value={search}
        onChange={(text) => setSearch(cleanSearch(text).trimStart())}
        fieldStyles={styles.search}
      />
      <AboveKeyboard>
        <List
          {...loadState}
          role="radiogroup"
          data={found}
          keyExtractor={({ identify }) => identify}
          renderListItem={({ item }) => (
            <MenuRow
              title={titleOf(item)}
              isChosen={item.identify.toUpperCase() === currency.toUpperCase()}
              onPress={() => void onChoose(item.identify)}
            />
          )}
          contentContainerStyle={[menuStyles.column, styles.rows]}
        />
      </AboveKeyboard>
    </View>
  );
}

const styles = StyleSheet.create({
  search: { marginTop: width(16), marginHorizontal: width(16), marginBottom: width(8) },
  rows: { paddingTop: 0 },
});
