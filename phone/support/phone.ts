import type * as Library from '@testing-library/react-native';
import type * as React from 'react';

import type * as Navigation from '@/core/navigationService';
import type * as Root from '@/RootApp';

import type { SandboxClient } from '../../sandbox/client';

type Device = {
  preferences: Map<string, string>;
  secrets: Map<string, string>;
  hasFinger: boolean;
  launchLink?: string;
  lastTap?: object;
  /** The back key has left the application. */
  hasLeft?: boolean;
  /** What a web view was last told when it asked whether to load an address. */
  mayLoadPage?: boolean;
  /** What the camera gives; without it the user cancels. */
  photo?: { uri: string; fileName: string | null; mimeType: string };
};
type Native = { emit: (name: string, event?: object) => void; stop: () => void; isBusy: () => boolean };

declare const outside: { sandbox: SandboxClient };
declare const installNativeHalves: (device: Device) => Native;

export const { sandbox } = outside;
export { seedAccounts as accounts } from '../../sandbox/frame/seedAccounts';

export let device: Device;
export let screen: Library.RenderResult;
let library: typeof Library;
let native: Native | undefined;
/** What the application has logged as an error or a warning. */
export let complaints: string[];

/** A module of the running application. An `import` would give that of an earlier start. */
export const inApp = <Module extends object>(name: string) => jest.requireActual<Module>(name);

function quit() {
  if (!native) return;
  screen?.unmount();
  native.stop();
  native = undefined;
}

/** A cold start: new modules and a new store, over what the device has kept. */
export function launch(changes: Partial<Device> = {}) {
  quit();
  jest.resetModules();
  native = installNativeHalves(Object.assign(device, changes));
  library = inApp('@testing-library/react-native/pure');
  library.configure({ asyncUtilTimeout: 30_000 });
  const { RootApp } = inApp<typeof Root>('@/RootApp');
  const { createElement } = inApp<typeof React>('react');
  screen = library.render(createElement(RootApp));
}

beforeEach(async () => {
  // Answers come when they come, not inside `act`.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  device = { preferences: new Map(), secrets: new Map(), hasFinger: false };
  complaints = [];
  console.debug = () => {};
  console.error = console.warn = (...words) => {
    if (!String(words[0]).startsWith('Found screens with the same name')) complaints.push(words.join(' '));
  };
  await sandbox.reset();
});

afterEach(() => {
  quit();
  if (complaints.length) throw new Error(complaints.join('\n\n'));
});

type Element = ReturnType<Library.RenderResult['getByText']>;

/** A browser draws a text that stands outside `Text`; a phone does not. */
export const expectNoBareText = () =>
  inApp<{ validateStringsRenderedWithinText: (tree: unknown) => void }>(
    '@testing-library/react-native/build/helpers/string-validation',
  ).validateStringsRenderedWithinText(screen.toJSON());

export const until = (check: () => unknown) => library.waitFor(check);

/** Until no request has been under way at three looks in a row: an answer may bring the next one. */
export async function allAnswered() {
  let quietLooks = 0;
  await until(() => {
    quietLooks = native?.isBusy() ? 0 : quietLooks + 1;
    if (quietLooks < 3) throw new Error('The requests do not end');
  });
}

export const button = (name: string) => screen.findByRole('button', { name, disabled: false });
export async function tap(target: Promise<Element>) {
  const element = await target;
  expectNoBareText();
  await library.userEvent.press(element);
}
export const fill = async (input: Promise<Element>, text: string) => library.userEvent.paste(await input, text);
export const emit: Native['emit'] = (...event) => library.act(() => native?.emit(...event));
export const pressBack = () => emit('hardwareBackPress');

export const navigation = () => inApp<typeof Navigation>('@/core/navigationService');
export const activeRoute = () => navigation().getActiveRouteNames().at(-1);

/** A tap on a notification, in the form in which the native side reports it. */
export const tapOf = (data: object) => ({
  actionIdentifier: 'expo.modules.notifications.actions.DEFAULT',
  notification: { request: { identifier: JSON.stringify(data), content: { data }, trigger: { type: 'push' } } },
});

export const tapPush = (data: object) => emit('onDidReceiveNotificationResponse', tapOf(data));

export async function enterPin(pin: string) {
  const keypad = library.within(await screen.findByTestId('pin-keypad'));
  for (const digit of pin) await tap(keypad.findByText(digit));
}

export async function signIn({ email, password, pin }: { email: string; password: string; pin: string }) {
  await fill(screen.findByTestId('auth-email'), email);
  await fill(screen.findByTestId('auth-password'), password);
  await tap(screen.findByTestId('auth-submit'));
  await screen.findByTestId('auth-code');
  await fill(screen.findByTestId('auth-code'), await sandbox.mailedCode(email));
  await tap(screen.findByTestId('auth-submit'));
  await enterPin(pin);
  await screen.findByTestId('tab-bar');
}
