import type { AppMessage, PageMessage } from '../protocol';

type Host = { ReactNativeWebView?: { postMessage: (text: string) => void }; receive?: (message: AppMessage) => void };
type MessageOf<Type> = Extract<AppMessage, { type: Type }>;

const host = window as Host;
const handlers = new Map<string, (message: never) => void>();

export const send = (message: PageMessage): void => {
  const text = JSON.stringify(message);
  if (host.ReactNativeWebView) host.ReactNativeWebView.postMessage(text);
  else parent.postMessage(text, '*');
};

/** Takes the place of the handler that the type had before. */
export const on = <Type extends AppMessage['type']>(type: Type, handler: (message: MessageOf<Type>) => void): void => {
  handlers.set(type, handler);
};

// A phone calls this global; in a browser the window around the frame posts.
host.receive = (message) => handlers.get(message.type)?.(message as never);
addEventListener('message', ({ source, data }) => {
  if (source === parent) host.receive?.(data as AppMessage);
});
