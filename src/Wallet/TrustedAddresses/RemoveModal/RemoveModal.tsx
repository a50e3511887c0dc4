import { View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { BodyText } from '@/components/typography/texts';
import { useTranslate } from '@/core/localeService';

import { isCompleteCode } from '../../rules/trustedAddresses';
import { ConfirmationCode } from '../confirmation/ConfirmationCode';
import { removeModalStyles as styles } from './removeModalStyles';

type Props = {
  name: string;
  code: string;
  codeError?: string;
  isDeleting: boolean;
  onChangeCode: (code: string) => void;
  onDelete: () => void;
};

export function RemoveModal({ name, code, codeError, isDeleting, onChangeCode, onDelete }: Props) {
  const t = useTranslate();
  const canDelete = isCompleteCode(code) && !isDeleting;

  return (
    <View style={styles.form}>
      <BodyText style={styles.question}>{t('trustedAddresses.removeTrustedAddresses')}</BodyText>
      <BodyText style={styles.name}>{name}</BodyText>
      <ConfirmationCode code={code} error={codeError} onChange={onChangeCode} />
      <Button
        title={t('trustedAddresses.delete')}
        disabled={!canDelete}
        isLoading={isDeleting}
        onPress={onDelete}
        style={styles.delete}
        styleText={canDelete && styles.deleteTitle}
      />
    </View>
  );
}
