import { View } from 'react-native';

import { TapArea } from '@/components/buttons/TapArea';
import { CoinSearchField } from '@/components/coins/CoinSearchField';
import { CheckBox } from '@/components/inputs/CheckBox';
import { Caption } from '@/components/typography/texts';
import { useTranslate } from '@/core/localeService';

import { exchangeStyles as styles } from './exchangeStyles';

export type MarketFilter = {
  searchableValue: string;
  setSearchableValue: (search: string) => void;
  /** Favourites only. */
  isFilterStar: boolean;
  setIsFilterStar: (isOn: boolean) => void;
};

type Props = MarketFilter & { isAuthorized: boolean; hasPairs: boolean };

export function SubHeader(props: Props) {
  const { searchableValue, setSearchableValue, isFilterStar, setIsFilterStar, isAuthorized, hasPairs } = props;
  const t = useTranslate();
  const label = t('exchange.onlySelectFew');
  const toggle = () => setIsFilterStar(!isFilterStar);

  return (
    <View style={styles.subHeader}>
      {isAuthorized && (
        // The box is the control that screen readers and the keyboard reach; a finger may hit its text too.
        <TapArea onPress={toggle} style={styles.toggle}>
          <Caption aria-hidden style={styles.toggleText}>
            {label}
          </Caption>
          <CheckBox label={label} checked={isFilterStar} onPress={toggle} />
        </TapArea>
      )}
      <View style={styles.search}>
        <CoinSearchField
          placeholder={t('wallet.search')}
          value={searchableValue}
          onChange={setSearchableValue}
          disabled={!hasPairs}
        />
      </View>
    </View>
  );
}
