import { useState } from 'react';

import { BottomSheetModal } from '@/components/windows/BottomSheetModal';
import { fieldError } from '@/core/api/answer';
import { useTranslate } from '@/core/localeService';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { selectIsDeletingTrustedAddress } from '../../state/selectors';
import { deleteTrustedAddress } from '../../state/trustedAddresses/trustedAddressesActions';
import type { TrustedAddress } from '../../state/trustedAddresses/trustedAddressRecords';
import { useChangeOutcome } from '../confirmation/useChangeOutcome';
import { RemoveModal } from './RemoveModal';

type Props = { ccy: string; item: TrustedAddress | undefined; closeModal: () => void };

/** Open while there is an address to delete. */
export function RemoveModalContainer({ ccy, item, closeModal }: Props) {
  const t = useTranslate();

  return (
    <BottomSheetModal isOpen={!!item} closeModal={closeModal} title={t('trustedAddresses.deletingAnAddress')}>
      {item && <Removal ccy={ccy} item={item} closeModal={closeModal} />}
    </BottomSheetModal>
  );
}

function Removal({ ccy, item, closeModal }: Props & { item: TrustedAddress }) {
  const dispatch = useAppDispatch();
  const isDeleting = useAppSelector(selectIsDeletingTrustedAddress);
  const { closeOwnSheet, tellFailure } = useChangeOutcome(closeModal);
  const [code, setCode] = useState('');
  const [codeError, setCodeError] = useState<string>();

  const changeCode = (text: string) => {
    setCode(text);
    setCodeError(undefined);
  };

  const remove = async () => {
    const answer = await dispatch(deleteTrustedAddress({ id: item.id, ccy, code: code.trim() }, closeOwnSheet));
    if (answer.kind === 'failure') setCodeError(fieldError(answer, 'code'));
    tellFailure(answer, 'code');
  };

  return (
    <RemoveModal
      name={item.name}
      code={code}
      codeError={codeError}
      isDeleting={isDeleting}
      onChangeCode={changeCode}
      onDelete={() => void remove()}
    />
  );
}
