import { BUY_ORDER } from '../../../rules/tradeSides';
import type { ExchangeOrder } from '../../../state/records';

export const purchase: ExchangeOrder = {
  id: 7,
  type: BUY_ORDER,
  pair: 'ZAZUSDT',
  pairName: 'ZAZ/USDT',
  sum: '40',
  balance: '40',
  price: '2.5',
  price_sum: '100',
  commission: '0.25',
  hide: false,
  time: '',
  ord_create_time: '',
};
