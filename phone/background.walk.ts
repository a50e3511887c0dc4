import { accounts, allAnswered, emit, launch, sandbox, screen, signIn, tap, until } from './support/phone';

const BOOK = 'listBuyOrder_BTCUSDT_';

const turn = (...states: string[]) => {
  for (const state of states) emit('appStateDidChange', { app_state: state });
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
  const { now } = Date;
  Date.now = () => now() + 3_600_000;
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
