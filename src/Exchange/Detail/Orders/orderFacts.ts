import type { ExchangeOrder } from '../../state/records';

export function tickersOf({ pairName }: ExchangeOrder) {
  const [main = '', last = ''] = pairName.split('/');
  return { main, last };
}
