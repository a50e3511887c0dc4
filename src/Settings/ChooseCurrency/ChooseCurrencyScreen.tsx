/*
 * Connects the currency list to the store and the device. The list comes from the settings in the
 * store and is requested on opening if it is empty, while a choice goes to device storage and then
 * to the store.
 */
import { useNavigation, useRoute } from '@react-navigation/native';

import { closeOwnRoute } from '@/components/stack/closeOwnRoute';
import { deviceStorage } from '@/core/deviceStorage';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectCurrency } from '@/store/selectors';
import { changeCurrency } from '@/store/settings/actions/preferences';
import { getCurrencies } from '@/store/settings/actions/referenceLists';

import { useOpeningRead } from '../components/useOpeningRead';
import { ChooseCurrency } from './ChooseCurrency';

export const ChooseCurrencyScreen = () => <ChooseCurrencyContainer />;

function ChooseCurrencyContainer() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const route = useRoute();
  const currency = useAppSelector(selectCurrency);
  const currencies = useAppSelector((state) => state.settings.currencies);
  // An empty list stands for one not loaded. The same flag is passed as `hasFailed`, so that is
  // true during the reading too and has to be taken together with `isLoading`.
  const isMissing = currencies.length === 0;
  // The screens below this one load the list; it is only read here when they have not got it.
  const { isReading, reload } = useOpeningRead(getCurrencies, isMissing);

  // The screen closes before the write, so a failed write leaves the old currency in force with
  // the screen already gone.
  const choose = async (code: string) => {
    closeOwnRoute(navigation, route);
    if (await deviceStorage.trySetItem('currency', code)) dispatch(changeCurrency(code));
  };

  return (
    <ChooseCurrency
      currencies={currencies}
      currency={currency}
      isLoading={isReading}
      hasFailed={isMissing}
      onRetry={reload}
      onChoose={choose}
    />
  );
}
