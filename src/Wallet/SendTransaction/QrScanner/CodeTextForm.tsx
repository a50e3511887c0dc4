/*
 * Takes the text of a QR code by hand and passes it on through `onSubmit`. The button and the
 * keyboard's submit key share one path.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { AppIcon } from '@/components/icons/AppIcon';
import { InputField } from '@/components/inputs/InputField';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { BodyText } from '@/components/typography/texts';
import { useTranslate } from '@/core/localeService';
import { useIsDarkMode } from '@/store/hooks';

import { scannerStyles as styles } from './scannerStyles';

/** Stands in for the camera on a device that has none. */
export function CodeTextForm({ onSubmit }: { onSubmit: (text: string) => void }) {
  const t = useTranslate();
  const isDark = useIsDarkMode();
  const [typed, setTyped] = useState('');
  // The field keeps what was typed, and only the result is trimmed: ` abc ` is submitted as `abc`,
  // and spaces alone leave the button disabled.
  const text = typed.trim();
  // The check is repeated here because the keyboard's submit key isn't held back by the disabled
  // button.
  const submit = () => text && onSubmit(text);

  return (
    <View style={[styles.form, isDark && darkModeStyles.backgroundFillColor]}>
      <AppIcon name="qr-code" size={48} style={[styles.formIcon, isDark && darkModeStyles.iconMainColor]} />
      <BodyText style={styles.explanation}>{t('added.noCamera')}</BodyText>
      <InputField
        title={t('added.qrCodeText')}
        value={typed}
        onChange={setTyped}
        onSubmitEditing={submit}
        autoCorrect={false}
        autoFocus
      />
      <Button title={t('added.ok')} disabled={!text} onPress={submit} />
    </View>
  );
}
