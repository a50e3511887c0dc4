import type { SubscriptionKind } from '@/store/settings/records';

/** A gate first explains why an action was refused; opened directly, the dialog starts at the confirmation. */
export type PaySubMode = 'gate' | 'direct';

/** What a trading screen may find unpaid: a ZIZ subscription, or the limit for selling ZOR. */
export type PaySubGate = SubscriptionKind | 'noExchange';

export type SubscriptionPurchase = {
  name: SubscriptionKind;
  mode: PaySubMode;
  /** The user was shown that it runs, and wants it for longer. Otherwise it is wanted once, whichever device pays. */
  isRenewal?: boolean;
};
export type ZorPurchase = { name: 'infoBuy'; countBTC: string; countZOR: string };
export type Purchase = SubscriptionPurchase | ZorPurchase;

/** What the dialog is about. The ZOR gate sells nothing itself: it points to the settings. */
export type PaySubSubject = Purchase | { name: 'noExchange' };

type PaySubView = 'Explanation' | 'Confirmation' | 'InsufficientBalance' | 'TradersOnly' | 'UnknownOutcome' | 'Success';

export type PaySubAction = 'proceed' | 'pay' | 'goToWallet' | 'goToLink' | 'goToBuySub' | 'lookUp' | 'close';

/** A sentence, or an amount or a pair in large type. */
export type PaySubLine = string | { figure: string; isBlue?: boolean };

/** One view, ready to be drawn. */
export type PaySubPage = {
  view: PaySubView;
  coin: 'ZIZ' | 'ZOR';
  title: string;
  lines: PaySubLine[];
  button: { title: string; action: PaySubAction };
};
