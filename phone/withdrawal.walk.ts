/*
 * Walks one user from a cold start through sign-in, a deposit and a withdrawal, and on Android
 * back out of the application. The screens are driven through the helpers, while the sandbox
 * supplies the deposit and confirms the sum held at the end. Each step starts on the screen where
 * the one before it ended.
 */
import type * as Library from '@testing-library/react-native';
import type * as ReactNative from 'react-native';

import { makeAddress } from '../sandbox/modules/wallet/addressForms';
import {
  accounts,
  activeRoute,
  button,
  device,
  emit,
  enterPin,
  fill,
  inApp,
  launch,
  pressBack,
  sandbox,
  screen,
  signIn,
  tap,
  until,
} from './support/phone';

const { anna } = accounts;

test('from the first start to a sent withdrawal', async () => {
  launch();
  await signIn(anna);
  await tap(screen.findByRole('tab', { name: 'Wallet' }));
  await tap(screen.findByTestId('coin-BTC'));
  await screen.findAllByText(/^1\.25\b/);
  await sandbox.act('deposit', { email: anna.email, currency: 'BTC', amount: '0.5' });
  // 1.25 and the deposit of 0.5 make 1.75, which has to appear without a reload by the user.
  await screen.findAllByText(/^1\.75\b/);

  // A swipe back that iOS has begun uncovers the list, whose figures have rested, before it has the focus.
  const { fireEvent, within } = inApp<typeof Library>('@testing-library/react-native/pure');
  // The list lies under the coin's screen, and queries skip hidden elements unless told otherwise.
  const hidden = { includeHiddenElements: true };
  const row = within(screen.getByTestId('wallet-home', hidden)).getByTestId('coin-BTC', hidden);
  fireEvent(row, 'willAppear');
  await within(row).findByText(/^1\.75\b/, hidden);

  await tap(button('Send'));
  await fill(screen.findByLabelText('Send to address'), makeAddress('BTC', 'a stranger'));
  await fill(screen.findByLabelText('As a result, the recipient will receive'), '0,1');

  // The button rises above the keyboard, and sends it away.
  const { Keyboard, View } = inApp<typeof ReactNative>('react-native');
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  // The measured view starts at 100 and is 700 high, so it ends at 800. A keyboard whose top is at
  // 500 covers 300 of it, the padding expected below.
  jest.spyOn(View.prototype as ReactNative.View, 'measure').mockImplementation((done) => done(0, 0, 400, 700, 0, 100));
  emit('keyboardDidShow', { endCoordinates: { screenY: 500, height: 300 } });
  const frame = screen.getByTestId('above-keyboard');
  const next = await button('Next');
  expect(frame.props.style).toContainEqual({ paddingBottom: 300 });
  // The padding helps only if the button is inside the frame that gets it.
  expect(frame.findAll((element) => element === next)).toHaveLength(1);
  await tap(button('Next'));
  expect(dismiss).toHaveBeenCalled();
  emit('keyboardDidHide', { endCoordinates: { screenY: 800, height: 0 } });

  await tap(button('Withdraw'));
  await enterPin(anna.pin);
  await screen.findByText('Rate app');
  // The recipient gets the 0.1 typed above, and 0.00001 more is held on top of it.
  expect((await sandbox.account(anna.email)).balances.BTC).toMatchObject({ waiting: '0.10001' });

  if (process.env.EXPO_OS !== 'android') return;
  pressBack();
  await screen.findByTestId('sent');
  // One press for each screen, waiting for the route to settle before the next; only the press
  // after the last of them leaves the application.
  for (const route of ['SendTransaction', 'Addresses', 'Wallet', 'P2PHome']) {
    pressBack();
    await until(() => expect(activeRoute()).toBe(route));
  }
  pressBack();
  expect(device.hasLeft).toBe(true);
});
