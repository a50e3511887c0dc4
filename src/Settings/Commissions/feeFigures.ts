// The service's fees as they are shown. PZM and its pair are left out, and so is an entry without a name.
import { addSeparator, countDigitsForCcy, countDigitsForExchangeCommissions, trimSeparator } from '@/core/appHelpers';
import { coins } from '@/core/coins';
import { add } from '@/core/decimal';
import type { CommissionParams } from '@/store/settings/records';

/**
 * Keeps the entries whose name is a string and not hidden. The name is put in upper case only for
 * `isHidden`; the entry itself goes on unchanged. Anything but an array counts as an empty list.
 */
const shown = <Entry>(
  list: Entry[] | undefined,
  field: keyof Entry,
  isHidden: (name: string) => boolean | undefined,
): Entry[] =>
  (Array.isArray(list) ? list : []).filter((entry) => {
    // An entry can be null despite its type; it then yields undefined and is dropped below.
    const name = entry?.[field];
    return typeof name === 'string' && !isHidden(name.toUpperCase());
  });

/**
 * The two parts of the withdrawal fee are added before the decimals are cut. With two decimals,
 * 0.006 and 0.006 give 0.01, whereas cutting each first would give 0.
 */
export const transferFigures = ({ input_output }: CommissionParams) =>
  shown(input_output, 'ccy', (ticker) => ticker === 'PZM').map((fee) => {
    const digits = countDigitsForCcy(fee.ccy);
    return {
      ticker: fee.ccy,
      confirmations: addSeparator(fee.minconf),
      minInput: trimSeparator(fee.min_input, digits),
      minOutput: trimSeparator(fee.min_output, digits),
      withdrawalFee: trimSeparator(add(fee.output_commission_exchange, fee.output_commission_node), digits),
    };
  });

/**
 * A ticker that `coins` does not know gives undefined here and so stays visible.
 */
export const p2pFigures = ({ p2p }: CommissionParams) =>
  shown(p2p, 'ccy', (ticker) => coins[ticker]?.hasDealsOnly).map(({ ccy, minsum }) => ({
    ticker: ccy,
    minSum: trimSeparator(minsum, countDigitsForCcy(ccy)),
  }));

export const exchangeFigures = ({ exchange }: CommissionParams) =>
  shown(exchange, 'pair', (pair) => pair === 'PZMBTC').map(({ pair, commission, minsum }) => ({
    pair,
    percent: trimSeparator(commission),
    minSum: trimSeparator(minsum, countDigitsForExchangeCommissions(pair)),
  }));
