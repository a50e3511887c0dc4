/*
 * Draws the row of tabs at the bottom, one CustomTab for each name it is given. The names, the
 * active index and the press handler come from the parent, while labels and icons come from a
 * table here. The whole bar is left out while the Android keyboard is open.
 */
import { useEffect, useState } from 'react';
import { Keyboard, Platform, StyleSheet, View } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { useInsets } from '@/components/windows/useInsets';
import { useTranslate } from '@/core/localeService';
import type { TabName } from '@/core/routes';
import { useIsDarkMode } from '@/store/hooks';

import { CustomTab } from './CustomTab';

/**
 * A TabName without an entry here fails to compile.
 */
const looks = {
  P2P: { label: 'components.p2pMarketplace', iconName: 'p2p' },
  Exchange: { label: 'components.exchange', iconName: 'chart' },
  Wallet: { label: 'components.wallet', iconName: 'wallet' },
  Profile: { label: 'components.profile', iconName: 'user' },
  Settings: { label: 'components.settings', iconName: 'setting' },
} as const satisfies Record<TabName, object>;

/** Android lifts the bar onto the keyboard, where it would only take room. */
function useIsOnKeyboard() {
  const [isOnKeyboard, setOnKeyboard] = useState(false);
  useEffect(() => {
    // Elsewhere no listener is added and the state stays false.
    if (Platform.OS !== 'android') return undefined;
    const shown = Keyboard.addListener('keyboardDidShow', () => setOnKeyboard(true));
    const hidden = Keyboard.addListener('keyboardDidHide', () => setOnKeyboard(false));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  return isOnKeyboard;
}

/**
 * activeIndex counts within tabs, not within looks: with Wallet, Profile and Settings alone, 0
 * marks Wallet.
 */
type Props = { tabs: TabName[]; activeIndex: number; onPress: (tab: TabName) => void };

export function CustomBottomTabs({ tabs, activeIndex, onPress }: Props) {
  const t = useTranslate();
  const isDark = useIsDarkMode();
  const { bottom } = useInsets();
  // Keep other hooks above this line: one placed below would be skipped while the keyboard is
  // open, and React fails when the number of hooks changes between renders.
  if (useIsOnKeyboard()) return null;

  return (
    <View
      role="tablist"
      testID="tab-bar"
      style={[styles.bar, isDark && darkModeStyles.backgroundFillColor, { paddingBottom: bottom }]}
    >
      {tabs.map((tab, index) => (
        <CustomTab
          key={tab}
          name={tab}
          text={t(looks[tab].label)}
          iconName={looks[tab].iconName}
          isActive={index === activeIndex}
          onPress={onPress}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', backgroundColor: Colors.BACKGROUND },
});
