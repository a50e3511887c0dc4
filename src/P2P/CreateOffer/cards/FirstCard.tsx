import { StyleSheet } from 'react-native';

import { Card } from '@/components/cards/Card';
import { useCountdown } from '@/components/hooks/useCountdown';
import { PickerField } from '@/components/inputs/PickerField';
import { Colors } from '@/components/theme/Colors';
import { WarningBox } from '@/components/warnings/WarningBox';
import { coins } from '@/core/coins';
import { formatCountdown } from '@/core/dates';
import { useTranslate } from '@/core/localeService';
import { useAppSelector } from '@/store/hooks';

import { CASH_METHOD } from '../../rules/paymentTypes';
import {
  selectCountryPaymentMethods,
  selectIsEditorBusy,
  selectOfferCoins,
  selectOfferCountries,
  selectOfferCurrencies,
} from '../../state/tradingOffers/tradingOffersSelectors';
import { type Draft, MOST_PAYMENT_WAYS } from '../form/draft';
import type { Change } from '../form/draftReducer';
import { typesOf } from '../form/fills';
import type { CoolDown } from '../form/useCoolDown';
import { ChosenWays } from './ChosenWays';
import { CitySearch } from './CitySearch';

type Choices = Pick<Draft, 'cryptoCurrency' | 'country' | 'paymentMethod' | 'search'> & {
  /** Given while a list could not be loaded. */
  onReload?: () => void;
  change: Change;
};
type Props = Choices & Pick<Draft, 'currency' | 'paymentMethods'> & { isChange: boolean; coolDown?: CoolDown };

/** Coin, fiat, country and the ways to pay. */
export function FirstCard({ isChange, currency, paymentMethods, coolDown, ...choices }: Props) {
  const { cryptoCurrency, country, onReload, change } = choices;
  const t = useTranslate();
  const offered = useAppSelector(selectOfferCoins);
  const fiats = useAppSelector((state) => selectOfferCurrencies(state, cryptoCurrency));
  const countries = useAppSelector(selectOfferCountries);
  const isBusy = useAppSelector(selectIsEditorBusy);

  return (
    <Card isSpaced>
      {!isChange && (
        <PickerField
          editable
          title={t('createOffer.cryptocurrency')}
          placeholder={t('createOffer.chooseCryptocurrency')}
          list={offered.filter((coin) => !coins[coin]?.hasDealsOnly).map((coin) => ({ label: coin, value: coin }))}
          isRefreshData={offered.length === 0 && isBusy}
          onRetry={onReload}
          selectedValue={cryptoCurrency}
          mandatorySelectedValue={cryptoCurrency}
          onChange={(coin) => change({ kind: 'coinPicked', coin })}
        />
      )}
      <PickerField
        editable
        isSearch
        title={t('createOffer.currency')}
        placeholder={t('createOffer.chooseCurrency')}
        list={fiats?.map(({ name, identify }) => ({ label: name, value: identify })) ?? []}
        isRefreshData={!fiats && isBusy}
        onRetry={onReload}
        selectedValue={currency}
        mandatorySelectedValue={fiats ? undefined : currency}
        onChange={(fiat) => change({ kind: 'fiatPicked', fiat })}
        stylePicker={coolDown && styles.refused}
      />
      {coolDown && <CoolDownNotice {...coolDown} />}
      <PickerField
        editable
        isSearch
        title={t('createOffer.country')}
        placeholder={t('createOffer.chooseCountry')}
        list={countries.map(({ country_name, cou_name }) => ({ label: country_name, value: cou_name }))}
        isRefreshData={countries.length === 0 && isBusy}
        onRetry={onReload}
        selectedValue={country}
        onChange={(name) => change({ kind: 'countryPicked', country: name })}
      />
      {country !== '' && paymentMethods.length < MOST_PAYMENT_WAYS && <WayPickers {...choices} />}
      {paymentMethods.length > 0 && (
        <ChosenWays ways={paymentMethods} onRemove={(position) => change({ kind: 'wayRemoved', position })} />
      )}
    </Card>
  );
}

function CoolDownNotice({ endsAt, onEnd }: CoolDown) {
  const t = useTranslate();
  const { secondsLeft } = useCountdown(endsAt, onEnd);
  const timer = endsAt === undefined ? '' : formatCountdown(secondsLeft);

  return (
    <WarningBox
      warningColor={Colors.ERROR}
      warningText={t('createOffer.youCanceledSimilarOfferLessThanAnHourAgo', { timer })}
    />
  );
}

/** A method, and then one of its types or, for cash, a city. */
function WayPickers({ cryptoCurrency, country, paymentMethod, search, onReload, change }: Choices) {
  const t = useTranslate();
  const methods = useAppSelector((state) => selectCountryPaymentMethods(state, country));
  const isBusy = useAppSelector(selectIsEditorBusy);
  const types = paymentMethod === '' ? [] : typesOf(methods, paymentMethod);

  const pickType = (typeId: number) => {
    const type = types.find(({ payt_id }) => payt_id === typeId);
    if (type) change({ kind: 'typePicked', type });
  };

  return (
    <>
      <PickerField
        editable
        isSearch
        title={t('createOffer.paymentMethod')}
        placeholder={t('createOffer.choosePaymentMethod')}
        list={methods?.map(({ id, name }) => ({ label: name, value: Number(id) })) ?? []}
        isRefreshData={!methods && isBusy}
        onRetry={onReload}
        selectedValue={paymentMethod}
        onChange={(methodId) => change({ kind: 'methodPicked', methodId })}
      />
      {paymentMethod === CASH_METHOD ? (
        <CitySearch cryptoCurrency={cryptoCurrency} country={country} search={search} change={change} />
      ) : (
        <PickerField
          editable
          isSearch
          title={t('createOffer.paymentType')}
          placeholder={t('createOffer.choosePaymentType')}
          list={types.map(({ payt_id, payt_type_name }) => ({ label: payt_type_name, value: payt_id }))}
          selectedValue=""
          onChange={pickType}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  refused: { borderColor: Colors.ERROR },
});
