import { BottomSheetModal } from '@/components/windows/BottomSheetModal';
import { type Failure, serviceText } from '@/core/api/answer';
import { translate, useTranslate } from '@/core/localeService';
import { Toast } from '@/core/toast';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { selectIsSavingTrustedAddress } from '../../state/selectors';
import { addTrustedAddress, editTrustedAddress } from '../../state/trustedAddresses/trustedAddressesActions';
import type { TrustedAddress } from '../../state/trustedAddresses/trustedAddressRecords';
import { useChangeOutcome } from '../confirmation/useChangeOutcome';
import { AddModal } from './AddModal';
import { useAddressForm } from './useAddressForm';

type Props = {
  ccy: string;
  /** The address to change; without it a new one is added. */
  item?: TrustedAddress;
  closeModal: () => void;
};

export function AddModalContainer({ isOpen, ccy, item, closeModal }: Props & { isOpen: boolean }) {
  const t = useTranslate();
  const titleKey = item ? 'trustedAddresses.trustedAddressChange' : 'trustedAddresses.addAddress';

  return (
    <BottomSheetModal isOpen={isOpen} closeModal={closeModal} title={t(titleKey, { ccy: ccy.toUpperCase() })}>
      {/* What was typed for one coin or address is never saved as another. */}
      <AddressEditor key={`${ccy} ${item?.id}`} ccy={ccy} item={item} closeModal={closeModal} />
    </BottomSheetModal>
  );
}

function AddressEditor({ ccy, item, closeModal }: Props) {
  const dispatch = useAppDispatch();
  const isSaving = useAppSelector(selectIsSavingTrustedAddress);
  const { closeOwnSheet, tellFailure } = useChangeOutcome(closeModal);
  const form = useAddressForm(ccy, item);

  const onSaved = () => {
    closeOwnSheet();
    Toast.show({ message: translate('trustedAddresses.dataUpdatedSuccessfully'), type: 'success' });
  };

  const onFailed = (failure: Failure) => (serviceText(failure) ? closeOwnSheet() : form.showFieldErrors(failure));

  const save = async () => {
    const { trimmedTexts, isSecure } = form;
    const request = item
      ? editTrustedAddress(item.id, { ...trimmedTexts, ccy, isSecure }, onSaved, onFailed)
      : addTrustedAddress({ ...trimmedTexts, ccy, isCheckedSecurityCode: isSecure }, onSaved, onFailed);
    tellFailure(await dispatch(request), 'name', 'address', 'publicKey', 'comment', 'code');
  };

  return <AddModal ccy={ccy} isEdit={!!item} form={form} isSaving={isSaving} onSave={() => void save()} />;
}
