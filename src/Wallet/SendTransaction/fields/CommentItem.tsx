/*
 * Shows the comment box of the withdrawal form. Each change goes out as a `commentTyped` event and
 * the box displays what the draft kept of it, so a text over the limit is cut on its way through
 * the reducer. A countdown hint appears under the box once something other than blanks is entered.
 */
import { View } from 'react-native';

import { Textarea } from '@/components/inputs/Textarea';
import { fieldLook } from '@/components/theme/fieldLook';
import { Caption } from '@/components/typography/texts';
import { useTranslate } from '@/core/localeService';
import { useIsDarkMode } from '@/store/hooks';

import { MAX_COMMENT_LENGTH } from '../../rules/comment';
import type { WithdrawalForm } from '../form/useWithdrawalForm';
import { FieldTitle, focusHandlersOf } from './fieldParts';
import { formFieldStyles as styles } from './formFieldStyles';

export function CommentItem({ draft, change }: Pick<WithdrawalForm, 'draft' | 'change'>) {
  const t = useTranslate();
  const isDark = useIsDarkMode();
  const title = t('sendTransacrion.comment');
  // The draft can keep blanks beyond the limit (70 letters and two blanks stay as typed), so
  // without the trim the count could fall below zero.
  const { length } = draft.publicMessage.trim();

  return (
    <View>
      <FieldTitle title={title} />
      <Textarea
        {...focusHandlersOf('comment', change)}
        aria-label={title}
        value={draft.publicMessage}
        onChangeText={(text) => change({ type: 'commentTyped', text })}
        style={[styles.comment, fieldLook(isDark, draft.focus === 'comment')]}
      />
      {length > 0 && (
        <Caption style={styles.hint}>
          {t('sendTransacrion.countChatactersRemaining', { numberCharacters: MAX_COMMENT_LENGTH - length })}
        </Caption>
      )}
    </View>
  );
}
