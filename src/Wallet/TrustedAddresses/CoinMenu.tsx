import { useEffect, useRef } from 'react';
import { ScrollView, Text, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { keyboardShouldPersistTaps, window } from '@/core/config';
import { useIsDarkMode } from '@/store/hooks';

import { trustedAddressesStyles as styles } from './trustedAddressesStyles';

type Props = {
  /** By ticker in upper case. */
  counts: Record<string, number>;
  shownCcy: string;
  onChoose: (ccy: string) => void;
};

export function CoinMenu({ counts, shownCcy, onChoose }: Props) {
  const isDark = useIsDarkMode();
  const stripRef = useRef<ScrollView>(null);
  const entriesRef = useRef<View>(null);
  const shownRef = useRef<View>(null);
  const tickers = Object.keys(counts).filter((ticker) => ticker !== 'PZM');
  const shownIndex = tickers.indexOf(shownCcy.toUpperCase());

  // Keeps the shown coin in the middle, so that its neighbours are within reach of a mouse too.
  useEffect(() => {
    if (shownIndex < 0 || !entriesRef.current) return;
    shownRef.current?.measureLayout(entriesRef.current, (left, _top, entryWidth) =>
      stripRef.current?.scrollTo({ x: Math.max(0, left + (entryWidth - window.width) / 2) }),
    );
  }, [shownIndex]);

  return (
    <ScrollView
      ref={stripRef}
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps={keyboardShouldPersistTaps}
      style={[styles.menu, isDark && darkModeStyles.darkBlueLineBottom]}
    >
      <View ref={entriesRef} role="tablist" collapsable={false} style={styles.menuEntries}>
        {tickers.map((ticker, index) => {
          const isShown = index === shownIndex;
          return (
            <Touchable
              key={ticker}
              ref={isShown ? shownRef : undefined}
              adjoins
              role="tab"
              aria-selected={isShown}
              onPress={() => onChoose(ticker.toLowerCase())}
              style={[
                styles.menuEntry,
                isShown && styles.shownMenuEntry,
                isShown && isDark && darkModeStyles.tabLineBottomColor,
              ]}
            >
              <Text
                style={[
                  styles.menuLabel,
                  isShown && styles.shownMenuLabel,
                  isDark && (isShown ? darkModeStyles.textWhiteColor : darkModeStyles.secondaryTextColor),
                ]}
              >
                {`${ticker} (${counts[ticker] ?? 0})`}
              </Text>
            </Touchable>
          );
        })}
      </View>
    </ScrollView>
  );
}
