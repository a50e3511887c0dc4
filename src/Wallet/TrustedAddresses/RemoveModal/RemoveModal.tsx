import { Text, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { useTranslate } from '@/core/localeService';
import { useIsDarkMode } from '@/store/hooks';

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
  const textColor = useIsDarkMode() && darkModeStyles.textWhiteColor;
  const canDelete = isCompleteCode(code) && !isDeleting;

  return (
    <View style={styles.form}>
      <Text style={[styles.question, textColor]}>{t('trustedAddresses.removeTrustedAddresses')}</Text>
      <Text style={[styles.name, textColor]}>{name}</Text>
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
