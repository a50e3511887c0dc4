import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { AppIcon } from '@/components/icons/AppIcon';
import { CheckboxField } from '@/components/inputs/CheckboxField';
import { InputField } from '@/components/inputs/InputField';
import { PickerField } from '@/components/inputs/PickerField';
import { Colors } from '@/components/theme/Colors';
import { BodyText } from '@/components/typography/texts';
import { coins } from '@/core/coins';
import { sp, width } from '@/core/config';
import { useTranslate } from '@/core/localeService';
import { getCountry, getCurrency } from '@/store/app/appActions';
import { useAppSelector } from '@/store/hooks';

import { FilterSheet } from '../components/FilterSheet';
import { PaymentFilterField } from '../components/PaymentFilterField';
import { usePickerList } from '../components/usePickerList';
import { PURCHASE_OFFER } from '../rules/offerSides';
import type { OfferType, TradingOffersFilters } from '../state/offerRecords';
import { getFavorites } from '../state/tradingOffers/tradingOffersActions';
import { selectFavoriteTraders } from '../state/tradingOffers/tradingOffersSelectors';
import { clearedFilters } from './filterRules';

type Market = { coin: string; type: OfferType; isAuthorized: boolean };
type Editing = { draft: TradingOffersFilters; change: (changes: Partial<TradingOffersFilters>) => void };

type Props = Market & {
  isOpen: boolean;
  closeModal: () => void;
  filters: TradingOffersFilters;
  onApply: (filters: TradingOffersFilters) => void;
  onReset: (filters: TradingOffersFilters) => void;
};

export function TradingOffersFilter({ coin, type, isAuthorized, ...sheet }: Props) {
  const t = useTranslate();
  return (
    <FilterSheet
      {...sheet}
      title={t('tradingOffers.tradingOffers')}
      cleared={clearedFilters(coin)}
      besideReset={(draft, change) => isAuthorized && <FavoritesSwitch draft={draft} change={change} />}
    >
      {(draft, change) => <Fields coin={coin} type={type} isAuthorized={isAuthorized} draft={draft} change={change} />}
    </FilterSheet>
  );
}

function Fields({ coin, type, isAuthorized, draft, change }: Market & Editing) {
  const t = useTranslate();
  const side = type === PURCHASE_OFFER ? 'buy' : 'sale';
  const countries = useAppSelector((state) => state.app.countries[side]) ?? [];
  const currencies = useAppSelector((state) => state.app.currencies[side]) ?? [];
  const favorites = useAppSelector(selectFavoriteTraders);

  const withAll = <Row,>(rows: Row[]) =>
    rows.length > 0 ? [{ label: t('tradingOffers.all'), value: '' as const }, ...rows] : [];
  const countryPicker = usePickerList(
    getCountry,
    withAll(countries.map(({ cou_id, country_name }) => ({ label: country_name, value: Number(cou_id) }))),
  );
  const currencyPicker = usePickerList(
    getCurrency,
    withAll(currencies.map(({ identify, name }) => ({ label: name, value: identify }))),
  );
  const traderPicker = usePickerList(
    isAuthorized ? getFavorites : undefined,
    favorites.map(({ name }) => ({ label: name, value: name })),
  );
  const byRate = { label: t('tradingOffers.byCourse'), value: 0 as const };
  const byReputation = { label: t('tradingOffers.byReputation'), value: 2 as const };

  return (
    <>
      <PickerField
        editable
        title={t('tradingOffers.country')}
        placeholder={t('tradingOffers.selectCountry')}
        {...countryPicker}
        selectedValue={draft.country}
        onChange={(country) => change({ country })}
      />
      <PickerField
        editable
        title={t('tradingOffers.currency')}
        placeholder={t('tradingOffers.chooseCurrency')}
        {...currencyPicker}
        selectedValue={draft.currency}
        onChange={(currency) => change({ currency })}
      />
      <PaymentFilterField filters={draft} onChange={change} />
      {draft.isFavorite ? (
        <PickerField
          editable
          title={t('tradingOffers.counterparty')}
          placeholder={t('tradingOffers.chooseUser')}
          {...traderPicker}
          selectedValue={draft.search}
          onChange={(search) => change({ search })}
        />
      ) : (
        <InputField
          isSearch
          title={t('tradingOffers.counterparty')}
          value={draft.search}
          onChange={(search) => change({ search })}
        />
      )}
      <PickerField
        editable
        title={t('tradingOffers.sorting')}
        placeholder={t('createOffer.course')}
        list={coin === 'ZOR' ? [byRate, byReputation] : [byRate]}
        selectedValue={draft.sortType}
        onChange={(sortType) => change({ sortType })}
      />
      {type === PURCHASE_OFFER && coins[coin]?.listsWithSuspicion && (
        <CheckboxField
          text={t('tradingOffers.hideOffersWithSuspiciousActivity')}
          value={draft.isSuspicious}
          onChange={() => change({ isSuspicious: !draft.isSuspicious })}
        />
      )}
      <InputField
        isAmount
        title={t('tradingOffers.number')}
        keyboardType="numeric"
        inputAccessoryViewID="count"
        value={draft.count}
        onChange={(count) => change({ count })}
      />
    </>
  );
}

function FavoritesSwitch({ draft: { isFavorite }, change }: Editing) {
  const t = useTranslate();
  return (
    <Touchable
      role="switch"
      aria-checked={isFavorite}
      onPress={() => change({ isFavorite: !isFavorite, search: '' })}
      style={styles.favorites}
    >
      <AppIcon name={isFavorite ? 'star_fill' : 'star'} size={sp(18)} style={isFavorite && styles.litStar} />
      <BodyText>{t('tradingOffers.favorites')}</BodyText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  favorites: { flexDirection: 'row', alignItems: 'center', gap: width(8) },
  litStar: { color: Colors.YELLOW },
});
