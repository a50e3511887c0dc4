import { runInNewContext } from 'node:vm';

import type { AppMessage, PageMessage } from '@/Exchange/Detail/Graph/protocol';

import { accounts, device, inApp, launch, sandbox, screen, signIn, tap, until } from './support/phone';

const tab = (name: string) => screen.findByRole('tab', { name });

/** Plays the page inside the chart's web view: it runs the scripts that the application injects, and posts texts. */
async function playChartPage() {
  const heard: AppMessage[] = [];
  const { Commands } = inApp<{ Commands: { injectJavaScript: (view: unknown, script: string) => void } }>(
    'react-native-webview/lib/RNCWebViewNativeComponent',
  );
  Commands.injectJavaScript = (_, script) =>
    runInNewContext(script, { receive: (message: AppMessage) => heard.push(message) });

  await screen.findByLabelText('Stock chart');
  const report = (event: string, nativeEvent: object) =>
    screen.getByLabelText('Stock chart').props[event]({ nativeEvent });
  const post = (message: PageMessage) => report('onMessage', { data: JSON.stringify(message) });
  return { heard, report, post };
}

test("a pair's four tabs open, and the chart's page gets its candles and follows no link", async () => {
  launch();
  await signIn(accounts.anna);
  await tap(tab('Exchange'));
  await tap(screen.findByTestId('pair-BTCUSDT'));
  await screen.findByText('60,300');
  await tap(tab('Orders'));
  await screen.findByText('No active orders');
  await tap(tab('Deals'));
  await screen.findByText('BTC Amount');
  await tap(tab('Graph'));

  const { heard, report, post } = await playChartPage();
  post({ type: 'ready' });
  const hasFullScreen = process.env.EXPO_OS === 'ios';
  expect(heard).toMatchObject([{ type: 'priceChart', settings: { symbol: 'BTC_USDT' } }]);
  expect(heard[0]?.type === 'priceChart' && 'modalButton' in heard[0].settings).toBe(hasFullScreen);

  const series = { symbolInfo: { name: 'BTC_USDT' }, resolution: '240' };
  const periodParams = { to: Math.ceil(Date.now() / 1000), firstDataRequest: true };
  post({ type: 'getBars', data: { ...series, id: 1, periodParams } });
  await until(() => expect(heard[1]).toHaveProperty('bars.1999.close', 60_000));

  post({ type: 'subscribeBars', data: series });
  await until(async () => expect(await sandbox.listeners('lastChartUpdateWeb_BTCUSDT_1H')).toBe(1));
  await sandbox.act('order', { side: 'buy', price: '60100', sum: '0.1' });
  await until(() => expect(heard[2]).toMatchObject({ type: 'onRealtimeCallback', bar: { close: 60_100 } }));

  report('onShouldStartLoadWithRequest', { url: 'about:blank', lockIdentifier: 1 });
  expect(device.mayLoadPage).toBe(true);
  report('onShouldStartLoadWithRequest', { url: 'https://example.com/', lockIdentifier: 2 });
  expect(device.mayLoadPage).toBe(false);
});
