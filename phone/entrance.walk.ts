import {
  accounts,
  activeRoute,
  device,
  emit,
  enterPin,
  launch,
  pressBack,
  sandbox,
  screen,
  signIn,
  tapOf,
  tapPush,
  until,
} from './support/phone';

const { anna } = accounts;

test('a restart asks for the PIN, and a link waits behind it', async () => {
  launch();
  await signIn(anna);
  expect([...device.secrets.keys()].sort()).toEqual(['pinCode', 'refreshToken', 'token']);
  expect([...device.secrets.values(), ...device.preferences.values()].join()).not.toContain(anna.pin);

  launch({ launchLink: 'vorda://app/tabs/wallets' });
  await screen.findByTestId('pin-keypad');
  await enterPin('000000');
  await screen.findByText(/attempts/i);
  expect(activeRoute()).toBe('PinCode');
  await enterPin(anna.pin);
  await until(() => expect(activeRoute()).toBe('Wallet'));

  emit('url', { url: `${sandbox.url}/site/app/tabs/p2p` });
  await until(() => expect(activeRoute()).toBe('P2PHome'));
});

test('a finger stands in for the PIN once it is switched on', async () => {
  launch({ hasFinger: true });
  await signIn(anna);
  device.preferences.set('isTouchId', 'true');

  launch();
  await screen.findByTestId('tab-bar');
  expect(await sandbox.requests('/v2/mobile/user/login-with-pin')).toHaveLength(2);
});

test('a push opens at once, and waits for the PIN when it has launched the application', async () => {
  launch();
  await signIn(anna);
  const expectRegistrations = (count: number) =>
    until(async () => expect(await sandbox.requests('/v2/mobile/user/set-push')).toHaveLength(count));
  await expectRegistrations(1);
  // Without the new token, the service would send to nobody until the next sign-in.
  emit('onDevicePushToken', { devicePushToken: 'a-renewed-token' });
  await expectRegistrations(2);
  tapPush({ type: 'NEWS_BROADCAST', title: 'A new pair', fullText: 'It opens today' });
  await screen.findByText('It opens today');

  launch({ lastTap: tapOf({ type: 'TRANSACTION_INPUT', CCY: 'ltc' }) });
  await screen.findByTestId('pin-keypad');
  pressBack();
  await enterPin(anna.pin);
  await screen.findAllByText('36.75 LTC');
  await until(() => expect(activeRoute()).toBe('Addresses'));
});
