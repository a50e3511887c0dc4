import type { TextArguments, TextKey } from './textKeys';

const call = <Key extends TextKey>(key: Key, ...[values]: TextArguments<Key>) => ({ key, values });

// Checked by the compiler: each marked call must be refused.
export const calls = [
  call('app.done'),
  call('settings.deleteAccount?'),
  call('dealDetail.confirmDeal', { amount: '1', CCY: 'BTC', name: 'Ann', number: 7 }),
  // @ts-expect-error an unknown key
  call('app.finished'),
  // @ts-expect-error no values
  call('dealDetail.confirmDeal'),
  // @ts-expect-error a misspelt placeholder
  call('dealDetail.confirmDeal', { amount: '1', ccy: 'BTC', name: 'Ann', number: 7 }),
];
