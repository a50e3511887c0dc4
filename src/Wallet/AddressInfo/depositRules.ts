import { coins } from '@/core/coins';
import type { Numeric } from '@/core/decimal';
import type { Translate } from '@/core/localeService';

export const hasMinimumInput = (ticker: string): boolean => !coins[ticker]?.takesAnyDeposit;

export const waitsForConfirmations = (ticker: string): boolean => coins[ticker]?.depositConfirmations !== 0;

export const countConfirmations = (ticker: string, minConfirmation: Numeric): Numeric =>
  coins[ticker]?.depositConfirmations || minConfirmation;

/** What a deposit must carry beside the address: empty when nothing, undefined while that can't be told. */
export function depositMemo(network: string | undefined, userId: number | null | undefined): string | undefined {
  if (network === undefined) return undefined;
  if (network !== 'TON') return '';
  return userId ? String(userId) : undefined;
}

/** How deposits of this coin get lost, where there is a known way. */
export function networkWarning(ticker: string, t: Translate): string | undefined {
  switch (ticker) {
    case 'ETH':
      return t('sendTransacrion.doNotSupportSendingFundsDirectlyContracts');
    case 'BNB':
      return t('sendTransacrion.weDoNotSupportSendingFundsDirectlyContract', { ccy1: 'Ethereum (ETH)', ccy2: ticker });
    case 'USDT':
      return t('sendTransacrion.beCarefulWeSupportUSDTOnBSC');
    case 'ZAZ':
      return t('sendTransacrion.coinsDoNotStackOnAddressesWithTheZazPrefix');
  }
  const networkName = coins[ticker]?.network;
  return (
    networkName && t('sendTransacrion.addressIsIntendedForCreditingTokensNetwork', { tokenName: ticker, networkName })
  );
}
