import { ScrollView } from 'react-native';

import { Modal } from '@/components/windows/Modal';
import { WindowPanel } from '@/components/windows/WindowPanel';
import { windowStyles } from '@/components/windows/windowStyles';
import { keyboardShouldPersistTaps } from '@/core/config';
import { useTranslate } from '@/core/localeService';

import { CodeWordForm } from './CodeWordForm';
import { CodeWordHelp } from './CodeWordHelp';

type Props = {
  codeWordModal: boolean;
  setCodeWordModal: (isOpen: boolean) => void;
  /** Runs when the user closes the dialog without a code word. */
  goBack?: () => void;
};

/** Has the user create a code word. Only the cross and a created word close it. */
export function CodeWordModal({ codeWordModal, setCodeWordModal, goBack }: Props) {
  const t = useTranslate();
  const title = t('app.addingCodeWord');

  const giveUp = () => {
    setCodeWordModal(false);
    goBack?.();
  };

  return (
    <Modal visible={codeWordModal} label={title} styleBody={windowStyles.bounds}>
      <WindowPanel title={title} closeModal={giveUp}>
        <ScrollView
          keyboardShouldPersistTaps={keyboardShouldPersistTaps}
          contentContainerStyle={[windowStyles.body, windowStyles.scrolled]}
        >
          <CodeWordHelp />
          <CodeWordForm onCreated={() => setCodeWordModal(false)} />
        </ScrollView>
      </WindowPanel>
    </Modal>
  );
}
