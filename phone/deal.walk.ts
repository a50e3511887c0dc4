import {
  accounts,
  allAnswered,
  button,
  enterPin,
  expectNoBareText,
  launch,
  pressBack,
  sandbox,
  signIn,
  tap,
  tapPush,
} from './support/phone';

const { anna } = accounts;

test('a push opens a deal, the back key leaves the bank warning standing, and the PIN releases', async () => {
  await sandbox.act('paidDeal');
  launch();
  await signIn(anna);
  await allAnswered();

  tapPush({ type: 'CHAT_ADD_MESSAGE', orderId: '1' });
  await button('Clear');
  pressBack();
  await tap(button('Clear'));
  await button('Report Payment');
  expectNoBareText();

  tapPush({ type: 'CHAT_ADD_MESSAGE', orderId: '57' });
  await tap(button('Confirm receipt of payment'));
  await tap(button('Confirm'));
  await enterPin(anna.pin);
  await button('Leave feedback');
  expectNoBareText();
});
