// The service's fees as they are shown. PZM and its pair are left out, and so is an entry without a name.
import { addSeparator, countDigitsForCcy, countDigitsForExchangeCommissions, trimSeparator } from '@/core/appHelpers';
import { add } from '@/core/decimal';
import type { CommissionParams } from '@/store/settings/records';

const shown = <Entry>(list: Entry[] | undefined, field: keyof Entry, hidden: string): Entry[] =>
  (Array.isArray(list) ? list : []).filter((entry) => {
    const name = entry?.[field];
    return typeof name === 'string' && name.toUpperCase() !== hidden;
  });

export const transferFigures = ({ input_output }: CommissionParams) =>
  shown(input_output, 'ccy', 'PZM').map((fee) => {
    const digits = countDigitsForCcy(fee.ccy);
    return {
      ticker: fee.ccy,
      confirmations: addSeparator(fee.minconf),
      minInput: trimSeparator(fee.min_input, digits),
      minOutput: trimSeparator(fee.min_output, digits),
      withdrawalFee: trimSeparator(add(fee.output_commission_exchange, fee.output_commission_node), digits),
    };
  });

export const p2pFigures = ({ p2p }: CommissionParams) =>
  shown(p2p, 'ccy', 'PZM').map(({ ccy, minsum }) => ({
    ticker: ccy,
    minSum: trimSeparator(minsum, countDigitsForCcy(ccy)),
  }));

export const exchangeFigures = ({ exchange }: CommissionParams) =>
  shown(exchange, 'pair', 'PZMBTC').map(({ pair, commission, minsum }) => ({
    pair,
    percent: trimSeparator(commission),
    minSum: trimSeparator(minsum, countDigitsForExchangeCommissions(pair)),
  }));
