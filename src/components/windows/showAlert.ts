import { Alert, Platform } from 'react-native';

import { translate } from '@/core/localeService';

import { createSignal } from './host/signal';

type PendingAlert = { title: string; text: string; onClosed: () => void };

/** The alerts that the host has yet to show, where the system has no alert of its own. */
export const pendingAlerts = createSignal<readonly PendingAlert[]>([]);

/** The system's alert with one button, above every window. `onClosed` runs when it has been put away. */
export function showAlert(title: string, text: string, onClosed = () => {}): void {
  if (Platform.OS === 'web') pendingAlerts.set([...pendingAlerts.get(), { title, text, onClosed }]);
  else Alert.alert(title, text, [{ text: translate('added.ok'), onPress: onClosed }]);
}
