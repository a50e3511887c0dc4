// What the fields of the withdrawal form are put together from.
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { IconButton, type IconButtonProps } from '@/components/buttons/IconButton';
import { Colors } from '@/components/theme/Colors';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { disabledLook } from '@/components/theme/disabledLook';
import { fieldLook } from '@/components/theme/fieldLook';
import { OneLine } from '@/components/typography/OneLine';
import { Caption } from '@/components/typography/texts';
import { useIsDarkMode } from '@/store/hooks';

import type { ChangeDraft, Field } from '../form/draft';
import { formFieldStyles as styles } from './formFieldStyles';

/** The handlers by which an input tells the draft that it has gained or lost the focus. */
export const focusHandlersOf = (field: Field, change: ChangeDraft) => ({
  onFocus: () => change({ type: 'focused', field }),
  onEndEditing: () => change({ type: 'left', field }),
});

/** For texts that a keyboard must not improve on. */
export const verbatim = { autoCapitalize: 'none', autoComplete: 'off', autoCorrect: false, spellCheck: false } as const;

export const FieldTitle = ({ title, note }: { title: string; note?: string }) => (
  <View style={styles.titleRow}>
    <Caption style={styles.title}>{title}</Caption>
    {note ? <Caption>{note}</Caption> : null}
  </View>
);

type BoxProps = {
  isFocused?: boolean;
  isInvalid?: boolean;
  isReadOnly?: boolean;
  buttons?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

export function FieldBox({ isFocused, isInvalid, isReadOnly, buttons, style, children }: BoxProps) {
  const isDark = useIsDarkMode();

  return (
    <View
      style={[
        styles.box,
        fieldLook(isDark, isFocused),
        isReadOnly && disabledLook(isDark).ground,
        isInvalid && styles.invalidBox,
        style,
      ]}
    >
      {children}
      {buttons ? <View style={[styles.buttons, isDark && darkModeStyles.inputBorderColor]}>{buttons}</View> : null}
    </View>
  );
}

/** One of the `buttons` of a `FieldBox`. */
export function FieldButton(props: Pick<IconButtonProps, 'iconName' | 'label' | 'onPress'>) {
  const isDark = useIsDarkMode();
  return <IconButton adjoins {...props} size={20} color={isDark ? undefined : Colors.BLUE} style={styles.button} />;
}

/** An address that can't be typed over; both its ends stay in sight. */
export function FixedAddress({ address }: { address: string }) {
  const isDark = useIsDarkMode();
  return (
    <OneLine
      text={address}
      ellipsizeMode="middle"
      style={[styles.fixedText, isDark && darkModeStyles.textWhiteColor]}
    />
  );
}
