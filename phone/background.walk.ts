import {
  accounts,
  allAnswered,
  button,
  emit,
  fill,
  launch,
  sandbox,
  screen,
  signIn,
  tap,
  until,
} from './support/phone';

const BOOK = 'listBuyOrder_BTCUSDT_';

const turn = (...states: string[]) => {
  for (const state of states) emit('appStateDidChange', { app_state: state });
};
const sleepAnHour = () => {
  const { now } = Date;
  Date.now = () => now() + 3_600_000;
};
const quote = (price: string) => sandbox.act('market', { pair: 'BTCUSDT', price });
const expectListeners = (count: number) => until(async () => expect(await sandbox.listeners(BOOK)).toBe(count));

test('the feed goes on behind a prompt, ends in the background, and at the return all in front is read once', async () => {
  launch();
  await signIn(accounts.anna);
  await tap(screen.findByRole('tab', { name: 'Exchange' }));
  await tap(screen.findByTestId('pair-BTCUSDT'));
  await expectListeners(1);
  await allAnswered();
  const countBefore = (await sandbox.requests()).length;

  // Android pauses the application behind a permission or a picker, and iOS behind Face ID.
  turn(process.env.EXPO_OS === 'ios' ? 'inactive' : 'background');
  await quote('61000');
  turn('active');
  await screen.findAllByText(/61,000/);
  await expectListeners(1);
  expect(await sandbox.requests()).toHaveLength(countBefore);

  turn('inactive', 'background');
  sleepAnHour();
  // Timers may rest there, so it is a message that ends it.
  await quote('62000');
  await expectListeners(0);
  await quote('63000');
  turn('active');
  await screen.findAllByText(/63,000/);
  await expectListeners(1);
  await allAnswered();
  const requests = await sandbox.requests();
  const reads = requests
    .slice(0, requests.length - countBefore)
    .map(({ path, fields }) => `${path} ${JSON.stringify(fields)}`);
  expect(new Set(reads).size).toBe(reads.length);
});

test('a deal over whose confirmation the phone has slept is confirmed anew, at the terms that it has by then', async () => {
  launch();
  await signIn(accounts.anna);
  emit('url', { url: 'vorda://offer/2' });
  await fill(screen.findByLabelText('Amount to be paid'), '40');
  await tap(button('To have a deal'));
  await allAnswered();

  await sandbox.next({ path: '/v2/mobile/offer/offer', outcome: 'delay', seconds: 2 });
  await tap(button('Confirm'));
  turn('inactive', 'background');
  sleepAnHour();
  await sandbox.act('offerPrice', { id: 2, price: '100' });
  await allAnswered();
  turn('active');
  await screen.findByText(/changed from 80 USD to 100 USD/);
  expect(await sandbox.requests('/v2/mobile/order/create')).toHaveLength(0);

  await tap(button('Confirm'));
  await until(async () => expect((await sandbox.account(accounts.anna.email)).deals[0]).toMatchObject({ sum: '50' }));
});
