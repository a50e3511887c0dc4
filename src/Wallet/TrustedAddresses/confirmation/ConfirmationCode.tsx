import { View } from 'react-native';

import { CodeLink } from '@/components/inputs/CodeLink';
import { InputField } from '@/components/inputs/InputField';
import { useTranslate } from '@/core/localeService';

type Props = { code: string; error?: string; onChange: (code: string) => void };

/** The field for the code that every change of the list needs, over the link that has it mailed. */
export function ConfirmationCode({ code, error, onChange }: Props) {
  const t = useTranslate();

  return (
    <View>
      <InputField
        title={t('trustedAddresses.confirmationCode')}
        keyboardType="number-pad"
        autoComplete="one-time-code"
        inputAccessoryViewID="code"
        value={code}
        error={error}
        onChange={onChange}
      />
      <CodeLink onSent={() => onChange('')} />
    </View>
  );
}
