import { useEffect, useState } from 'react';

import { useCurrent } from '@/components/hooks/useCurrent';
import { isDenied } from '@/core/api/answer';
import { quietly } from '@/store/ask';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectUserId } from '@/store/selectors';
import type { AppThunk } from '@/store/types';

import { forgetAddressInfo, getAddressInfo, getCoinNetwork } from '../state/addresses/addressesActions';
import { selectAddressInfo, selectCoinNetwork, selectWalletDetails } from '../state/selectors';
import { getWallet } from '../state/wallet/walletActions';
import { depositMemo } from './depositRules';

const load =
  (currency: string, address: string): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    // The coin's minimum and confirmations are missing when its own screen could not load them.
    if (!selectWalletDetails(getState())) void dispatch(getWallet(currency, false));
    const network = dispatch(getCoinNetwork(currency));
    // The service no longer has it. What is held must not come back with the next read that fails.
    if (isDenied(await dispatch(getAddressInfo(address, currency)))) dispatch(forgetAddressInfo());
    await network;
  };

/**
 * Loads one deposit address. Coins sent to another address, or without a MEMO that is needed, are lost:
 * so there is no `addressItem` unless this very address was loaded, still exists, and its MEMO is known.
 */
export function useDepositAddress(currency: string, address: string) {
  const dispatch = useAppDispatch();
  const loaded = useAppSelector((state) => selectAddressInfo(state, currency, address));
  const memo = useAppSelector((state) => depositMemo(selectCoinNetwork(state, currency), selectUserId(state)));
  const [isLoading, setLoading] = useState(true);

  useEffect(() => {
    if (isLoading) void dispatch(load(currency, address)).then(() => setLoading(false));
  }, [dispatch, currency, address, isLoading]);
  useCurrent((isAgain) => isAgain && dispatch(quietly(load(currency, address))));

  return {
    addressItem: memo === undefined ? undefined : loaded,
    memo,
    isLoading,
    retry: () => setLoading(true),
  };
}
