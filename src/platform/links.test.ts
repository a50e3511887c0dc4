import { Linking } from 'react-native';

import { watchLinks } from './links';
import { reloadApp } from './reloadApp';

jest.mock('expo', () => ({ reloadAppAsync: async () => {} }));

const settle = () => new Promise((resolve) => setTimeout(resolve));

test('the link of a launch is followed once, and not again after a reload, but the next launch has its own', async () => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('vorda://order/57');
  const told: string[] = [];
  const start = async () => {
    const stop = watchLinks((url) => told.push(url));
    await settle();
    stop();
  };
  await start();
  reloadApp();
  await settle();
  await start();
  expect(told).toEqual(['vorda://order/57']);
  await start();
  expect(told).toHaveLength(2);
});
