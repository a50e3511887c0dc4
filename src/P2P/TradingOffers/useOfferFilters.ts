import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useAppSelector } from '@/store/hooks';
import { selectLang } from '@/store/selectors';

import type { OfferType, TradingOffersFilters } from '../state/offerRecords';
import { readStoredFilters, storeFilters } from './storedFilters';

/** The filter of one list, undefined until the stored one has been read, and the way to change and store it. */
export function useOfferFilters(coin: string, type: OfferType, isAuthorized: boolean) {
  const lang = useAppSelector(selectLang);
  const [filters, setFilters] = useState<TradingOffersFilters>();
  const langOfLabels = useRef(lang);

  useEffect(() => {
    void readStoredFilters({ coin, type }, isAuthorized, langOfLabels.current).then(setFilters);
  }, [coin, type, isAuthorized]);

  const changeFilters = (changes: Partial<TradingOffersFilters>) => {
    storeFilters({ coin, type }, changes.paymentMethod ? { ...changes, lang } : changes);
    setFilters((held) => held && { ...held, ...changes });
  };

  // Ways to pay are known by their names, which another language writes differently.
  const forgetPayments = useEffectEvent(() => changeFilters({ paymentMethod: [], paymentType: [] }));
  useEffect(() => {
    if (lang !== langOfLabels.current) forgetPayments();
    langOfLabels.current = lang;
  }, [lang]);

  return { filters, changeFilters };
}
