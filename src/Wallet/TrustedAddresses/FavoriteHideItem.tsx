import { SwipeKey } from '@/components/lists/SwipeList/SwipeKey';

import type { TrustedAddress } from '../state/trustedAddresses/trustedAddressRecords';
import { trustedAddressesStyles as styles } from './trustedAddressesStyles';

type OpenSheet = (item: TrustedAddress) => void;

type Props = { item: TrustedAddress; openEditModal: OpenSheet; openRemoveModal: OpenSheet; closeSwipeItem: () => void };

/** The two keys that a swipe uncovers. */
export function FavoriteHideItem({ item, openEditModal, openRemoveModal, closeSwipeItem }: Props) {
  const press = (openSheet: OpenSheet) => {
    openSheet(item);
    closeSwipeItem();
  };

  return (
    <>
      <SwipeKey action="edit" onPress={() => press(openEditModal)} style={styles.rowKey} />
      <SwipeKey action="delete" onPress={() => press(openRemoveModal)} style={styles.rowKey} />
    </>
  );
}
