import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { HostedWindow } from './host/HostedWindow';

export type ModalProps = {
  /** Shown whenever it is drawn, unless this is false. */
  visible?: boolean;
  /** Called for a tap outside the body, Escape and the back key, which do nothing without it. */
  closeModal?: () => void;
  /** Called for Escape and the back key alone, in a window that a tap outside must not close. */
  onBack?: () => void;
  /** Called once the window has gone after `visible` turned false. */
  onClosed?: () => void;
  /** Lies above all other windows at once, instead of waiting for them. */
  isUrgent?: boolean;
  /** The spoken name of the window. */
  label?: string;
  /** For what is no sheet at the bottom edge: it fades in where it stands. */
  fades?: boolean;
  /** For the dimmed layer, which holds the body at its bottom. */
  styleModal?: StyleProp<ViewStyle>;
  styleBody?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The shell of every dialog. One drawn among the children of another lies above it; any other waits its turn. */
export function Modal({
  visible = true,
  closeModal,
  onBack,
  onClosed,
  isUrgent,
  label,
  fades,
  styleModal,
  styleBody,
  children,
}: ModalProps) {
  return (
    <HostedWindow
      visible={visible}
      isUrgent={isUrgent}
      label={label}
      fades={fades}
      onDismiss={closeModal}
      onBack={onBack}
      onClosed={onClosed}
      layerStyle={styleModal}
      bodyStyle={styleBody}
    >
      {children}
    </HostedWindow>
  );
}
