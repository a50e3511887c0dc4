import type { Numeric } from '@/core/decimal';
import type { Translate } from '@/core/localeService';

const WITHOUT_MINIMUM = ['BTC', 'LTC', 'WBTC', 'BNB'];
const BSC_TOKENS = ['SUSHI', 'CAKE', 'SHIB', 'BTT', 'BAT', 'IBT'];

export const hasMinimumInput = (ticker: string): boolean => !WITHOUT_MINIMUM.includes(ticker);

export const waitsForConfirmations = (ticker: string): boolean => ticker !== 'EVER';

export const countConfirmations = (ticker: string, minConfirmation: Numeric): Numeric =>
  ticker === 'ZOR' ? 1 : minConfirmation;

/** What a deposit must carry beside the address: empty when nothing, undefined while that can't be told. */
export function depositMemo(network: string | undefined, userId: number | null | undefined): string | undefined {
  if (network === undefined) return undefined;
  if (network !== 'TON') return '';
  return userId ? String(userId) : undefined;
}

/** How deposits of this coin get lost, where there is a known way. */
export function networkWarning(ticker: string, t: Translate): string | undefined {
  const onlyOn = (networkName: string) =>
    t('sendTransacrion.addressIsIntendedForCreditingTokensNetwork', { tokenName: ticker, networkName });

  switch (ticker) {
    case 'ETH':
      return t('sendTransacrion.doNotSupportSendingFundsDirectlyContracts');
    case 'BNB':
      return t('sendTransacrion.weDoNotSupportSendingFundsDirectlyContract', { ccy1: 'Ethereum (ETH)', ccy2: ticker });
    case 'USDT':
      return t('sendTransacrion.beCarefulWeSupportUSDTOnBSC');
    case 'ZAZ':
      return t('sendTransacrion.coinsDoNotStackOnAddressesWithTheZazPrefix');
    case 'WBTC':
      return onlyOn('ERC-20');
    default:
      return BSC_TOKENS.includes(ticker) ? onlyOn('BSC') : undefined;
  }
}
