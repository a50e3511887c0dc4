import { addBackHandler, setBackFallback } from './backKey';

const pressBack = () =>
  new Promise((resolve) => {
    addEventListener('popstate', resolve, { once: true });
    history.back();
  });

it("gives each press of the browser's back button to the newest handler that takes it", async () => {
  const calls: string[] = [];
  const handler = (name: string, consumes: boolean) => () => calls.push(name) > 0 && consumes;
  setBackFallback(handler('navigator', true));
  addBackHandler(handler('screen', false));
  const closeWindow = addBackHandler(handler('window', true));

  await pressBack();
  closeWindow();
  await pressBack();
  expect(calls).toEqual(['window', 'screen', 'navigator']);
  expect(history).toHaveLength(2);
});
