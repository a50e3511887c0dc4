import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';

import { useTranslate } from '@/core/localeService';
import type { ChartFrameHandle } from '@/platform/chartFrameTypes';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/types';

import { selectAsks, selectBids, selectOpenPair, selectStatistics } from '../../state/selectors';
import { depthChartColors } from './chartColors';
import { ChartPage } from './ChartPage';
import { depthPoints, readPageMessage } from './chartRules';
import type { AppMessage, DepthChartSettings } from './protocol';

type Props = { main: string; last: string; isDarkMode: boolean; readPoints: () => ReturnType<typeof depthPoints> };

const ZOR_AXIS = { min: 1000, max: 1_000_000_000 };

export function MarketDepthContainer({ isDarkMode }: { isDarkMode: boolean }) {
  const store = useStore<RootState>();
  const { main, last } = useAppSelector(selectOpenPair);
  const readPoints = () => {
    const state = store.getState();
    return depthPoints(selectBids(state).glass, selectAsks(state).glass, selectStatistics(state).price);
  };
  return <MarkerDepth main={main} last={last} isDarkMode={isDarkMode} readPoints={readPoints} />;
}

/** The order book as it is at the moment when the page has made its chart. */
function MarkerDepth({ main, last, isDarkMode, readPoints }: Props) {
  const t = useTranslate();
  const frame = useRef<ChartFrameHandle>(null);
  const send = (message: AppMessage) => frame.current?.send(message);

  const colors = depthChartColors(isDarkMode);
  const settings: DepthChartSettings = {
    main,
    last,
    colors,
    labels: {
      buy: t('exchangeGraph.buy'),
      sale: t('exchangeGraph.sale'),
      price: t('exchangeGraph.price'),
      noData: t('pesonalDate.noData'),
    },
    logarithmic: main === 'ZOR' ? ZOR_AXIS : undefined,
  };

  const onMessage = (text: string) => {
    const type = readPageMessage(text)?.type;
    if (type === 'ready') send({ type: 'depthChart', settings });
    if (type === 'created') send({ type: 'depthPoints', ...readPoints() });
  };

  return (
    <View style={[styles.chart, { backgroundColor: colors.background }]}>
      <ChartPage ref={frame} title={t('exchangeDetail.marketDepth')} onMessage={onMessage} />
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { flex: 1 },
});
