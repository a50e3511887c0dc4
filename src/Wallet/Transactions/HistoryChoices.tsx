import { View } from 'react-native';

import { PickerField } from '@/components/inputs/PickerField';
import { TopTab } from '@/components/tabs/TopTab';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { BodyText, Caption } from '@/components/typography/texts';
import { useTranslate } from '@/core/localeService';
import { useIsDarkMode } from '@/store/hooks';

import { chooseStatistic, filterEntries } from './transactionFilters';
import { transactionsStyles as styles } from './transactionsStyles';
import type { History } from './useHistory';

/** What stands above the rows: the choice of a list, and that list's total. */
export function HistoryChoices({ currency, history }: { currency: string; history: History }) {
  const t = useTranslate();
  const isDark = useIsDarkMode();
  const { slot, filter, structure, structureAddresses } = history;
  const isBusy = slot.isLoading || slot.isLoadingMore;
  const statistic = chooseStatistic(currency, filter, slot.data);

  return (
    <View style={styles.choices}>
      {structureAddresses.length > 0 && (
        <View role="tablist" style={[styles.listTabs, isDark && darkModeStyles.secondaryColor]}>
          <TopTab
            title={t('transactions.tradeBalance')}
            isActive={!structure}
            disabled={isBusy}
            onPress={() => history.chooseListTab('trade')}
          />
          <TopTab
            title={t('transactions.balanceInStructures')}
            isActive={!!structure}
            disabled={isBusy}
            onPress={() => history.chooseListTab('structures')}
          />
        </View>
      )}
      {structure ? (
        <PickerField
          editable
          placeholder={t('transactions.chooseStructureAddress')}
          list={structureAddresses.map(({ address }) => ({ value: address, label: address }))}
          selectedValue={structure.address}
          onChange={history.chooseAddress}
          leftPrefixText={structure.structureName}
          leftPrefixTextStyle={styles.bold}
          ellipsizeMode="middle"
        />
      ) : (
        <PickerField
          editable
          modalHeaderText={t('walletDetailMenu.transactions')}
          list={filterEntries(t, currency, slot.data)}
          selectedValue={filter}
          onChange={history.chooseFilter}
        />
      )}
      {statistic && (
        <View testID="history-total" style={styles.statistic}>
          <Caption style={styles.statisticTitle}>{t(statistic.title)}</Caption>
          <BodyText style={styles.bold}>{statistic.total}</BodyText>
        </View>
      )}
    </View>
  );
}
