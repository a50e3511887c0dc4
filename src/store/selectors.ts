import { APPLE_ACCOUNT } from '@/core/appConfig/appConstants';

import type { PaymentSubject } from './settings/records';
import type { RootState } from './types';

export const selectIsDarkMode = (state: RootState) => state.persisted.isDarkMode;
/** Of the account that signed in last on this device; empty before the first sign-in. */
export const selectEmail = (state: RootState) => state.persisted.email;
/** Before the first sign-in, and for the stores' reviewers, the application has no P2P market and no exchange. */
export const selectIsReducedMode = ({ persisted: { email } }: RootState) => !email || email === APPLE_ACCOUNT;

export const selectIsAuthorized = (state: RootState) => state.settings.isAuthorized;
export const selectIsSigningOut = (state: RootState) => state.settings.isSigningOut;
export const selectUserId = (state: RootState) => state.settings.userId;
/** The user's id once the PIN has been entered; the id alone is restored before that. */
export const selectAccountId = ({ settings }: RootState) => (settings.isAuthorized ? settings.userId : null);
/** The language in lower case, as requests send it and the catalogs are named. */
export const selectLang = (state: RootState) => state.settings.language.toLowerCase();
/** The national currency in which values are shown. */
export const selectCurrency = (state: RootState) => state.settings.currency;
export const selectIsMoratorium = (state: RootState) => state.settings.isMoratorium;
export const selectMoratoriumReasons = (state: RootState) => state.settings.moratoriumReasons;

export const selectSubscriptionStatuses = (state: RootState) => state.settings.listCheckSubscribe;
/** How many ZOR the user may still sell; unknown until it has been loaded. */
export const selectZorLimit = (state: RootState) => state.settings.sumForSellZor.data?.limit;
export const selectIsPaying = (state: RootState) => state.settings.isPaying;
export const selectPaymentDoubt = (state: RootState, subject: PaymentSubject) => state.settings.paymentDoubts[subject];
export const selectIsZizTradingAvailable = (state: RootState) => state.settings.isTradingAvailable ?? true;

/** A PIN is on its way to the service, whatever it confirms. */
export const selectIsPinStepRunning = ({ pincode, deals, settings }: RootState) =>
  pincode.loading || pincode.isConfirming || deals.isLoadingConfirmPin || settings.isLoadingConfirmPin;

/** The user's second factors stand in the slice of the deals, whose release names one. */
export const selectUserGA = (state: RootState) => state.deals.userGA;
export const selectUserLoginGuard = (state: RootState) => state.deals.userLoginGuard;

export const selectHasCodeWord = (state: RootState) => state.app.hasCodeWord;
export const selectIsRequestingCode = (state: RootState) => state.app.loadingGenerateTwoFa;
export const selectPaymentMethods = (state: RootState) => state.app.paymentMethods;

export const selectPushToken = (state: RootState) => state.remotePushController.pushToken;
export const selectUnreadNotifications = (state: RootState) => state.notificationsUnreaded.unreadNotifications;
/** How many of the user's deals have unread messages. It stands here since the header of every screen shows it. */
export const selectUnreadDealsCount = (state: RootState) => state.deals.countUnreadedMessagesInOrders;
