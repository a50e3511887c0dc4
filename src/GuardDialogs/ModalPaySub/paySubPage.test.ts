import { translate } from '@/core/localeService';
import type { SubscriptionKind } from '@/store/settings/records';

import { paySubPage, type PaySubProgress } from './paySubPage';
import type { PaySubSubject } from './records';

const gate = (name: SubscriptionKind): PaySubSubject => ({ name, mode: 'gate' });
const direct = (name: SubscriptionKind): PaySubSubject => ({ name, mode: 'direct' });
const zor: PaySubSubject = { name: 'infoBuy', countBTC: '0.0005', countZOR: '0.05' };

const paid = { hasProceeded: true, answer: { success: true } };
const refused = (code?: number) => ({ hasProceeded: true, answer: { success: false, code } });

function read(subject: PaySubSubject, progress: PaySubProgress) {
  const { title, lines, button } = paySubPage(subject, progress, translate);
  return [title, ...lines.map((line) => (typeof line === 'string' ? line : line.figure)), button.title].join(' | ');
}

describe('paySubPage', () => {
  it.each<[PaySubSubject, PaySubProgress, string, string]>([
    [gate('seller_ziz_btc'), {}, 'Explanation', 'proceed'],
    [gate('seller_ziz_btc'), { hasProceeded: true }, 'Confirmation', 'pay'],
    [gate('seller_ziz_btc'), { answer: { success: true } }, 'Success', 'close'],
    [direct('seller_ziz_btc'), {}, 'Confirmation', 'pay'],
    [direct('seller_ziz_btc'), refused(421), 'Confirmation', 'pay'],
    [gate('seller_ziz_p2p'), refused(421), 'Confirmation', 'pay'],
    [direct('trader_ziz_usdt'), refused(421), 'TradersOnly', 'goToLink'],
    [gate('trader_ziz_p2p'), refused(423), 'InsufficientBalance', 'goToWallet'],
    [gate('trader_ziz_p2p'), refused(), 'Confirmation', 'pay'],
    [direct('trader_ziz_btc'), { answer: { success: true, code: 423 } }, 'Success', 'close'],
    [{ name: 'noExchange' }, {}, 'Explanation', 'goToBuySub'],
    [zor, {}, 'Confirmation', 'pay'],
    [zor, refused(421), 'Confirmation', 'pay'],
    [zor, refused(423), 'InsufficientBalance', 'goToWallet'],
    [zor, { answer: { success: true, code: 423 } }, 'Success', 'close'],
  ])('%j at %j is the view %s, whose button does %s', (subject, progress, view, action) => {
    expect(paySubPage(subject, progress, translate)).toMatchObject({ view, button: { action } });
  });

  it.each<[PaySubSubject, PaySubProgress, RegExp]>([
    [gate('seller_ziz_usdt'), {}, /^Exchange is impossible! \| To sell ZIZ.* \| 0,0001 BTC \| .* in this pair /],
    [gate('trader_ziz_btc'), {}, /^Unable to create an order! \| Only BTC Traders can create .* \| 0,001 BTC \| per /],
    [gate('trader_ziz_p2p'), {}, /Only P2P Traders can create .* \| A charitable contribution is also required\. \|/],
    [gate('trader_ziz_usdt'), { hasProceeded: true }, /^Confirm\? .* 0,001 BTC \| Confirm charitable .* \| YES$/],
    [direct('trader_ziz_btc'), {}, /^Confirm charitable .* paired with BTC for 1 month\. \| YES$/],
    [direct('trader_ziz_usdt'), refused(), /paired with USDT for 1 month\. \| YES$/],
    [gate('trader_ziz_p2p'), refused(421), /in the bot\. \| 0,001 BTC \| per month \| MORE DETAILS$/],
    [direct('trader_ziz_usdt'), refused(421), /Only USDT Traders can make .* \| The charitable contribution amount/],
    [direct('seller_ziz_p2p'), refused(423), /^Error! .* at least \| 0,0001 BTC \| TO WALLET$/],
    [gate('trader_ziz_usdt'), paid, /create limit orders \| ZIZ\/USDT \| within 1 month! \| TO TRADING$/],
    [direct('trader_ziz_btc'), paid, /create orders \| ZIZ\/BTC \| within 1 month! \| OK$/],
    [zor, refused(423), /wallet by \| 0\.0005 BTC \| TO WALLET$/],
  ])('%j at %j reads %s', (subject, progress, texts) => {
    expect(read(subject, progress)).toMatch(texts);
  });
});
