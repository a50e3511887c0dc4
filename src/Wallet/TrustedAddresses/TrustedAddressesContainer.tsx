import { useState } from 'react';

import type { RouteParams } from '@/core/routes';
import { quietly } from '@/store/ask';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { selectTrustedAddresses, selectTrustedCounts } from '../state/selectors';
import { getTrustedAddresses } from '../state/trustedAddresses/trustedAddressesActions';
import type { TrustedAddress } from '../state/trustedAddresses/trustedAddressRecords';
import { AddModalContainer } from './AddModal/AddModalContainer';
import { RemoveModalContainer } from './RemoveModal/RemoveModalContainer';
import { TrustedAddresses } from './TrustedAddresses';
import { useShownCoin } from './useShownCoin';

type Params = RouteParams['TrustedAddresses'];
type Sheet = { kind: 'add'; item?: undefined } | { kind: 'edit' | 'remove'; item: TrustedAddress };

/** Whoever names a coin comes to add an address to it. */
const firstSheet = (params: Params): Sheet | undefined => (params?.currency ? { kind: 'add' } : undefined);

export function TrustedAddressesContainer({ params }: { params: Params }) {
  const dispatch = useAppDispatch();
  const { ccy, isLoading, showCoin, reload } = useShownCoin(params);
  const addresses = useAppSelector((state) => selectTrustedAddresses(state, ccy));
  const counts = useAppSelector(selectTrustedCounts);
  const [sheet, setSheet] = useState(firstSheet(params));
  const closeSheet = () => setSheet(undefined);
  const held = addresses?.find(({ id }) => id === sheet?.item?.id);

  // The row may be as old as the screen, and a save sends the whole record.
  const edit = (item: TrustedAddress) => {
    setSheet({ kind: 'edit', item });
    void dispatch(quietly(getTrustedAddresses(ccy)));
  };

  const [followedParams, setFollowedParams] = useState(params);
  if (params !== followedParams) {
    setFollowedParams(params);
    setSheet(firstSheet(params));
    showCoin(params?.currency || ccy);
  }

  return (
    <>
      <TrustedAddresses
        ccy={ccy}
        addresses={addresses}
        counts={counts}
        isLoading={isLoading}
        onChooseCoin={showCoin}
        onReload={reload}
        onAdd={() => setSheet({ kind: 'add' })}
        onEdit={edit}
        onRemove={(item) => setSheet({ kind: 'remove', item })}
      />
      <AddModalContainer
        isOpen={sheet?.kind === 'add' || sheet?.kind === 'edit'}
        ccy={ccy}
        item={held ?? sheet?.item}
        closeModal={closeSheet}
      />
      <RemoveModalContainer
        ccy={ccy}
        item={sheet?.kind === 'remove' ? sheet.item : undefined}
        closeModal={closeSheet}
      />
    </>
  );
}
