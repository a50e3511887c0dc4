import type { Translate } from '@/core/localeService';
import type { PaymentReply } from '@/store/settings/records';

import type { PaySubLine, PaySubPage, PaySubSubject, Purchase, SubscriptionPurchase, ZorPurchase } from './records';
import { subscriptionTexts } from './subscriptionTexts';

const NOT_A_TRADER = 421;
const NOT_ENOUGH_BTC = 423;

export type PaySubProgress = {
  /** The user has gone on from a gate's explanation. */
  hasProceeded?: boolean;
  /** The last reply to the payment. */
  answer?: PaymentReply;
};

/** Whether the dialog explains a refusal with this code by a view of its own. */
export const hasViewFor = ({ name }: Purchase, code: number | undefined): boolean =>
  code === NOT_ENOUGH_BTC || (code === NOT_A_TRADER && name !== 'infoBuy' && !!subscriptionTexts[name].tradersOnly);

type Content = Omit<PaySubPage, 'coin'>;

/** It has no YES, so that the same tap can't pay again. */
const unknownOutcomeContent = (price: PaySubLine, lookUpTitle: string, t: Translate): Content => ({
  view: 'UnknownOutcome',
  title: t('added.paymentUnconfirmed'),
  lines: [price],
  button: { title: lookUpTitle, action: 'lookUp' },
});

function subscriptionContent(
  { name, mode }: SubscriptionPurchase,
  { hasProceeded, answer }: PaySubProgress,
  t: Translate,
): Content {
  const texts = subscriptionTexts[name];
  const price = { figure: texts.price };
  const isGate = mode === 'gate';

  if (answer?.isUnknown) return unknownOutcomeContent(price, t('settings.subsZiz'), t);
  if (answer?.success)
    return {
      view: 'Success',
      title: t('settings.successTransaction'),
      lines: [t(texts.success[mode]), { figure: texts.place }, t('settings.longSub')],
      button: { title: t(isGate ? 'settings.goToTrade' : 'settings.okay'), action: 'close' },
    };
  if (answer?.code === NOT_ENOUGH_BTC)
    return {
      view: 'InsufficientBalance',
      title: t('settings.error'),
      lines: [t('settings.dontHaveBTC'), price],
      button: { title: t('settings.toWallet'), action: 'goToWallet' },
    };
  if (answer?.code === NOT_A_TRADER && texts.tradersOnly)
    return {
      view: 'TradersOnly',
      title: t('settings.impossiblePay'),
      lines: [...texts.tradersOnly[mode].map((key) => t(key)), price, t('settings.mounth')],
      button: { title: t('settings.details'), action: 'goToLink' },
    };
  if (isGate && !hasProceeded)
    return {
      view: 'Explanation',
      title: t(texts.refusal),
      lines: [...texts.reasons.map((key) => t(key)), price, t(texts.period)],
      button: { title: t('settings.goToDonat'), action: 'proceed' },
    };
  return {
    view: 'Confirmation',
    title: t(isGate ? 'settings.uWantBuy' : 'settings.uWannaPay'),
    lines: [t('settings.loseMoney'), price, t(isGate ? 'settings.uWannaPay' : texts.promise)],
    button: { title: t('settings.yes'), action: 'pay' },
  };
}

function zorPurchaseContent({ countBTC, countZOR }: ZorPurchase, { answer }: PaySubProgress, t: Translate): Content {
  const price = { figure: `${countBTC} BTC` };
  const limit = { figure: `${countZOR} ZOR` };

  if (answer?.isUnknown) return unknownOutcomeContent(price, t('settings.subZor'), t);
  if (answer?.success)
    return {
      view: 'Success',
      title: t('settings.successTransaction'),
      lines: [t('settings.textModalSubZorPart3'), limit],
      button: { title: t('settings.okay'), action: 'close' },
    };
  if (answer?.code === NOT_ENOUGH_BTC)
    return {
      view: 'InsufficientBalance',
      title: t('settings.error'),
      lines: [t('settings.textModalSubZorPart4'), price],
      button: { title: t('settings.toWallet'), action: 'goToWallet' },
    };
  return {
    view: 'Confirmation',
    title: t('settings.uWantBuy'),
    lines: [
      t('settings.loseMoney'),
      price,
      t('settings.subZorBuy'),
      { ...limit, isBlue: true },
      t('settings.uWannaPay'),
    ],
    button: { title: t('settings.yes'), action: 'pay' },
  };
}

const zorGateContent = (t: Translate): Content => ({
  view: 'Explanation',
  title: t('settings.noTrade'),
  lines: [t('settings.textModalSubZorPart1'), { figure: '0,0001 BTC' }, t('settings.textModalSubZorPart2')],
  button: { title: t('settings.goToDonat'), action: 'goToBuySub' },
});

/** What the dialog shows at this point of a payment. */
export function paySubPage(subject: PaySubSubject, progress: PaySubProgress, t: Translate): PaySubPage {
  if (subject.name === 'noExchange') return { coin: 'ZOR', ...zorGateContent(t) };
  if (subject.name === 'infoBuy') return { coin: 'ZOR', ...zorPurchaseContent(subject, progress, t) };
  return { coin: 'ZIZ', ...subscriptionContent(subject, progress, t) };
}
