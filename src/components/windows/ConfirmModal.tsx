import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';

import { height } from '@/core/config';

import { Button } from '../buttons/Button';
import { Colors } from '../theme/Colors';
import { darkModeStyles } from '../theme/darkModeStyles';
import { useDarkLook } from '../theme/useDarkLook';
import { Modal, type ModalProps } from './Modal';
import { WindowPanel } from './WindowPanel';
import { windowStyles } from './windowStyles';

type ConfirmModalProps = Pick<ModalProps, 'visible' | 'closeModal' | 'onClosed' | 'styleModal'> & {
  title?: string;
  noHeader?: boolean;
  /** A text, or texts nested in `Text` elements. */
  bodyText?: ReactNode;
  styleModalBodyText?: StyleProp<TextStyle>;
  modalBodyStyle?: StyleProp<ViewStyle>;
  buttonText?: string;
  onPress?: () => unknown;
  /** Draws the button red, for an action that destroys something. */
  isNegativeAction?: boolean;
  disabled?: boolean;
  isLoading?: boolean;
  isDarkMode?: boolean;
};

/** One question and one button. */
export function ConfirmModal({
  title,
  noHeader,
  bodyText,
  styleModalBodyText,
  modalBodyStyle,
  buttonText,
  onPress,
  isNegativeAction,
  disabled,
  isLoading,
  isDarkMode,
  ...modalProps
}: ConfirmModalProps) {
  const isDark = useDarkLook(isDarkMode);

  return (
    <Modal {...modalProps} label={title} styleBody={windowStyles.bounds}>
      <WindowPanel title={title} closeModal={modalProps.closeModal} noHeader={noHeader} isDarkMode={isDark}>
        <View style={[windowStyles.body, modalBodyStyle, isDark && darkModeStyles.backgroundFillColor]}>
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
