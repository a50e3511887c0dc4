import type { AccountData } from './types';

// Not `hasCodeWord` and `isSupportPush`: a sign-in sets them before the new user's id, and a sign-out resets them itself.
export const storeAccountData = {
  app: ['codeWordCheckEnabled', 'unknownOutcomes'],
  notificationsUnreaded: 'all',
  favorites: 'all',
  blacklists: 'all',
  settings: [
    'isMoratorium',
    'endMoratoriumDate',
    'moratoriumReasons',
    'listCheckSubscribe',
    'sumForSellZor',
    'paymentDoubts',
    'isPaying',
    'isTradingAvailable',
    'zizAddress',
    'zorAddress',
    'isLoadingGetZizAddress',
    'isLoadingGetZorAddress',
    'isLoading',
    'loginHistory',
    'page',
    'lastPage',
    'activationKey',
    'qrCode',
    'numberPaperCode',
  ],
} satisfies AccountData;
