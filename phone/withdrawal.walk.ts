import { makeAddress } from '../sandbox/modules/wallet/addressForms';
import {
  accounts,
  activeRoute,
  button,
  device,
  enterPin,
  fill,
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
  await screen.findAllByText(/^1\.75\b/);

  await tap(button('Send'));
  await fill(screen.findByLabelText('Send to address'), makeAddress('BTC', 'a stranger'));
  await fill(screen.findByLabelText('As a result, the recipient will receive'), '0,1');
  await tap(button('Next'));
  await tap(button('Withdraw'));
  await enterPin(anna.pin);
  await screen.findByText('Rate app');
  expect((await sandbox.account(anna.email)).balances.BTC).toMatchObject({ waiting: '0.10001' });

  if (process.env.EXPO_OS !== 'android') return;
  pressBack();
  await screen.findByTestId('sent');
  for (const route of ['SendTransaction', 'Addresses', 'Wallet', 'P2PHome']) {
    pressBack();
    await until(() => expect(activeRoute()).toBe(route));
  }
  pressBack();
  expect(device.hasLeft).toBe(true);
});
