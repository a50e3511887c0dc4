import { ScrollView, StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { InputField } from '@/components/inputs/InputField';
import { Spinner } from '@/components/Spinner';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { TextInput as preset } from '@/components/theme/theme';
import { useDarkLook } from '@/components/theme/useDarkLook';
import { BodyText, Caption } from '@/components/typography/texts';
import { height, width } from '@/core/config';
import { useTranslate } from '@/core/localeService';
import { logEvent } from '@/core/reports/analytics';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { FieldFailure } from '../../components/FieldFailure';
import type { OfferLocation } from '../../state/offerRecords';
import { getLocations } from '../../state/tradingOffers/tradingOffersActions';
import { selectIsLoadingLocations, selectLocations } from '../../state/tradingOffers/tradingOffersSelectors';
import type { Draft } from '../form/draft';
import type { Change } from '../form/draftReducer';

type Props = Pick<Draft, 'cryptoCurrency' | 'country' | 'search'> & { change: Change };

const ROW_HEIGHT = 44;
/** A list inside the scrolling form can't be virtualised. Further letters find the rest. */
const MOST_ROWS = 50;

/** Finds a city for payment in cash. */
export function CitySearch({ cryptoCurrency, country, search, change }: Props) {
  const t = useTranslate();

  return (
    <View style={styles.search}>
      <InputField
        isSearch
        autoCorrect={false}
        placeholder={t('createOffer.locationPlaceholder')}
        value={search}
        onChange={(text) => change({ kind: 'searchTyped', text })}
        onFocus={() => logEvent(`choose_a_cash_payment_method_for_${cryptoCurrency}`)}
      />
      {search !== '' && (
        <Suggestions country={country} search={search} onPick={(city) => change({ kind: 'cityPicked', city })} />
      )}
    </View>
  );
}

type SuggestionsProps = { country: string; search: string; onPick: (city: OfferLocation) => void };

function Suggestions({ country, search, onPick }: SuggestionsProps) {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const isDark = useDarkLook();
  const isLoading = useAppSelector(selectIsLoadingLocations);
  const cities = useAppSelector((state) => selectLocations(state, country, search));

  const renderNoCities = () => {
    if (isLoading) return <Spinner size="small" />;
    if (cities) return <Caption>{t('createOffer.notFoundLocation')}</Caption>;
    const reload = () => dispatch(getLocations(country, search));
    return <FieldFailure error={t('apiService.serverError')} onRetry={reload} />;
  };

  return (
    <View style={[styles.box, isDark && darkModeStyles.inputStyles]}>
      {isLoading || !cities?.length ? (
        <View style={styles.row}>{renderNoCities()}</View>
      ) : (
        <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="handled">
          {cities.slice(0, MOST_ROWS).map((city, index) => (
            <Touchable key={`list-item-${index}`} adjoins onPress={() => onPick(city)} style={styles.row}>
              <BodyText>{city.region ? `${city.title} (${city.region})` : city.title}</BodyText>
            </Touchable>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  search: { gap: height(5) },
  // Half a row shows that there are more.
  box: { ...preset.container, height: 'auto', maxHeight: 4.5 * ROW_HEIGHT },
  row: { justifyContent: 'center', minHeight: ROW_HEIGHT, paddingHorizontal: width(15), paddingVertical: height(6) },
});
