import { RootToast } from '@/core/toast';
import { createStore } from '@/createStore';
import { failure, refusal, serve } from '@/store/fakeService';

import { pay, purchaseIdOf, watchPurchase } from './payment';
import type { Purchase } from './records';

jest.mock('@/core/api/http');
afterEach(RootToast.hide);

const subscription: Purchase = { name: 'trader_ziz_btc', mode: 'direct' };
const zor: Purchase = { name: 'infoBuy', countBTC: '0.01', countZOR: '5' };

test.each([
  [subscription, failure({ params: 'Closed today' }), 'Closed today'],
  [subscription, refusal({ code: 7, data: 'Closed today' }), 'Closed today'],
  [subscription, failure({ code: 423 }), 'Something went wrong'],
  [zor, refusal({ code: 421 }), 'Something went wrong'],
  [subscription, refusal({ code: 421, params: 'Has its own view' }), undefined],
  [zor, refusal({ code: 423 }), undefined],
  [zor, failure({ code: 666 }, 503), undefined],
])('beside the dialog of %j, the reply %j shows %j', async (purchase, reply, message) => {
  const stop = watchPurchase(purchaseIdOf(purchase), () => {});
  serve({ '/subscribe': reply });
  await createStore().dispatch(pay(purchase));
  stop();
  expect(RootToast.current()?.message).toBe(message);
});
