import { Text, View } from 'react-native';

import { darkMode, lightMode } from '@/core/config';
import { useTranslate } from '@/core/localeService';

import { Touchable } from '../buttons/Touchable';
import { AppIcon } from '../icons/AppIcon';
import { ErrorPanel } from '../lists/ErrorPanel';
import { List } from '../lists/List';
import { darkModeStyles } from '../theme/darkModeStyles';
import { cleanSearch, filterEntries, type PickerEntry, type PickerValue } from './pickerEntries';
import { pickerFieldStyles as styles } from './pickerFieldStyles';
import { TextInputRightItem } from './TextInputRightItem';

type SearchProps = { search: string; onSearch: (search: string) => void; isDark: boolean };

export function PickerSearchBox({ search, onSearch, isDark }: SearchProps) {
  const t = useTranslate();
  return (
    <TextInputRightItem
      aria-label={t('added.search')}
      nameIcon="search"
      autoCorrect={false}
      autoComplete="off"
      value={search}
      onChangeText={(typed) => onSearch(cleanSearch(typed))}
      isDarkMode={isDark}
      style={styles.search}
    />
  );
}

type NoRowsProps = {
  /** Given when the list could not be loaded. */
  onRetry?: () => void;
  isDark: boolean;
};

/** Stands in place of the rows of an empty list. */
export function NoPickerRows({ onRetry, isDark }: NoRowsProps) {
  const t = useTranslate();
  if (onRetry) return <ErrorPanel onRetry={onRetry} darkMode={isDark} />;
  return <Text style={[styles.empty, isDark && darkModeStyles.textWhiteColor]}>{t('deals.listIsEmpty')}</Text>;
}

type RowsProps<Entry extends PickerEntry> = NoRowsProps & {
  list: readonly Entry[];
  search: string;
  value: PickerValue;
  onChoose: (value: Entry['value']) => void;
};

export function PickerRows<Entry extends PickerEntry>(props: RowsProps<Entry>) {
  const { list, search, value, onChoose, isDark } = props;
  if (list.length === 0) return <NoPickerRows onRetry={props.onRetry} isDark={isDark} />;

  return (
    <List
      role="radiogroup"
      data={filterEntries(list, search)}
      keyExtractor={(entry) => `${typeof entry.value}-${entry.value}`}
      renderListItem={({ item }) => (
        <PickerRow entry={item} isChosen={item.value === value} onChoose={onChoose} isDark={isDark} />
      )}
      listEmptyComponent={<View />}
      initialNumToRender={16}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.rows}
    />
  );
}

type RowProps<Entry extends PickerEntry> = Pick<RowsProps<Entry>, 'onChoose' | 'isDark'> & {
  entry: Entry;
  isChosen: boolean;
};

function PickerRow<Entry extends PickerEntry>({ entry, isChosen, onChoose, isDark }: RowProps<Entry>) {
  const darkText = isDark && darkModeStyles.textWhiteColor;

  return (
    <Touchable
      adjoins
      role="radio"
      aria-checked={isChosen}
      onPress={() => onChoose(entry.value)}
      style={styles.row}
      pressedStyle={{ backgroundColor: (isDark ? darkMode : lightMode).ACTIVE_TOUCHABLE_COLOR }}
    >
      <Text numberOfLines={3} style={[styles.text, darkText]}>
        {entry.label}
      </Text>
      {entry.rightLabel ? (
        <Text numberOfLines={1} style={[styles.rightLabel, darkText]}>
          {entry.rightLabel}
        </Text>
      ) : null}
      <AppIcon name="check" style={[styles.check, isDark && darkModeStyles.blueColor, !isChosen && styles.unseen]} />
    </Touchable>
  );
}
