/*
 * Shows the service's fees in three tabs, one kind of fee at a time. The selected tab is local
 * state and decides which fee component gets the whole `commissions` object. Until there are
 * commissions, a waiting panel or an error panel with a retry takes the place of the tabs.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/cards/Card';
import { HeaderContainer } from '@/components/Header/HeaderContainer';
import { ErrorPanel } from '@/components/lists/ErrorPanel';
import { PanelContentWaiting } from '@/components/lists/PanelContentWaiting';
import { TopTab } from '@/components/tabs/TopTab';
import { useTranslate } from '@/core/localeService';
import type { CommissionParams } from '@/store/settings/records';

import { Menu, menuStyles } from '../components/Menu';
import { ExchangeFees, P2PFees, TransferFees } from './FeeCards';

/**
 * Each tab carries its own component, so a new tab needs only a new entry here. The title is a
 * translation key and also the React key, so it must be unique.
 */
const tabs = [
  { title: 'commissions.inputOutput', Fees: TransferFees },
  { title: 'commissions.p2p', Fees: P2PFees },
  { title: 'commissions.exchange', Fees: ExchangeFees },
] as const;

type Props = { commissions: CommissionParams; isLoading: boolean; onRetry: () => void };

export function Commissions({ commissions, isLoading, onRetry }: Props) {
  const t = useTranslate();
  // Holds the entry of `tabs` itself, so that `tab === selected` can compare by identity.
  const [selected, setSelected] = useState<(typeof tabs)[number]>(tabs[0]);
  // An object without keys counts as not loaded. Once it has one, the fees stay on view even while
  // `isLoading` is true.
  const isMissing = Object.keys(commissions).length === 0;

  return (
    <View style={menuStyles.screen}>
      <HeaderContainer isBack title={t('settings.fee')} />
      {isMissing && (isLoading ? <PanelContentWaiting isLoadingFullScreen /> : <ErrorPanel onRetry={onRetry} />)}
      {!isMissing && (
        <Menu>
          <Card role="tablist" style={styles.tabs}>
            {tabs.map((tab) => (
              <TopTab
                key={tab.title}
                title={t(tab.title)}
                isActive={tab === selected}
                onPress={() => setSelected(tab)}
              />
            ))}
          </Card>
          <selected.Fees commissions={commissions} />
        </Menu>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', padding: 0 },
});
