import { useRef } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { ErrorPanel } from '@/components/lists/ErrorPanel';
import { Spinner } from '@/components/Spinner';
import { useTranslate } from '@/core/localeService';
import type { ChartFrameHandle } from '@/platform/chartFrameTypes';

import { priceChartColors } from './chartColors';
import { ChartPage } from './ChartPage';
import { chartLocale, readPageMessage } from './chartRules';
import { type AppMessage, HEADER_HEIGHT, type PriceChartSettings } from './protocol';
import { useBarFeed } from './useBarFeed';

export type ExchangeGraphProps = {
  /** The symbol name: "BTC_USDT". */
  pair: string;
  language: string;
  isDarkMode: boolean;
  /** This is the chart on the full screen. */
  isModalOpen: boolean;
  setModalOpen: (isOpen: boolean) => void;
};

/** The price chart. Its page is set up once, so another pair, language or theme needs another `key`. */
export function ExchangeGraph({ pair, language, isDarkMode, isModalOpen, setModalOpen }: ExchangeGraphProps) {
  const t = useTranslate();
  const frame = useRef<ChartFrameHandle>(null);
  const send = (message: AppMessage) => frame.current?.send(message);
  const { status, hear, refresh } = useBarFeed(pair, send);

  const colors = priceChartColors(isDarkMode);
  const modalButton = { label: t(isModalOpen ? 'added.close' : 'added.fullScreen'), isModalOpen };
  const settings: PriceChartSettings = {
    symbol: pair,
    interval: '1H',
    locale: chartLocale(language),
    colors,
    labels: { volume: t('exchangeGraph.volume'), noData: t('pesonalDate.noData'), newest: t('added.newestCandles') },
    modalButton: Platform.OS === 'android' ? undefined : modalButton,
  };

  const onMessage = (text: string) => {
    const message = readPageMessage(text, pair);
    if (message?.type === 'ready') send({ type: 'priceChart', settings });
    else if (message?.type === 'modal') setModalOpen(!isModalOpen);
    else if (message) hear(message);
  };

  const ground = { backgroundColor: colors.background };
  return (
    <View style={[styles.chart, ground]}>
      <ChartPage ref={frame} title={t('exchangeDetail.stockChart')} onMessage={onMessage} />
      {status !== 'shown' && (
        <View style={[styles.cover, ground]}>
          {status === 'failed' ? <ErrorPanel onRetry={refresh} /> : <Spinner />}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { flex: 1 },
  cover: { position: 'absolute', top: HEADER_HEIGHT, right: 0, bottom: 0, left: 0, justifyContent: 'center' },
});
