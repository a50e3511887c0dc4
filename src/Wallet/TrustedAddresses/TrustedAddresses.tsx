import { useState } from 'react';
import { View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { HeaderContainer } from '@/components/Header/HeaderContainer';
import { InputField } from '@/components/inputs/InputField';
import { ErrorPanel } from '@/components/lists/ErrorPanel';
import { PanelContentWaiting } from '@/components/lists/PanelContentWaiting';
import { SwipeList } from '@/components/lists/SwipeList/SwipeList';
import { Caption } from '@/components/typography/texts';
import { cleanPatternSearch } from '@/core/helpers/patternSearch';
import { useTranslate } from '@/core/localeService';

import { hasRoomForTrustedAddress, searchTrustedAddresses } from '../rules/trustedAddresses';
import type { TrustedAddress } from '../state/trustedAddresses/trustedAddressRecords';
import { CoinMenu } from './CoinMenu';
import { FavoriteHideItem } from './FavoriteHideItem';
import { RequisiteItem } from './RequisiteItem';
import { ROW_OPEN_WIDTH, trustedAddressesStyles as styles } from './trustedAddressesStyles';

type Props = {
  ccy: string;
  /** Missing until the coin's list has been read. */
  addresses?: readonly TrustedAddress[];
  counts: Record<string, number>;
  isLoading: boolean;
  onChooseCoin: (ccy: string) => void;
  /** The list and the menu's counts. */
  onReload: () => void;
  onAdd: () => void;
  onEdit: (item: TrustedAddress) => void;
  onRemove: (item: TrustedAddress) => void;
};

export function TrustedAddresses(props: Props) {
  const { ccy, addresses, counts, isLoading, onChooseCoin, onReload, onAdd, onEdit, onRemove } = props;
  const t = useTranslate();
  const [search, setSearch] = useState('');
  const found = searchTrustedAddresses(addresses ?? [], search);

  const renderBody = () => {
    if (isLoading) return <PanelContentWaiting isLoadingFullScreen />;
    if (!addresses) return <ErrorPanel onRetry={onReload} />;
    return (
      <>
        {found.length > 0 && <Caption style={styles.hint}>{t('trustedAddresses.moveBlockLeft')}</Caption>}
        <SwipeList
          data={found}
          emptyText={
            search
              ? t('trustedAddresses.nothingFound')
              : t('trustedAddresses.youHaveNoTrustedAddressesYet', { currency: ccy.toUpperCase() })
          }
          onRefresh={onReload}
          openWidth={ROW_OPEN_WIDTH}
          contentContainerStyle={styles.rows}
          renderListItem={({ item }) => <RequisiteItem item={item} />}
          renderHiddenItem={({ item, close }) => (
            <FavoriteHideItem item={item} openEditModal={onEdit} openRemoveModal={onRemove} closeSwipeItem={close} />
          )}
        />
      </>
    );
  };

  return (
    <View style={styles.screen}>
      <HeaderContainer title={t('trustedAddresses.trustedAddresses')} isBack />
      <InputField
        isSearch
        placeholder={t('wallet.search')}
        autoCorrect={false}
        value={search}
        onChange={(text) => setSearch(cleanPatternSearch(text))}
        fieldStyles={styles.search}
      />
      <CoinMenu counts={counts} shownCcy={ccy} onChoose={onChooseCoin} />
      <View style={styles.body}>{renderBody()}</View>
      {!isLoading && addresses && hasRoomForTrustedAddress(addresses.length) && (
        <Button title={t('blacklist.add')} onPress={onAdd} style={styles.add} />
      )}
    </View>
  );
}
