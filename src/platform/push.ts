import { isRunningInExpoGo } from 'expo';
import type * as ExpoNotifications from 'expo-notifications';
import { Platform } from 'react-native';

import type { PushListeners } from './pushListeners';

/** Runs `work` with the library, which is loaded only now. The application does without pushes where they fail. */
async function withNotifications<Result>(work: (library: typeof ExpoNotifications) => Result | Promise<Result>) {
  // Expo Go has no pushes on Android, and the library throws there.
  if (Platform.OS === 'android' && isRunningInExpoGo()) return undefined;
  try {
    return await work(await import('expo-notifications'));
  } catch (error) {
    console.warn('The push service is not available.', error);
    return undefined;
  }
}

/** The members of a push that was not sent through Expo's own service stand in its trigger. */
function dataOf({ content, trigger }: ExpoNotifications.NotificationRequest) {
  const push = trigger && 'type' in trigger && trigger.type === 'push' ? trigger : undefined;
  return { ...push?.payload, ...push?.remoteMessage?.data, ...content.data };
}

/** Asks for the permission to notify and then, whatever the user answers, for the device's token. */
export const requestPushToken = (): Promise<string | undefined> =>
  withNotifications(async (library) => {
    // Android asks the user only once there is a channel.
    await library.setNotificationChannelAsync('default', {
      name: 'VORDA.pro',
      importance: library.AndroidImportance.HIGH,
    });
    await library.requestPermissionsAsync({ ios: { allowAlert: true, allowBadge: true, allowSound: true } });
    const token = await library.getDevicePushTokenAsync();
    return String(token.data);
  });

/** The last tapped notification. The tap that launches the application may be both kept for it and told to it. */
let followed: string | undefined;

/** Returns the function that ends the listening. */
export function listenToPushes({ onTap, onToken }: PushListeners): () => void {
  let hasEnded = false;
  const subscriptions: { remove(): void }[] = [];

  void withNotifications((library) => {
    if (hasEnded) return;
    library.setNotificationHandler({
      handleNotification: async ({ request: { content } }) => {
        const hasText = Boolean(content.title || content.body);
        return { shouldShowBanner: hasText, shouldShowList: hasText, shouldPlaySound: hasText, shouldSetBadge: false };
      },
    });

    const takeTap = (response: ExpoNotifications.NotificationResponse | null) => {
      if (response?.actionIdentifier !== library.DEFAULT_ACTION_IDENTIFIER) return;
      library.clearLastNotificationResponse();
      const { request, date } = response.notification;
      const tapped = `${request.identifier} ${date}`;
      if (tapped === followed) return;
      followed = tapped;
      onTap(dataOf(request));
    };
    subscriptions.push(
      library.addNotificationResponseReceivedListener(takeTap),
      library.addPushTokenListener((token) => onToken(String(token.data))),
    );
    // The tap that launched the application came before anybody listened.
    takeTap(library.getLastNotificationResponse());
  });

  return () => {
    hasEnded = true;
    for (const subscription of subscriptions) subscription.remove();
  };
}

export const removeDeliveredNotifications = (): Promise<void> =>
  withNotifications((library) => library.dismissAllNotificationsAsync());
