import { type Answer, isOutcomeUnknown, isRecord, serviceText } from '@/core/api/answer';
import { apiClient } from '@/core/api/apiClient';
import { compareVersionsApp } from '@/core/appHelpers';
import { codeWordKey } from '@/core/config';
import { toFlag } from '@/core/helpers/toFlag';
import { toRecords } from '@/core/helpers/toList';
import { translate } from '@/core/localeService';
import { restart } from '@/core/navigationService';
import { encryptAESValue } from '@/core/secrets/encryptAESValue';
import { tokens } from '@/core/secrets/tokens';
import { Toast } from '@/core/toast';
import { device } from '@/platform/device';

import { ask } from '../ask';
import { selectLang } from '../selectors';
import { showRejection, showServiceError } from '../showServiceError';
import type { RequestThunk, RootState } from '../types';
import { appActionTypes as types } from './appActionTypes';
import type { BySide, FiatCurrency, OfferCountry, PaymentMethodGroup } from './records';

export const checkTechnicalWork = (): RequestThunk => async (dispatch) => {
  dispatch({ type: types.CHECK_TECHNICAL_WORK_REQUEST });
  const answer = await apiClient.get('/v2/mobile/user/technical-work-disabled');
  if (answer.kind === 'success') dispatch({ type: types.CHECK_TECHNICAL_WORK_SUCCESS });
  else if (answer.kind === 'failure') dispatch({ type: types.CHECK_TECHNICAL_WORK_FAIL });
  return answer;
};

export const needUpdate =
  (onNewerVersion: () => void): RequestThunk =>
  async () => {
    const answer = await apiClient.get('/v2/mobile/base/mobile-version');
    const params = answer.kind === 'success' || answer.kind === 'refusal' ? answer.params : undefined;
    const version = isRecord(params) ? params.version : undefined;
    if (typeof version === 'string' && compareVersionsApp(device.appVersion, version)) onNewerVersion();
    return answer;
  };

export const getPaymentMethods = (): RequestThunk<PaymentMethodGroup[]> => async (dispatch, getState) => {
  dispatch({ type: types.GET_PAYMENT_METHODS_REQUEST });
  const answer = await apiClient.get<PaymentMethodGroup[]>(
    '/v2/mobile/p2p/payment-method',
    { lang: selectLang(getState()) },
    { slot: 'app/paymentMethods' },
  );
  const groups = answer.kind === 'success' && toRecords<PaymentMethodGroup>(answer.params);
  if (groups) {
    const paymentMethods = groups.map((group) => ({ ...group, paymentTypes: toRecords(group.paymentTypes) ?? [] }));
    dispatch({ type: types.GET_PAYMENT_METHODS_SUCCESS, paymentMethods });
  } else if (answer.kind === 'failure') dispatch({ type: types.GET_PAYMENT_METHODS_FAIL });
  return answer;
};

/** Reads a list of the chosen P2P coin. The late answer for the coin chosen before is dropped. */
const getForCoin = <Entry>(path: string, slot: string, state: RootState) =>
  apiClient.get<BySide<Entry>>(
    path,
    { cryptoCurrency: state.p2p.cryptoCurrency?.toUpperCase(), lang: selectLang(state) },
    { slot },
  );

/** Undefined for what holds no such lists. */
function readBySide<Entry>(answer: Answer<BySide<Entry>>): BySide<Entry> | undefined {
  if (answer.kind !== 'success' || !answer.params) return undefined;
  const [buy, sale] = [toRecords<Entry>(answer.params.buy ?? null), toRecords<Entry>(answer.params.sale ?? null)];
  return buy && sale && { buy, sale };
}

export const getCurrency = (): RequestThunk<BySide<FiatCurrency>> => async (dispatch, getState) => {
  dispatch({ type: types.GET_CURRENCY_REQUEST });
  const answer = await getForCoin<FiatCurrency>('/v2/mobile/p2p/active-currency', 'app/currencies', getState());
  const currencies = readBySide(answer);
  if (currencies) dispatch({ type: types.GET_CURRENCY_SUCCESS, currencies });
  else if (answer.kind === 'failure') dispatch({ type: types.GET_CURRENCY_FAIL });
  return answer;
};

export const getCountry = (): RequestThunk<BySide<OfferCountry>> => async (dispatch, getState) => {
  dispatch({ type: types.GET_COUNTRY_REQUEST });
  const answer = await getForCoin<OfferCountry>('/v2/mobile/p2p/active-country', 'app/countries', getState());
  const countries = readBySide(answer);
  if (countries) dispatch({ type: types.GET_COUNTRY_SUCCESS, countries });
  else if (answer.kind === 'failure') dispatch({ type: types.GET_COUNTRY_FAIL });
  return answer;
};

export const setHasCodeWord = (hasCodeWord: boolean) => ({ type: types.SET_HAS_CODE_WORD, hasCodeWord });

export const checkCodeWordEnabled = (): RequestThunk => async (dispatch) => {
  const answer = await dispatch(
    ask<{ codeWordCheckEnabled?: boolean } | undefined>(() => ({
      start: { type: types.CHECK_CODE_WORD_ENABLED },
      send: () => apiClient.get('/v2/mobile/profilesecurity/is-check-code-word-enabled'),
      success: ({ params }) => ({
        type: types.CHECK_CODE_WORD_ENABLED_SUCCESS,
        codeWordCheckEnabled: toFlag(params?.codeWordCheckEnabled),
      }),
      fail: () => ({ type: types.CHECK_CODE_WORD_ENABLED_FAIL }),
    })),
  );
  showServiceError(answer);
  return answer;
};

const normalizeCodeWord = (typed: string) => typed.trim().toLowerCase();

/** The ciphers are fetched at their first use, which can fail like a request. */
const sendEncrypted = (word: string, passPhrase: string, send: (envelope: string) => Promise<Answer>) =>
  encryptAESValue(word, passPhrase).then(send, (): Answer => ({ kind: 'failure' }));

/** `onFailed` gets the service's text, or its field errors under `codeWord`. */
export const checkCodeWord =
  (typed: string, onDone?: () => void, onFailed?: (params: unknown) => void): RequestThunk =>
  async (dispatch, getState) => {
    dispatch({ type: types.CHECK_CODE_WORD });
    const answer = await sendEncrypted(normalizeCodeWord(typed), codeWordKey, (codeWord) =>
      apiClient.post('/v2/mobile/profilesecurity/periodic-code-word-check', { lang: selectLang(getState()), codeWord }),
    );
    if (answer.kind === 'success') {
      dispatch({ type: types.CHECK_CODE_WORD_SUCCESS });
      onDone?.();
    } else dispatch({ type: types.CHECK_CODE_WORD_FAIL });
    if (answer.kind === 'failure' && answer.params) onFailed?.(answer.params);
    return answer;
  };

/** What came of the last word that was not taken. It counts until a sign-in tells whether there is one. */
let lastTry: { isLost: boolean; refusal?: string; session?: number } = { isLost: false };

/**
 * The service may hold a word already: from another device, or from a try whose answer was lost. It then refuses every
 * further one in the same words, and only a sign-in tells of it. That closes whatever is open, so it needs more than a doubt.
 */
function noteUntakenWord(answer: Answer, session: number) {
  const refusal = answer.kind === 'failure' && answer.status === 400 ? serviceText(answer) : undefined;
  const isSuspect = lastTry.session === session && (lastTry.isLost || lastTry.refusal === refusal);
  lastTry = { isLost: isOutcomeUnknown(answer), refusal, session };
  if (refusal && isSuspect) restart();
}

export const createCodeWord =
  (typed: string, onDone?: () => void): RequestThunk =>
  async (dispatch, getState) => {
    dispatch({ type: types.CREATE_CODE_WORD });
    const word = normalizeCodeWord(typed);
    const session = tokens.session();
    // The service compares the two fields as texts, and each encryption draws a new salt: so there is only one.
    const answer = await sendEncrypted(word, word, (codeWord) =>
      apiClient.post('/v2/mobile/user/set-code-word', {
        lang: selectLang(getState()),
        codeWord,
        codeWordConfirmation: codeWord,
      }),
    );
    if (answer.kind === 'success') {
      dispatch({ type: types.CREATE_CODE_WORD_SUCCESS });
      onDone?.();
      const message = serviceText(answer);
      if (message) Toast.show({ message, type: 'success' });
    } else {
      dispatch({ type: types.CREATE_CODE_WORD_FAIL });
      showRejection(answer, isOutcomeUnknown(answer) ? translate('added.codeWordMayHold') : undefined);
      noteUntakenWord(answer, session);
    }
    return answer;
  };

/** Has a confirmation code sent to the user. */
export const generateTwoFa =
  (method: 'email', onDone?: () => void): RequestThunk =>
  async (dispatch, getState) => {
    dispatch({ type: types.GENERATE_TWO_FA });
    const answer = await apiClient.post('/v2/mobile/profilesecurity/generate-two-fa-code', {
      lang: selectLang(getState()),
      method,
    });
    if (answer.kind === 'success') {
      dispatch({ type: types.GENERATE_TWO_FA_SUCCESS });
      onDone?.();
    } else dispatch({ type: types.GENERATE_TWO_FA_FAIL });
    if (answer.kind === 'failure') Toast.show({ message: translate('myOffers.somethingWentWrong'), type: 'error' });
    return answer;
  };

export const changePushNotificationNewsModal = (
  visiblePushNotificationNewsModal: boolean,
  notificationText = '',
  newsText = '',
) => ({
  type: types.CHANGE_PUSH_NOTIFICATION_NEWS_MODAL,
  visiblePushNotificationNewsModal,
  notificationText,
  newsText,
});
