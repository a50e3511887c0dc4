/*
 * Draws a labelled address field with a paste button at its right end. It keeps no text of its
 * own: typing and pasting both go out through onChange, and the new text shows once the caller
 * passes it back as address.
 */
import { Text } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { fieldStyles } from '@/components/inputs/fieldStyles';
import { TextInputRightItem } from '@/components/inputs/TextInputRightItem';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { useTranslate } from '@/core/localeService';
import { pasteText } from '@/platform/clipboard';
import { useIsDarkMode } from '@/store/hooks';

import { burningStyles as styles } from './burningStyles';

/**
 * The label is both the visible title and the field's accessible name.
 */
type Props = { label: string; address: string; onChange: (address: string) => void };

export function AddressField({ label, address, onChange }: Props) {
  const t = useTranslate();
  const isDark = useIsDarkMode();

  // Replaces the whole address instead of inserting at the cursor. When the clipboard gives null
  // or undefined, the current address is sent back, so nothing is lost. The void marks the promise
  // as deliberately not awaited.
  const paste = () => void pasteText().then((text) => onChange(text ?? address));

  return (
    <>
      <Text style={[fieldStyles.title, isDark && darkModeStyles.secondaryTextColor]}>{label}</Text>
      <TextInputRightItem
        aria-label={label}
        autoCapitalize="none"
        autoComplete="off"
        autoCorrect={false}
        value={address}
        onChangeText={onChange}
        shortLine
        style={styles.field}
        rightItem={
          <Touchable onPress={paste}>
            <Text style={[styles.paste, isDark && darkModeStyles.blueColor]}>{t('common.paste')}</Text>
          </Touchable>
        }
      />
    </>
  );
}
