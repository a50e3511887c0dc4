import type { AccountData } from './types';

// Not `hasCodeWord` and `isSupportPush`: a sign-in sets them before the new user's id, and a sign-out resets them itself.
export const storeAccountData = {
  // The busy flags too: the next user must not wait for an answer to this one.
  app: [
    'codeWordCheckEnabled',
    'unknownOutcomes',
    'loadingCreateCodeWord',
    'loadingCheckCodeWord',
    'loadingGenerateTwoFa',
  ],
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
    'isLoadingConfirmPin',
    'loadingActivateGA',
    'loadingDeactivateGA',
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
