/*
 * Lets the user test a code word in a bottom sheet. The modal holds the explanation and what
 * follows a right word: it closes and a toast confirms. `CheckForm` holds the typed word and its
 * error, and dispatches `checkCodeWord` with a callback for either outcome; the loading flag comes
 * from the store.
 */
import { useState } from 'react';

import { Button } from '@/components/buttons/Button';
import { EyeButton } from '@/components/inputs/EyeButton';
import { FieldError } from '@/components/inputs/FieldError';
import { fieldStyles } from '@/components/inputs/fieldStyles';
import { TextInputRightItem } from '@/components/inputs/TextInputRightItem';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { BodyText } from '@/components/typography/texts';
import { BottomSheetModal } from '@/components/windows/BottomSheetModal';
import { errorText, isRejected } from '@/core/api/answer';
import { translate, useTranslate } from '@/core/localeService';
import { Toast } from '@/core/toast';
import { checkCodeWord } from '@/store/app/appActions';
import { useAppDispatch, useAppSelector, useIsDarkMode } from '@/store/hooks';
import { showRejection } from '@/store/showServiceError';

import { isCodeWord } from './checkCodeWords';
import { codeWordStyles as styles } from './codeWordStyles';
import { unremembered } from './unremembered';

type Props = { checkCodeWordModal: boolean; setCheckCodeWordModal: (isOpen: boolean) => void };

/** Lets the user try, from time to time, whether the code word is still remembered. */
export function CheckCodeWordModal({ checkCodeWordModal, setCheckCodeWordModal }: Props) {
  const t = useTranslate();
  const close = () => setCheckCodeWordModal(false);

  const confirm = () => {
    close();
    Toast.show({ message: translate('app.codeWordWasEnteredCorrectly'), type: 'success' });
  };

  return (
    <BottomSheetModal isOpen={checkCodeWordModal} closeModal={close} title={t('app.periodicCodeWordCheck')}>
      <BodyText style={styles.paragraph}>{t('app.youHaveOptionCheckCodeWord')}</BodyText>
      <BodyText style={styles.paragraph}>{t('app.enterCodeWordInTheFieldAndMakeSureYouMemorizeItCorrectly')}</BodyText>
      <CheckForm onRight={confirm} />
    </BottomSheetModal>
  );
}

/**
 * The word, its visibility and the error are local, while the loading flag is shared through the
 * store, so a check started elsewhere would block this button too.
 */
function CheckForm({ onRight }: { onRight: () => void }) {
  const t = useTranslate();
  const isDark = useIsDarkMode();
  const dispatch = useAppDispatch();
  const isChecking = useAppSelector((state) => state.app.loadingCheckCodeWord);
  const [word, setWord] = useState('');
  const [isShown, setIsShown] = useState(false);
  const [error, setError] = useState<string>();

  // Any edit drops the error, since it was about the word as it was sent.
  const type = (text: string) => {
    setWord(text);
    setError(undefined);
  };

  // The callback delivers bare params, which are wrapped here into the shape that `errorText`
  // reads.
  const showError = (params: unknown) => setError(errorText({ params }));
  const check = async () => {
    const answer = await dispatch(checkCodeWord(word, onRight, showError));
    // A refusal is shown from the returned answer, so its text reaches the field without relying
    // on the callback.
    if (answer.kind === 'refusal') showError(answer.params);
    // The notice steps in only when `errorText` finds nothing to put under the field; otherwise
    // the message would appear twice.
    if (isRejected(answer) && !errorText(answer)) showRejection(answer);
  };

  // `unremembered` is spread first, so the props written after it win. The button needs a word
  // that `isCodeWord` accepts and no check under way, which also stops a double tap once the flag
  // is set.
  return (
    <>
      <BodyText style={[fieldStyles.title, isDark && darkModeStyles.secondaryTextColor]}>{t('app.codeword')}</BodyText>
      <TextInputRightItem
        {...unremembered}
        aria-label={t('app.codeword')}
        autoCapitalize="none"
        secureTextEntry={!isShown}
        value={word}
        onChangeText={type}
        style={styles.wordBox}
        styleRight={styles.eyeSlot}
        rightItem={<EyeButton isShown={isShown} onPress={() => setIsShown(!isShown)} style={styles.eye} />}
      />
      <FieldError error={error} />
      <Button
        title={t('app.toVerify')}
        disabled={!isCodeWord(word) || isChecking}
        isLoading={isChecking}
        onPress={check}
        style={styles.button}
      />
    </>
  );
}
