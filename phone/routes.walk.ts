import type * as AppStore from '@/appStore';
import { type RouteName, routeParents } from '@/core/routes';
import { sampleParams } from '@/Gallery/sampleParams';
import type * as WalletState from '@/Wallet/state';

import {
  accounts,
  allAnswered,
  complaints,
  expectNoBareText,
  inApp,
  launch,
  navigation,
  screen,
  signIn,
  until,
} from './support/phone';

test('every route opens', async () => {
  launch();
  await signIn(accounts.anna);
  const { store } = inApp<typeof AppStore>('@/appStore');
  store.dispatch(inApp<typeof WalletState>('@/Wallet/state').setWalletCurrency('BTC'));

  // The start-up, which signs out, is part of every walk.
  for (const name of Object.keys(routeParents).filter((name) => name !== 'AuthLoading') as RouteName[]) {
    navigation().showOnly('App', { screen: 'Tabs' });
    await screen.findByTestId('tab-bar');
    navigation().navigateByName(name, sampleParams[name]);
    await until(() => expect(navigation().getActiveRouteNames()).toContain(name));
    await allAnswered();
    expectNoBareText();
    expect({ name, complaints }).toEqual({ name, complaints: [] });
  }
});
