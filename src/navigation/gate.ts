// The one way in for every address from outside: a link, a tapped push, the browser's address.
import { getActiveRouteNames, getCurrentRoute, navigate } from '@/core/navigationService';
import type { ExchangePair } from '@/Exchange/state/records';
import { hasStoredPin, setDeeplinkCallback, setOwnDeeplinkCallback } from '@/PinCode/state';
import { changePushNotificationNewsModal } from '@/store/app/appActions';
import { selectIsAuthorized, selectIsReducedMode } from '@/store/selectors';
import type { AppThunk } from '@/store/types';
import { selectWalletCurrency, setWalletCurrency } from '@/Wallet/state';

import type { Destination } from './destinations';

type Route = Destination['route'];

const needsAccount: Route[] = ['Wallet', 'WalletDetail', 'DealDetail', 'MyOfferDetail'];
const absentInReducedMode: Route[] = [
  'P2P',
  'MyOfferDetail',
  'TradeOfferDetail',
  'DealDetail',
  'Exchange',
  'ExchangeDetail',
];

const nameOf = ({ mainCurrency, minorCurrency }: ExchangePair) => `${mainCurrency}/${minorCurrency}`;

const open =
  (destination: Destination): AppThunk =>
  (dispatch, getState) => {
    switch (destination.route) {
      case 'News':
        return void dispatch(changePushNotificationNewsModal(true, destination.params.title, destination.params.text));
      case 'ExchangeDetail': {
        const { pairs, pair: code } = getState().exchange;
        const { pairName, screen } = destination;
        const pair = pairs.find((candidate) => (pairName ? nameOf(candidate) === pairName : candidate.pair === code));
        return pair ? navigate('ExchangeDetail', { pair, screen }) : navigate('ExchangeHome');
      }
      case 'WalletDetail':
        if (destination.currency) dispatch(setWalletCurrency(destination.currency));
        return selectWalletCurrency(getState()) ? navigate('WalletDetail', destination.params) : navigate('Wallet');
      case 'DealDetail':
        return navigate('DealDetail', destination.params);
      case 'P2PDetail':
        return navigate('P2PDetail', destination.params);
      case 'MyOfferDetail':
      case 'TradeOfferDetail':
        return navigate(destination.route, destination.params);
      default:
        return navigate(destination.route);
    }
  };

const isAtPin = () => getActiveRouteNames().some((name) => name === 'PinCode' || name === 'AppBlocked');
const isInMainStack = () => getCurrentRoute()?.name === 'App';

/** What came during the start-up, the first-run screens or maintenance. A later one takes its place. */
let waiting: Destination | undefined;

/** The look-up of the PIN for the newest arrival, while it runs. Each waits for the one before, which keeps the order. */
let lookUp: Promise<boolean> | undefined;

async function isGuardedByPin(): Promise<boolean> {
  const own = (lookUp = Promise.resolve(lookUp).then(hasStoredPin));
  const isGuarded = await own;
  if (lookUp === own) lookUp = undefined;
  return isGuarded;
}

/** What has waited gives way to what is just arriving. */
const resume =
  (destination: Destination): AppThunk =>
  (dispatch) => {
    if (!lookUp) void dispatch(openFromOutside(destination));
  };

export const openFromOutside =
  (destination: Destination): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isGuarded = await isGuardedByPin();
    waiting = isInMainStack() ? undefined : destination;
    if (waiting) return;

    const goOn = () => dispatch(resume(destination));
    // What waits behind one account's PIN is not for the next.
    const waitForPin = () => void dispatch(isGuarded ? setOwnDeeplinkCallback(goOn) : setDeeplinkCallback(goOn));
    const isSignedIn = selectIsAuthorized(getState());
    if (isAtPin() || (isGuarded && !isSignedIn)) return waitForPin();

    const isReduced = selectIsReducedMode(getState());
    const isAbsent = isReduced && absentInReducedMode.includes(destination.route);
    if (!isSignedIn && (isAbsent || needsAccount.includes(destination.route))) {
      waitForPin();
      navigate('Auth');
    } else if (!isAbsent) dispatch(open(destination));
  };

/** To be called at each change of the screen. */
export const openWhatWaits = (): AppThunk => (dispatch) => {
  if (!waiting || !isInMainStack()) return;
  dispatch(resume(waiting));
  waiting = undefined;
};
