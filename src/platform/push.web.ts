// A browser gets no pushes. In builds for the sandbox, the sandbox's page plays them from another tab.
import type { PushListeners } from './pushListeners';

type PlayedPush = { kind?: 'tap' | 'foreground'; title?: string; body?: string; data?: unknown };

const isSandboxBuild = process.env.EXPO_PUBLIC_SANDBOX === '1';

export const requestPushToken = async (): Promise<string | undefined> =>
  isSandboxBuild ? 'sandbox-browser' : undefined;

export function listenToPushes({ onTap, onText }: PushListeners): () => void {
  if (!isSandboxBuild) return () => {};
  const channel = new BroadcastChannel('vorda-push');
  channel.onmessage = (event: MessageEvent<PlayedPush | null>) => {
    const { kind, title, body, data } = event.data ?? {};
    const text = [title, body].filter(Boolean).join('\n');
    if (kind === 'tap') onTap(data);
    else if (kind === 'foreground' && text) onText(text);
  };
  return () => channel.close();
}

export const removeDeliveredNotifications = async (): Promise<void> => {};
