import { useState } from 'react';

import { Button } from '@/components/buttons/Button';
import { InputField } from '@/components/inputs/InputField';
import { BottomSheetModal } from '@/components/windows/BottomSheetModal';
import { useTranslate } from '@/core/localeService';
import { useAppSelector } from '@/store/hooks';

import { selectIsNamingOrSigning } from '../state/selectors';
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
      <NameForm storedName={name} onSubmit={rename} />
    </BottomSheetModal>
  );
}

/** Made afresh at each opening, so an edit that was cancelled is gone. */
function NameForm({ storedName, onSubmit }: { storedName: string; onSubmit: (name: string) => void }) {
  const t = useTranslate();
  const [typed, setTyped] = useState<string>();
  const name = typed ?? storedName;
  // Of two names under way, the answer that comes last would stand.
  const isSaving = useAppSelector(selectIsNamingOrSigning);
  const submit = () => !isSaving && onSubmit(name.trim());

  // Not `maxLength`, which would cut a pasted text instead of refusing it.
  const change = (text: string) => {
    if (text.length <= MAX_NAME_LENGTH) setTyped(text);
  };

  return (
    <>
      <InputField title={t('addressInfo.addressName')} value={name} onChange={change} onSubmitEditing={submit} />
      <Button
        title={t('addressInfo.set')}
        disabled={isSaving}
        isLoading={isSaving}
        onPress={submit}
        style={styles.setName}
      />
    </>
  );
}
