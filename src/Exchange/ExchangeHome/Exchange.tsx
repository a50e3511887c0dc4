import { View } from 'react-native';

import { MoratoriumContainer } from '@/components/banners/MoratoriumContainer';
import { TechnicalWorkBannerContainer } from '@/components/banners/TechnicalWorkBannerContainer';
import { HeaderContainer } from '@/components/Header/HeaderContainer';
import { ErrorPanel } from '@/components/lists/ErrorPanel';
import { List } from '@/components/lists/List';
import { UnknownOutcomeLinks } from '@/components/warnings/UnknownOutcomeNotice';
import { useTranslate } from '@/core/localeService';

import type { ExchangePair } from '../state/records';
import { ExchangeItemContainer } from './ExchangeItem';
import { exchangeStyles as styles } from './exchangeStyles';
import { type MarketFilter, SubHeader } from './SubHeader';

type Props = {
  /** Codes only: each row reads its own figures, so that a price message draws one row and not the list. */
  codes: readonly string[];
  /** False when it is the list itself that is empty, and not the filter that left nothing. */
  hasPairs: boolean;
  isAuthorized: boolean;
  isLoadingFullScreen: boolean;
  isLoadingList: boolean;
  filter: MarketFilter;
  onReload: () => void;
  onOpenPair: (pair: ExchangePair) => void;
};

export function Exchange(props: Props) {
  const { codes, hasPairs, isAuthorized, isLoadingFullScreen, isLoadingList, filter, onReload, onOpenPair } = props;
  const t = useTranslate();

  return (
    <View testID="exchange-home" style={styles.screen}>
      <HeaderContainer title={t('components.exchange')} />
      <UnknownOutcomeLinks places={['orders']} />
      <SubHeader {...filter} isAuthorized={isAuthorized} hasPairs={hasPairs} />
      <TechnicalWorkBannerContainer />
      {isAuthorized && <MoratoriumContainer />}
      <List
        data={codes}
        keyExtractor={(code) => code}
        renderListItem={({ item }) => <ExchangeItemContainer code={item} onPress={onOpenPair} />}
        onRefresh={hasPairs ? onReload : undefined}
        isLoading={isLoadingFullScreen}
        listEmptyComponent={hasPairs ? null : <ErrorPanel onRetry={onReload} isLoading={isLoadingList} />}
        style={styles.list}
        contentContainerStyle={styles.rows}
      />
    </View>
  );
}
