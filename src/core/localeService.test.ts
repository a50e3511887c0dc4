import { act, renderHook } from '@testing-library/react-native';

import { enTexts } from '@/i18n/added/en';
import { catalogsByLanguage } from '@/i18n/catalogsByLanguage';
import { preferredLanguage } from '@/platform/locales';

import { getLocales, setLocale, translate, useTranslate } from './localeService';

jest.mock('@/platform/locales');

beforeEach(() => setLocale('en'));

it('fills placeholders in one pass, so that values show as they are', () => {
  const value = '$& %{numberCharacters}';
  expect(translate('sendTransacrion.countChatactersRemaining', { numberCharacters: value })).toBe(
    `${value} characters remaining`,
  );
});

it('hands components another function when the language changes', async () => {
  const { result } = renderHook(useTranslate);
  const english = result.current;
  await act(() => setLocale('RU'));
  expect(result.current).not.toBe(english);
  expect(result.current('added.close')).toBe('Закрыть');
  await act(() => setLocale('de'));
  expect(result.current('added.close')).toBe('Close');
});

it('keeps the language chosen last, though an earlier catalog comes later or not at all', async () => {
  const late = new Promise<typeof enTexts>((resolve) => setTimeout(() => resolve(enTexts), 10));
  jest.spyOn(catalogsByLanguage, 'es').mockReturnValueOnce(late).mockRejectedValueOnce(new Error('offline'));
  await Promise.all([setLocale('es'), setLocale('ru')]);
  await setLocale('es');
  expect(translate('added.close')).toBe('Закрыть');
});

it.each([
  ['es', 'es'],
  ['in', 'id'],
  ['de', 'en'],
  [undefined, 'en'],
])('proposes for a device in %p the language %p', (language, expected) => {
  jest.mocked(preferredLanguage).mockReturnValue(language);
  expect(getLocales()).toBe(expected);
});
