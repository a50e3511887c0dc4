import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Spinner } from '@/components/Spinner';
import { TopTab } from '@/components/tabs/TopTab';
import { useTranslate } from '@/core/localeService';
import { logEvent } from '@/core/reports/analytics';
import { useAppSelector, useIsDarkMode } from '@/store/hooks';

import { selectOpenPair } from '../../state/selectors';
import { GraphContainer } from './Graph';
import { MarketDepthContainer } from './MarkerDepth';

const CHARTS = ['stockChart', 'marketDepth'] as const;

export function ExchangeGraphTabsContainer() {
  const { main, last } = useAppSelector(selectOpenPair);
  const isDarkMode = useIsDarkMode();
  return <ExchangeGraphTabs pair={`${main}_${last}`} isDarkMode={isDarkMode} />;
}

/** A chart exists only while it is looked at: its page and its feed are too heavy to keep behind another tab. */
function ExchangeGraphTabs({ pair, isDarkMode }: { pair: string; isDarkMode: boolean }) {
  const t = useTranslate();
  const isFocused = useIsFocused();
  const [chosen, setChosen] = useState<(typeof CHARTS)[number]>('stockChart');

  useEffect(() => {
    logEvent(`exchange_graph_${pair}`);
  }, [pair]);

  if (!isFocused) return <Spinner style={styles.whole} />;
  return (
    <View key={`${pair} ${isDarkMode}`} style={styles.whole}>
      <View role="tablist" style={styles.choice}>
        {CHARTS.map((chart) => (
          <TopTab
            key={chart}
            title={t(`exchangeDetail.${chart}`)}
            isActive={chart === chosen}
            onPress={() => setChosen(chart)}
          />
        ))}
      </View>
      {chosen === 'stockChart' ? (
        <GraphContainer pair={pair} isDarkMode={isDarkMode} />
      ) : (
        <MarketDepthContainer isDarkMode={isDarkMode} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  choice: { flexDirection: 'row' },
});
