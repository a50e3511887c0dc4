/*
 * Loads both sides of the order book for the open pair and draws them as a depth chart in a page
 * inside a frame. Until both sides are in the store, a spinner or a retry panel stands in for the
 * chart. App and page then talk in a fixed order: the page says `ready`, gets the settings,
 * answers `created`, and only then gets points. Each finished reading raises `reads`, which sends
 * the points once more.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';

import { useLoadOnFocus } from '@/components/hooks/useLoadOnFocus';
import { ErrorPanel } from '@/components/lists/ErrorPanel';
import { Spinner } from '@/components/Spinner';
import { useTranslate } from '@/core/localeService';
import type { ChartFrameHandle } from '@/platform/chartFrameTypes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/types';

import { getBothBookSides, getOrderBook } from '../../state/exchangeDetailSellBuy/exchangeDetailSellBuyActions';
import {
  selectAsks,
  selectBids,
  selectFailedSides,
  selectHasBothSides,
  selectKnownStatistics,
  selectOpenPair,
} from '../../state/selectors';
import { depthChartColors } from './chartColors';
import { ChartPage } from './ChartPage';
import { depthPoints, readPageMessage } from './chartRules';
import type { AppMessage, DepthChartSettings } from './protocol';

type Props = {
  main: string;
  last: string;
  isDarkMode: boolean;
  /** How often the book has been read. */
  reads: number;
  readPoints: () => ReturnType<typeof depthPoints>;
};

/**
 * The page multiplies `min` by ten until it passes `max` to place its lines, so `min` has to be a
 * power of ten for them to be round.
 */
const ZOR_AXIS = { min: 1000, max: 1_000_000_000 };

export function MarketDepthContainer({ isDarkMode }: { isDarkMode: boolean }) {
  const store = useStore<RootState>();
  const dispatch = useAppDispatch();
  const { main, last } = useAppSelector(selectOpenPair);
  const hasBook = useAppSelector(selectHasBothSides);
  const hasFailed = useAppSelector((state) => selectFailedSides(state).length > 0);
  // The trading tab rests meanwhile, and the book with it.
  const [reads, setReads] = useState(0);
  // One count for both sides, so a reading costs one redraw and not two.
  useLoadOnFocus(() =>
    Promise.all([dispatch(getOrderBook('sale')), dispatch(getOrderBook('buy'))]).then(() =>
      setReads((count) => count + 1),
    ),
  );
  // Reads the store when called instead of subscribing, so a change of the book in between neither
  // renders this again nor moves the chart.
  const readPoints = () => {
    const state = store.getState();
    return depthPoints(selectBids(state).glass, selectAsks(state).glass, selectKnownStatistics(state).price);
  };

  // The book is checked before the failure: a failed reading does not take away a chart whose two
  // sides are still held.
  if (!hasBook) {
    return hasFailed ? <ErrorPanel onRetry={() => dispatch(getBothBookSides())} /> : <Spinner style={styles.chart} />;
  }
  return <MarkerDepth main={main} last={last} isDarkMode={isDarkMode} reads={reads} readPoints={readPoints} />;
}

/** The order book as it is at the moment when the page has made its chart, and whenever it has been read again. */
function MarkerDepth({ main, last, isDarkMode, reads, readPoints }: Props) {
  const t = useTranslate();
  const frame = useRef<ChartFrameHandle>(null);
  const send = (message: AppMessage) => frame.current?.send(message);
  const [isDrawn, setIsDrawn] = useState(false);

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

  // An effect event sees the newest `readPoints` without being a dependency; otherwise that
  // function, new at each render, would send the points each time.
  const draw = useEffectEvent(() => send({ type: 'depthPoints', ...readPoints() }));
  useEffect(() => {
    // A reading that ends before the page has its chart is skipped here; `isDrawn` turning true
    // sends the points then.
    if (isDrawn) draw();
  }, [isDrawn, reads]);

  const onMessage = (text: string) => {
    const type = readPageMessage(text)?.type;
    if (type === 'ready') send({ type: 'depthChart', settings });
    if (type === 'created') setIsDrawn(true);
  };

  return (
    <View style={[styles.chart, { backgroundColor: colors.background }]}>
      <ChartPage ref={frame} title={t('exchangeDetail.marketDepth')} onMessage={onMessage} />
      {!isDrawn && <Spinner style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { flex: 1 },
});
