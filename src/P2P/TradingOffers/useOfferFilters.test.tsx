import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { createStore } from '@/createStore';
import { changeLanguage } from '@/store/settings/actions/preferences';

import { SALE_OFFER } from '../rules/offerSides';
import { readStoredFilters, storeFilters } from './storedFilters';
import { useOfferFilters } from './useOfferFilters';

test('another language takes the ways to pay out of the filter, also of the stored one, and leaves the rest', async () => {
  const list = { coin: 'LTC', type: SALE_OFFER };
  const paymentType = [{ label: 'Debit card', value: 21 }];
  storeFilters(list, { currency: 'USD', paymentType, lang: 'en' });
  const store = createStore();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(() => useOfferFilters('LTC', SALE_OFFER, true), { wrapper });
  await waitFor(() => expect(result.current.filters).toMatchObject({ paymentType }));

  act(() => void store.dispatch(changeLanguage('ru')));

  expect(result.current.filters).toMatchObject({ currency: 'USD', paymentType: [] });
  expect(await readStoredFilters(list, true, 'ru')).toMatchObject({ currency: 'USD', paymentType: [] });
});
