import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';

import { height } from '@/core/config';

import { Button } from '../buttons/Button';
import { Colors } from '../theme/Colors';
import { darkModeStyles } from '../theme/darkModeStyles';
import { useDarkLook } from '../theme/useDarkLook';
import { Modal, type ModalProps } from './Modal';
import { WindowPanel } from './WindowPanel';
import { windowStyles } from './windowStyles';

type ConfirmModalProps = Pick<ModalProps, 'visible' | 'closeModal' | 'onClosed'> & {
  title?: string;
  /** A text, or texts nested in `Text` elements. */
  bodyText?: ReactNode;
  styleModalBodyText?: StyleProp<TextStyle>;
  buttonText?: string;
  onPress?: () => unknown;
  /** Draws the button red, for an action that destroys something. */
  isNegativeAction?: boolean;
  disabled?: boolean;
  isLoading?: boolean;
};

/** One question and one button. */
export function ConfirmModal({
  title,
  bodyText,
  styleModalBodyText,
  buttonText,
  onPress,
  isNegativeAction,
  disabled,
  isLoading,
  ...modalProps
}: ConfirmModalProps) {
  const isDark = useDarkLook();

  return (
    <Modal {...modalProps} label={title} styleBody={windowStyles.bounds}>
      <WindowPanel title={title} closeModal={modalProps.closeModal} isDarkMode={isDark}>
        <View style={[windowStyles.body, isDark && darkModeStyles.backgroundFillColor]}>
          <ScrollView alwaysBounceVertical={false}>
            <Text style={[windowStyles.text, styleModalBodyText, isDark && darkModeStyles.textWhiteColor]}>
              {bodyText}
            </Text>
          </ScrollView>
          <Button
            title={buttonText}
            onPress={onPress}
            disabled={disabled}
            isLoading={isLoading}
            darkMode={isDark}
            style={[styles.button, isNegativeAction && styles.negativeButton]}
            styleText={isNegativeAction && !disabled && styles.negativeTitle}
          />
        </View>
      </WindowPanel>
    </Modal>
  );
}

const styles = StyleSheet.create({
  button: { marginTop: height(32) },
  negativeButton: { borderColor: Colors.ERROR },
  negativeTitle: { color: Colors.ERROR },
});
