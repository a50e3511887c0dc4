/*
 * Turns the page's questions into messages and leads the answers back to callbacks. Each method
 * sets its handler before it sends, and a new handler replaces the one before. Answers about bars
 * also carry the number of their question, so a late one is told apart.
 */
import type { Bar, ChartSymbol, PeriodParams } from '../protocol';
import { barSizeOf } from '../resolutions';
import { on, send } from './bridge';

let lastRequest = 0;

/** The chart's questions to the application. Only the answer to the last question of a kind is heard. */
export const datafeed = {
  resolveSymbol(symbolName: string, onResolved: (symbol: ChartSymbol) => void): void {
    on('onSymbolResolvedCallback', ({ symbol }) => onResolved(symbol));
    send({ type: 'resolveSymbol', data: { symbolName } });
  },

  getBars(
    symbolInfo: ChartSymbol,
    resolution: string,
    periodParams: PeriodParams,
    onHistory: (bars: Bar[]) => void,
    onError: () => void,
  ): void {
    const id = ++lastRequest;
    on('onHistoryCallback', (answer) => answer.id === id && onHistory(answer.bars));
    on('onErrorCallback', (answer) => answer.id === id && onError());
    send({ type: 'getBars', data: { id, symbolInfo, resolution, periodParams } });
  },

  subscribeBars(symbolInfo: ChartSymbol, resolution: string, onBar: (bar: Bar) => void): void {
    // Live bars come in the size they are stored in, so a resolution of 15 minutes listens for
    // bars of five.
    on('onRealtimeCallback', ({ size, bar }) => size === barSizeOf(resolution) && onBar(bar));
    send({ type: 'subscribeBars', data: { symbolInfo, resolution } });
  },

  unsubscribeBars(): void {
    // A bar already on its way finds this empty handler.
    on('onRealtimeCallback', () => undefined);
    send({ type: 'unsubscribeBars' });
  },
};
