import { errorsOf, isOutcomeUnknown, isRejected } from '@/core/api/answer';
import { apiClient } from '@/core/api/apiClient';
import { toFlag } from '@/core/helpers/toFlag';
import { toRecords } from '@/core/helpers/toList';
import { toText } from '@/core/helpers/toText';
import { translate } from '@/core/localeService';
import { Toast } from '@/core/toast';
import { ask } from '@/store/ask';
import { selectLang } from '@/store/selectors';
import { showRejection } from '@/store/showServiceError';
import type { RequestThunk } from '@/store/types';

import type { KelmAddressEntry } from '../records';
import { integrationKelmClubActionTypes as types } from './integrationKelmClubActionTypes';
import { selectClub } from './integrationKelmClubSelectors';

const toEntry = (entry: KelmAddressEntry): KelmAddressEntry => ({
  ...entry,
  address: toText(entry.address),
  wallet_zor: toText(entry.wallet_zor),
  bonus_level: Number(entry.bonus_level) || 0,
  is_trusted: toFlag(entry.is_trusted),
  is_on_kelm: toFlag(entry.is_on_kelm),
  kelm_prizm: toFlag(entry.kelm_prizm),
  selected: toFlag(entry.selected),
});

const announce = (message = translate('integrationKelmClub.dataUpdatedSuccessfully')) =>
  Toast.show({ message, type: 'success' });

export const getKelmAddreses = (): RequestThunk<KelmAddressEntry[]> =>
  ask<KelmAddressEntry[]>(() => ({
    start: { type: types.GET_KELM_ADDRESSES },
    send: () => apiClient.get('/v2/mobile/kelm/zor-address-list', {}, { slot: 'club.list' }),
    success: ({ params }) => {
      const kelmAddresses = toRecords<KelmAddressEntry>(params)?.map(toEntry);
      return kelmAddresses && { type: types.GET_KELM_ADDRESSES_SUCCESS, kelmAddresses };
    },
    fail: (answer) => ({ type: types.GET_KELM_ADDRESSES_FAIL, errors: errorsOf(answer) }),
  }));

/** An empty address ends the link. */
export const integrateAddressWithKelm =
  (address: string, onDone?: () => void): RequestThunk =>
  async (dispatch, getState) => {
    dispatch({ type: types.INTEGRATE_ADDRESS_WITH_KELM });
    const form = { lang: selectLang(getState()), address, ccy: 'zor' };
    const answer = await apiClient.post('/v2/mobile/kelm/main-address', form);
    if (answer.kind === 'success') {
      dispatch({ type: types.INTEGRATE_ADDRESS_WITH_KELM_SUCCESS, address });
      announce();
      onDone?.();
    } else if (isRejected(answer)) {
      if (answer.data === 'ADDRESS_ALREADY_CURRENT') announce(toText(answer.params) || undefined);
      else showRejection(answer);
      dispatch({ type: types.INTEGRATE_ADDRESS_WITH_KELM_FAIL, errors: errorsOf(answer) });
      if (isOutcomeUnknown(answer)) await dispatch(getKelmAddreses());
    }
    return answer;
  };

/** Registers a wallet held elsewhere. Its signature of the phrase proves that it is the user's. */
export const createNewAddress =
  (address: string, phrase: string, signature: string, onDone: () => void): RequestThunk =>
  async (dispatch, getState) => {
    dispatch({ type: types.CREATE_ADDRESS_ON_KELM });
    const wallet = address.trim();
    const answer = await apiClient.post('/v2/mobile/kelm/new-address-zor', {
      lang: selectLang(getState()),
      address: wallet,
      phrase: phrase.trim(),
      signature: signature.trim(),
    });
    if (answer.kind === 'success') {
      dispatch({ type: types.CREATE_ADDRESS_ON_KELM_SUCCESS });
      onDone();
      announce();
    } else if (isRejected(answer)) {
      showRejection(answer);
      dispatch({ type: types.CREATE_ADDRESS_ON_KELM_FAIL, errors: errorsOf(answer) });
    }
    if (answer.kind === 'success' || isOutcomeUnknown(answer)) await dispatch(getKelmAddreses());
    const isRegistered = selectClub(getState()).kelmAddresses.some(({ wallet_zor }) => wallet_zor === wallet);
    if (isOutcomeUnknown(answer) && isRegistered) {
      onDone();
      announce();
    }
    return answer;
  };

/** Only on the device: the entry is back with the next read. */
export const deleteKelmAddress = (index: number) => ({ type: types.DELETE_KELM_ADDRESS, index });
