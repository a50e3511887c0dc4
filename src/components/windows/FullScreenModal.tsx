import { StyleSheet } from 'react-native';

import { Colors } from '../theme/Colors';
import { darkModeStyles } from '../theme/darkModeStyles';
import { useDarkLook } from '../theme/useDarkLook';
import { Modal, type ModalProps } from './Modal';

/** A window that holds a whole screen. Its children keep clear of the safe-area insets themselves, as on a route. */
export function FullScreenModal(props: Omit<ModalProps, 'fades' | 'styleModal' | 'styleBody'>) {
  const isDark = useDarkLook();
  return (
    <Modal
      {...props}
      fades
      styleModal={[styles.layer, isDark && darkModeStyles.backgroundFillColor]}
      styleBody={styles.body}
    />
  );
}

const styles = StyleSheet.create({
  layer: { backgroundColor: Colors.WHITE },
  body: { flex: 1 },
});
