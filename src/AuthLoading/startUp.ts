import { deviceStorage } from '@/core/deviceStorage';
import { awaitLocale, getDeviceLanguage, getLocales } from '@/core/localeService';
import { showOnly } from '@/core/navigationService';
import { secureStorage } from '@/core/secrets/secureStorage';
import { tokens } from '@/core/secrets/tokens';
import { isLanguageCode } from '@/i18n/selectableLanguages';
import {
  changeAuthorized,
  changeCurrency,
  changeLanguage,
  changeUserId,
  probeBiometrics,
  setFaceId,
  setTouchId,
} from '@/store/settings/actions/preferences';
import type { AppThunk } from '@/store/types';

const isSet = async (key: string) => (await deviceStorage.getItem(key)) === 'true';

const restoreLanguage = (): AppThunk<Promise<void>> => async (dispatch) => {
  const language = (await deviceStorage.getItem('language')) || getLocales();
  dispatch(changeLanguage(language));
  await awaitLocale(language);
};

const restorePreferences = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(changeCurrency((await deviceStorage.getItem('currency')) || 'USD'));
  await dispatch(probeBiometrics());
  dispatch(setFaceId(await isSet('isFaceId')));
  dispatch(setTouchId(await isSet('isTouchId')));
  const userId = Number(await deviceStorage.getItem('userId'));
  if (userId) dispatch(changeUserId(userId));
};

const needsLanguageChoice = async () => {
  const language = getDeviceLanguage();
  return !!language && !isLanguageCode(language) && !(await deviceStorage.getItem('isNotFirstLaunch'));
};

const chooseFirstScreen = async (): Promise<() => void> => {
  const mayHavePin = await secureStorage.mayHold('pinCode');
  // A sign-in that was left before its PIN step has stored them.
  if (!mayHavePin) void tokens.abandon();
  if (await needsLanguageChoice()) return () => showOnly('ChooseLanguage');
  // The PIN screen deciphers the PIN, and leads to the sign-in if that fails.
  if (mayHavePin) return () => showOnly('App', { screen: 'PinCode' });
  return () => showOnly('App');
};

type Options = { onLanguageReady: () => void; signal: AbortSignal };

let lastPass: Promise<void> = Promise.resolve();

/** Restores the preferences and opens the first screen, unless `signal` says that the start-up screen has gone. */
export const startUp =
  ({ onLanguageReady, signal }: Options): AppThunk<Promise<void>> =>
  (dispatch) => {
    dispatch(changeAuthorized(false));

    const pass = async () => {
      await deviceStorage.trySetItem('isTechnicalWork', 'false');
      await dispatch(restoreLanguage());
      onLanguageReady();
      await dispatch(restorePreferences());
      const openFirstScreen = await chooseFirstScreen();
      // Maintenance that was announced meanwhile has taken the screen's place.
      if (!signal.aborted) openFirstScreen();
    };
    lastPass = lastPass.then(pass, pass);
    return lastPass;
  };
