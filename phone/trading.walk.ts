/*
 * Places a sell order through the screens and then edits its amount, comparing each result with
 * what the sandbox has stored for the account. The steps build on each other: the edit needs the
 * order placed before it.
 */
import { accounts, button, fill, launch, sandbox, screen, signIn, tap, until } from './support/phone';

const { anna } = accounts;
const tab = (name: string) => screen.findByRole('tab', { name });
const openOrders = async () => (await sandbox.account(anna.email)).openOrders;

test("an order is typed with the keyboard's comma, placed, and changed in its dialog", async () => {
  launch();
  await signIn(anna);
  await tap(tab('Exchange'));
  await tap(screen.findByTestId('pair-BTCUSDT'));
  await fill(screen.findByTestId('order-price'), '70000,5');
  await fill(screen.findByTestId('order-amount'), ',1');
  await tap(button('Sell'));
  // Polled, since the tap may return before the order is stored. ',1' has become '0.1' by then.
  await until(async () => expect(await openOrders()).toMatchObject([{ price: '70000.5', sum: '0.1' }]));

  await tap(tab('Orders'));
  await tap(button('Edit'));
  await tap(button('1.25 BTC'));
  await tap(button('Apply'));
  await screen.findByText('Order updated successfully', {}, { timeout: 10_000 });
  expect(await openOrders()).toMatchObject([{ price: '70000.5', sum: '1.25' }]);
});
