/*
 * Draws the two search fields and the find button. The texts and errors belong to the parent, and
 * this form only decides when a search may start.
 */
import { Button } from '@/components/buttons/Button';
import { InputField } from '@/components/inputs/InputField';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { useTranslate } from '@/core/localeService';

import { addUserStyles as styles } from './addUserStyles';

/**
 * The first message concerns the id itself. The second concerns the search as a whole and is shown
 * under the name field.
 */
export type SearchErrors = { userId?: string; user?: string };

type Props = {
  userId: string;
  userName: string;
  errors: SearchErrors;
  keyboardBar: string;
  onChangeId: (text: string) => void;
  onChangeName: (text: string) => void;
  onFind: () => void;
};

export function SearchForm({ userId, userName, errors, keyboardBar, onChangeId, onChangeName, onFind }: Props) {
  const t = useTranslate();
  // One filled field is enough. The parent has already trimmed the texts, so a field with only
  // spaces counts as empty.
  const isEmpty = !userId && !userName;
  // The keyboard's submit key bypasses the disabled button, so it needs the same condition.
  const submit = isEmpty ? undefined : onFind;

  return (
    <ScrollArea contentContainerStyle={styles.form}>
      <InputField
        title={t('blacklist.userID')}
        placeholder={t('favorites.enterUserID')}
        keyboardType="numeric"
        inputAccessoryViewID={keyboardBar}
        value={userId}
        error={errors.userId}
        onChange={onChangeId}
        onSubmitEditing={submit}
      />
      <InputField
        title={t('blacklist.andOr')}
        placeholder={t('favorites.enterUsername')}
        autoCorrect={false}
        value={userName}
        error={errors.user}
        onChange={onChangeName}
        onSubmitEditing={submit}
      />
      <Button title={t('blacklist.find')} disabled={isEmpty} onPress={onFind} style={styles.find} />
    </ScrollArea>
  );
}
