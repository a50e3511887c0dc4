import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';

import { keyboardShouldPersistTaps } from '@/core/config';

import { darkModeStyles } from '../theme/darkModeStyles';
import { useDarkLook } from '../theme/useDarkLook';
import { Modal } from './Modal';
import { WindowPanel } from './WindowPanel';
import { windowStyles } from './windowStyles';

type BottomSheetModalProps = {
  isOpen?: boolean;
  closeModal?: () => void;
  /** Called once the sheet has gone after `isOpen` turned false. */
  onClosed?: () => void;
  title?: string;
  children?: ReactNode;
  /** Stays in sight under the body, however long that is. */
  footer?: ReactNode;
  modalBodyStyle?: StyleProp<ViewStyle>;
  /** For a body that scrolls by itself, such as a list. */
  noScrollModalBody?: boolean;
  /** Only the caller can close it: no cross, and backdrop, Escape and back key do nothing. */
  noClose?: boolean;
  noHeader?: boolean;
};

export function BottomSheetModal({
  isOpen = false,
  closeModal,
  onClosed,
  title,
  children,
  footer,
  modalBodyStyle,
  noScrollModalBody,
  noClose,
  noHeader,
}: BottomSheetModalProps) {
  const isDark = useDarkLook();
  const close = noClose ? undefined : closeModal;
  const bodyStyle = [windowStyles.body, modalBodyStyle, isDark && darkModeStyles.backgroundFillColor];

  return (
    <Modal visible={isOpen} closeModal={close} onClosed={onClosed} label={title} styleBody={windowStyles.bounds}>
      <WindowPanel title={title} closeModal={close} noHeader={noHeader} isDarkMode={isDark}>
        {noScrollModalBody ? (
          <View style={bodyStyle}>{children}</View>
        ) : (
          <ScrollView
            keyboardShouldPersistTaps={keyboardShouldPersistTaps}
            contentContainerStyle={[bodyStyle, windowStyles.scrolled]}
          >
            {children}
          </ScrollView>
        )}
        {footer ? <View style={[windowStyles.footer, isDark && darkModeStyles.darkBlueLine]}>{footer}</View> : null}
      </WindowPanel>
    </Modal>
  );
}
