import { useEffect } from 'react';
import { Keyboard, Platform } from 'react-native';

/** Android's back key hides the keyboard and leaves the field in focus. While `isActive`, it ends the editing too. */
export function useBlurWithKeyboard(isActive: boolean): void {
  useEffect(() => {
    if (!isActive || Platform.OS !== 'android') return;
    const hidden = Keyboard.addListener('keyboardDidHide', () => Keyboard.dismiss());
    return () => hidden.remove();
  }, [isActive]);
}
