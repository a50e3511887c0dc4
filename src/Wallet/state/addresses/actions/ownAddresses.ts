import { errorsOf, isOutcomeUnknown } from '@/core/api/answer';
import { apiClient } from '@/core/api/apiClient';
import { COUNT_ADDRESSES_IN_ONE_PAGE } from '@/core/appConfig/appConstants';
import { toFlag } from '@/core/helpers/toFlag';
import { toId } from '@/core/helpers/toId';
import { toRecords } from '@/core/helpers/toList';
import { translate } from '@/core/localeService';
import { Toast } from '@/core/toast';
import { ask } from '@/store/ask';
import { selectLang } from '@/store/selectors';
import { showRejection } from '@/store/showServiceError';
import type { RequestThunk } from '@/store/types';

import { addressesActionTypes as types } from '../addressesActionTypes';
import type { AddressType, CoinAddress, DepositAddress, DepositAddressInfo } from '../addressRecords';

type AddressPage = { address: DepositAddress[]; count: number };

/** Loads a page of the user's deposit addresses; `backgroundLoading` keeps a further page from showing a spinner. */
export const getAddresses = (currency: string, page = 1, backgroundLoading = false): RequestThunk<AddressPage> =>
  ask<AddressPage>((getState) => {
    const loadMore = page > 1;
    const query = {
      lang: selectLang(getState()),
      currency,
      page,
      limit: COUNT_ADDRESSES_IN_ONE_PAGE,
      priorityAddress: currency === 'ZOR' ? getState().persisted.selectedAddress : false,
    };
    return {
      start: loadMore
        ? { type: types.GET_ADDRESSES_MORE, currency, backgroundLoading }
        : { type: types.GET_ADDRESSES, currency },
      send: () => apiClient.get('/v2/mobile/address/list', query, { slot: 'addresses.list' }),
      success: ({ params }) => {
        const data = toRecords<DepositAddress>(params?.address);
        const count = toId(params?.count);
        return data && { type: types.GET_ADDRESSES_SUCCESS, currency, data, count, page, loadMore };
      },
      fail: (answer) => ({ type: types.GET_ADDRESSES_FAIL, currency, errors: errorsOf(answer) }),
    };
  });

export const getAddressInfo = (
  address: string,
  currency: string,
  isStructure = false,
): RequestThunk<DepositAddressInfo> =>
  ask<DepositAddressInfo>((getState) => ({
    start: { type: types.GET_ADDRESS_INFO },
    send: () =>
      apiClient.get(
        isStructure ? '/v2/mobile/address/structure-info' : '/v2/mobile/address/info',
        { lang: selectLang(getState()), address, currency },
        { slot: 'addresses.info', id: `${currency} ${address}` },
      ),
    success: ({ params }) =>
      !!params?.address && {
        type: types.GET_ADDRESS_INFO_SUCCESS,
        addressInfo: { ...params, isSegwit: toFlag(params.isSegwit) },
        currency,
        address,
      },
    fail: (answer) => ({ type: types.GET_ADDRESS_INFO_FAIL, errors: errorsOf(answer) }),
  }));

export const forgetAddressInfo = () => ({ type: types.FORGET_ADDRESS_INFO });

/** Loads the network on which a coin is deposited. Most coins have no name for it. */
export const getCoinNetwork = (ticker: string) =>
  ask<{ network?: string | null } | null>(() => ({
    start: { type: types.GET_COIN_NETWORK },
    send: () =>
      apiClient.get('/public-exchange/coin-network', { ccy: ticker }, { slot: 'addresses.network', id: ticker }),
    success: ({ data }) => ({ type: types.GET_COIN_NETWORK_SUCCESS, payload: data?.network ?? '', currency: ticker }),
    fail: () => ({ type: types.GET_COIN_NETWORK_FAIL }),
  }));

export const generateNewAddress =
  (currency: string, type: AddressType): RequestThunk =>
  async (dispatch, getState) => {
    dispatch({ type: types.GENERATE_NEW_ADDRESS });
    const answer = await apiClient.post(
      '/v2/mobile/address/new-address',
      { currency, segwit: type === 'segwit' ? 1 : 0 },
      { params: { lang: selectLang(getState()) } },
    );
    if (answer.kind === 'success') dispatch({ type: types.GENERATE_NEW_ADDRESS_SUCCESS });
    else dispatch({ type: types.GENERATE_NEW_ADDRESS_FAIL, errors: errorsOf(answer) });
    if (answer.kind === 'failure') Toast.show({ message: translate('wallet.errorGenerateAddress'), type: 'error' });

    const mayHaveNew = answer.kind === 'success' || isOutcomeUnknown(answer);
    // The list has one request for all coins: that of a coin opened meanwhile must not be cancelled.
    if (mayHaveNew && getState().wallet.walletCurrency === currency) void dispatch(getAddresses(currency));
    return answer;
  };

export const addAlternateName =
  ({ address, name, currency }: CoinAddress & { name: string }): RequestThunk =>
  async (dispatch, getState) => {
    dispatch({ type: types.ADD_ALTERNATE_NAME });
    const answer = await apiClient.post(
      '/v2/mobile/address/add-name',
      { address, name, currency },
      { params: { lang: selectLang(getState()) } },
    );
    if (answer.kind === 'success') dispatch({ type: types.ADD_ALTERNATE_NAME_SUCCESS, address, name, currency });
    else dispatch({ type: types.ADD_ALTERNATE_NAME_FAIL, errors: errorsOf(answer) });
    showRejection(answer);
    return answer;
  };

export const signMessage =
  (
    { address, message, currency }: CoinAddress & { message: string },
    onSigned?: () => void,
  ): RequestThunk<{ sing: string }> =>
  async (dispatch, getState) => {
    dispatch({ type: types.SIGN_MESSAGE });
    const answer = await apiClient.post<{ sing: string }>(
      '/v2/mobile/address/sign-address',
      { address, message, currency },
      { params: { lang: selectLang(getState()) }, slot: 'addresses.signature' },
    );
    if (answer.kind === 'success' && answer.params?.sing) {
      dispatch({ type: types.SIGN_MESSAGE_SUCCESS, signature: answer.params.sing });
      onSigned?.();
    } else if (answer.kind !== 'cancelled') {
      dispatch({ type: types.SIGN_MESSAGE_FAIL, errors: errorsOf(answer) });
    }
    showRejection(answer);
    return answer;
  };
