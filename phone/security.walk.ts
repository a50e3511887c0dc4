import { Platform } from 'react-native';

import {
  accounts,
  activeRoute,
  button,
  device,
  emit,
  enterPin,
  launch,
  navigation,
  pressBack,
  sandbox,
  screen,
  signIn,
  tap,
  until,
} from './support/phone';

const { anna } = accounts;

const fingerSwitch = (checked: boolean) =>
  screen.findByRole('switch', { name: Platform.OS === 'ios' ? 'Touch ID' : 'Fingerprint', checked });

async function openSecurity() {
  await screen.findByTestId('tab-bar');
  navigation().navigate('SettingsHome');
  await tap(button('Security settings'));
}

test('a finger is switched on, stands in for the PIN, and is switched off', async () => {
  launch({ hasFinger: true });
  await signIn(anna);
  await openSecurity();
  await tap(fingerSwitch(false));
  await fingerSwitch(true);

  launch();
  await openSecurity();
  expect(await sandbox.requests('/v2/mobile/user/login-with-pin')).toHaveLength(2);

  // It makes the authenticator's key too, and the back key then skips the PIN step.
  await tap(screen.findByRole('switch', { name: 'Google Authenticator' }));
  await screen.findByText('Activation key');
  if (Platform.OS === 'android') pressBack();
  else await tap(button('Back'));
  await until(() => expect(activeRoute()).toBe('Security'));

  await tap(fingerSwitch(true));
  await fingerSwitch(false);
  expect(device.preferences.has('isTouchId')).toBe(false);

  launch();
  await enterPin(anna.pin);
  await screen.findByTestId('tab-bar');
  expect(await sandbox.requests('/v2/mobile/user/login-with-pin')).toHaveLength(3);
});

test('a PIN change that the application leaves begins anew, but not for a prompt that lies over it', async () => {
  const moveTo = (...states: string[]) => states.forEach((app_state) => emit('appStateDidChange', { app_state }));
  launch();
  await signIn(anna);
  await openSecurity();
  await tap(button('Change PIN'));
  await enterPin(anna.pin);
  await screen.findByText('Set a new PIN');
  moveTo('inactive', 'active');
  await enterPin('135791');
  await screen.findByText('Repeat PIN');
  moveTo('background', 'active');
  await screen.findByText('Enter current pin code');
});

test('a sign-out that the service has not heard of is made up for by the next start', async () => {
  launch();
  await signIn(anna);
  const sessions = async () => (await sandbox.account(anna.email)).sessions;
  expect(await sessions()).toBe(1);
  navigation().navigate('SettingsHome');
  await sandbox.next({ path: '/v2/mobile/user/logout', outcome: 'refuse', status: 502 });
  await tap(button('Exit'));
  await screen.findByText('Do you really want to leave?');
  await tap(screen.findAllByRole('button', { name: 'Exit' }).then((found) => found.at(-1)!));
  await screen.findByTestId('auth-email');
  expect(await sessions()).toBe(1);

  launch();
  await until(async () => expect(await sessions()).toBe(0));
});
