/*
 * Connects the language choice to device storage, the store and navigation.
 */
import { useBackKey } from '@/components/stack/useBackKey';
import { deviceStorage } from '@/core/deviceStorage';
import { awaitLocale } from '@/core/localeService';
import { replace } from '@/core/navigationService';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectLang } from '@/store/selectors';
import { changeLanguage } from '@/store/settings/actions/preferences';

import { ChooseLanguage } from './ChooseLanguage';

export function ChooseLanguageScreen() {
  const dispatch = useAppDispatch();
  const language = useAppSelector(selectLang);
  useBackKey();

  const confirm = async (chosen: string) => {
    // The language is written before the first-launch mark. Start-up may ask for a language while
    // that mark is missing, so an interruption between the two leads back to the choice, not past
    // it.
    await deviceStorage.trySetItem('language', chosen);
    dispatch(changeLanguage(chosen));
    await deviceStorage.trySetItem('isNotFirstLaunch', 'true');
    await awaitLocale(chosen);
    replace('Welcome');
  };

  return <ChooseLanguage initialLanguage={language} onConfirm={confirm} />;
}
