/*
 * Has the user type a new code word twice and then creates it. Both texts are local state, and
 * `checkCodeWords` judges them on each render; its verdicts drive the field errors and the button.
 * The creation and its loading flag belong to the store.
 */
import { useState } from 'react';
import { Text } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { InputField } from '@/components/inputs/InputField';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { useTranslate } from '@/core/localeService';
import { createCodeWord } from '@/store/app/appActions';
import { useAppDispatch, useAppSelector, useIsDarkMode } from '@/store/hooks';

import { checkCodeWords } from './checkCodeWords';
import { codeWordStyles as styles } from './codeWordStyles';
import { unremembered } from './unremembered';

export function CodeWordForm({ onCreated }: { onCreated: () => void }) {
  const t = useTranslate();
  const isDark = useIsDarkMode();
  const dispatch = useAppDispatch();
  const isCreating = useAppSelector((state) => state.app.loadingCreateCodeWord);
  const [word, setWord] = useState('');
  const [repeat, setRepeat] = useState('');

  // Derived on each render and not stored, so the verdicts cannot lag behind the two texts.
  const { wordValid, repeatValid, showsMismatch, canCreate } = checkCodeWords(word, repeat);
  const malformed = t('app.codewordDoesNotMeetTheRequirements');
  // Shares one slot with `malformed` under the repeat field: a malformed repeat shows that text
  // first, and only a valid one can show the mismatch.
  const mismatch = showsMismatch ? t('app.theCodeWordsDoNotMatch') : undefined;

  // The repeat field hides its context menu, and paste with it, because a pasted copy would carry
  // over a slip from the first field. Only `word` is sent; the repeat serves the comparison.
  return (
    <>
      <InputField
        {...unremembered}
        title={t('app.codeword')}
        placeholder={t('app.enterCodeword')}
        value={word}
        onChange={setWord}
        isInvalid={!wordValid}
        error={wordValid ? undefined : malformed}
        fieldStyles={styles.field}
      />
      <Text style={[styles.hint, isDark && darkModeStyles.secondaryTextColor]}>{t('app.lettersOnly')}</Text>
      <InputField
        {...unremembered}
        contextMenuHidden
        title={t('app.repeatCodeWord')}
        placeholder={t('app.repeatCodeWord')}
        value={repeat}
        onChange={setRepeat}
        isInvalid={!repeatValid}
        error={repeatValid ? mismatch : malformed}
        fieldStyles={styles.field}
      />
      <Button
        title={t('createOffer.create')}
        disabled={!canCreate || isCreating}
        isLoading={isCreating}
        onPress={() => dispatch(createCodeWord(word, onCreated))}
        style={styles.button}
      />
    </>
  );
}
