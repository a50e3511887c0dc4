/*
 * Lets the user pay ZOR from the trade balance or from a structure address, and shows the chosen
 * address in the second case. The list of addresses comes from the store and the choice lives in
 * the draft. If the source is chosen before the list is there, an effect fills in the first
 * address later.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import { useLoadOnFocus } from '@/components/hooks/useLoadOnFocus';
import { PickerField } from '@/components/inputs/PickerField';
import { useTranslate } from '@/core/localeService';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { getStructureAddresses } from '../../state/addresses/addressesActions';
import {
  selectHaveStructureAddressesFailed,
  selectIsStructureAddressesLoading,
  selectStructureAddresses,
} from '../../state/selectors';
import { isFromStructure, zorSources } from '../form/draft';
import type { WithdrawalForm } from '../form/useWithdrawalForm';
import { StructureAddressesModal } from '../pickers/StructureAddressesModal';
import { FieldBox, FieldTitle, FixedAddress } from './fieldParts';

/** Where ZOR is paid from. A user who is known to have no structure addresses has nothing to choose. */
export function ZORItem({ draft, change }: Pick<WithdrawalForm, 'draft' | 'change'>) {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const structureAddresses = useAppSelector((state) => selectStructureAddresses(state, 'ZOR'));
  const isLoading = useAppSelector((state) => selectIsStructureAddressesLoading(state, 'ZOR'));
  const hasFailed = useAppSelector((state) => selectHaveStructureAddressesFailed(state, 'ZOR'));
  const fromStructureBalance = isFromStructure(draft);
  // No channel brings the balance that the amount is held against.
  useLoadOnFocus(() => fromStructureBalance && dispatch(getStructureAddresses()), draft.selectedZORBalance);

  // An empty text means that there is no address to offer, and `sourceChosen` may store it as
  // such.
  const firstAddress = structureAddresses[0]?.address ?? '';
  // Say the structure is chosen while the list is empty: the draft stores ''. When a list starting
  // with 'first' arrives, the effect below sends 'first'. The draft is then no longer empty, so
  // the effect stops by itself and never replaces a choice already made.
  const awaitsAddress = fromStructureBalance && draft.selectedStructureAddress === '';
  useEffect(() => {
    if (awaitsAddress && firstAddress) change({ type: 'structureAddressesCame', structureAddress: firstAddress });
  }, [awaitsAddress, firstAddress, change]);

  // An empty list proves nothing while it loads or after a failure, so the picker stays then. It
  // stays also when the structure is selected, or there would be no way back to the trade balance.
  // This return must remain below the hooks, whose order may not change between renders.
  if (structureAddresses.length === 0 && !isLoading && !hasFailed && !fromStructureBalance) return null;

  const picker = (
    <StructureAddressesModal
      label={t('sendTransacrion.chooseStructureAddress')}
      onChoose={({ address }) => change({ type: 'structureAddressChosen', structureAddress: address })}
    />
  );

  return (
    <>
      <PickerField
        editable
        title={t('sendTransacrion.sendFromBalance')}
        list={[
          { value: zorSources.trade, label: t('sendTransacrion.fromTradeBalance') },
          { value: zorSources.structure, label: t('sendTransacrion.fromBalanceInStructure') },
        ]}
        selectedValue={draft.selectedZORBalance}
        onChange={(source) => change({ type: 'sourceChosen', source, structureAddress: firstAddress })}
      />
      {fromStructureBalance && (
        <View>
          <FieldTitle title={t('sendTransacrion.fromStructureAddress')} />
          <FieldBox buttons={picker}>
            <FixedAddress address={draft.selectedStructureAddress} />
          </FieldBox>
        </View>
      )}
    </>
  );
}
