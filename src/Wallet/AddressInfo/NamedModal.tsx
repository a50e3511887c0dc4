import { useState } from 'react';

import { Button } from '@/components/buttons/Button';
import { InputField } from '@/components/inputs/InputField';
import { BottomSheetModal } from '@/components/windows/BottomSheetModal';
import { useTranslate } from '@/core/localeService';

import { addressInfoStyles as styles } from './addressInfoStyles';

const MAX_NAME_LENGTH = 30;

type Props = { isOpen: boolean; closeModal: () => void; name: string; onRename: (name: string) => void };

export function NamedModal({ isOpen, closeModal, name, onRename }: Props) {
  const t = useTranslate();

  const rename = (newName: string) => {
    onRename(newName);
    closeModal();
  };

  return (
    <BottomSheetModal isOpen={isOpen} closeModal={closeModal} title={t('addressInfo.setAddressName')}>
      <NameForm key={name} storedName={name} onSubmit={rename} />
    </BottomSheetModal>
  );
}

/** Made afresh at each opening, so an edit that was cancelled is gone. */
function NameForm({ storedName, onSubmit }: { storedName: string; onSubmit: (name: string) => void }) {
  const t = useTranslate();
  const [name, setName] = useState(storedName);
  const submit = () => onSubmit(name.trim());

  // Not `maxLength`, which would cut a pasted text instead of refusing it.
  const change = (typed: string) => {
    if (typed.length <= MAX_NAME_LENGTH) setName(typed);
  };

  return (
    <>
      <InputField title={t('addressInfo.addressName')} value={name} onChange={change} onSubmitEditing={submit} />
      <Button title={t('addressInfo.set')} onPress={submit} style={styles.setName} />
    </>
  );
}
