import { accounts, allAnswered, button, expectNoBareText, launch, sandbox, screen, signIn, tap } from './support/phone';

const { anna } = accounts;

test('the gauge is drawn, and a screen reader puts the languages in order', async () => {
  launch();
  await signIn(anna);
  await tap(screen.findByRole('tab', { name: 'Profile' }));
  await tap(screen.findByRole('tab', { name: 'Statistics' }));
  await screen.findByText('Rating:');
  expectNoBareText();

  await tap(screen.findByRole('tab', { name: 'Personal data' }));
  await tap(button('Change personal details'));
  await allAnswered();
  const row = await screen.findByRole('adjustable', { name: 'Portuguese' });
  row.props.onAccessibilityAction({ nativeEvent: { actionName: 'increment' } });
  await tap(button('Save'));
  await screen.findByText('English, Portuguese, Russian');
  expect((await sandbox.account(anna.email)).profile.languages).toEqual(['EN', 'PT', 'RU']);
});
