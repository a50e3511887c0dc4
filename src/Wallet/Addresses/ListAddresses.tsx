import { List } from '@/components/lists/List';

import { addressName } from '../rules/ownAddresses';
import type { TradeAddresses } from '../state/addresses/coinAddressesReducer';
import { addressesStyles as styles } from './addressesStyles';
import { ListItemAddress } from './ListItemAddress';

export type ListAddressesProps = {
  currency: string;
  addresses: TradeAddresses;
  onLoadPage: (page: number) => void;
  onOpenAddress: (address: string) => void;
};

export function ListAddresses({ currency, addresses, onLoadPage, onOpenAddress }: ListAddressesProps) {
  const { data, isLoading, isLoadingMore, isError } = addresses;

  const refresh = () => {
    if (!isLoading && !isLoadingMore) onLoadPage(1);
  };
  const loadMore = () => {
    if (data && data.page < data.lastPage) onLoadPage(data.page + 1);
  };

  return (
    <List
      data={data?.list}
      keyExtractor={(item) => item.user_address}
      renderListItem={({ item }) => (
        <ListItemAddress
          address={{ ...item, user_name: addressName(item.user_name) }}
          isZOR={currency === 'ZOR'}
          onPress={() => onOpenAddress(item.user_address)}
        />
      )}
      isLoading={!data && !isError}
      isRefreshing={isLoading}
      onRefresh={refresh}
      isLoadingMore={isLoadingMore}
      onLoadMore={loadMore}
      hasFailed={isError}
      contentContainerStyle={styles.rows}
    />
  );
}
