import { SALE_OFFER } from '../rules/offerSides';
import type { P2POffer } from './offerRecords';

/** An offer to sell 10 LTC at 80 USD, in deals of 10 to 400. */
export const anOffer = (fields: Partial<P2POffer> = {}): P2POffer => ({
  id: 7,
  type: SALE_OFFER,
  status: 1,
  status_name: 'Active',
  crypto_cur: 'LTC',
  currency: 'USD',
  country: 5,
  price: '80',
  user_id: 201,
  user: { name: 'Clara', online: true, amount_operations: 15, canceled_orders_count: 0 },
  canceled_orders_count: 0,
  is_suspicious: false,
  is_hidden: false,
  send_favorite: false,
  limit: true,
  limit_order_sum: ['10', '400'],
  limit_ccy: ['0.125', '5'],
  max_order_sum_real: '400',
  max_crypto_sum_real: '5',
  min_order_sum: '10',
  max_order_sum: '400',
  max_day_sum: null,
  max_day_sum_real: null,
  all_order_sum: '800',
  max_limit_sum: '10',
  limit_data: { total: '10', available: '10', complete: '0' },
  payment_types: {
    2: { id: 2, name: 'Cards', types: [{ payt_id: 21, payt_type_name: 'Debit card', payt_method: 2 }] },
  },
  rules: '',
  update_time: '2030-01-01 00:00:00',
  ...fields,
});
