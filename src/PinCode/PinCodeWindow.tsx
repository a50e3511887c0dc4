import { useWhileMounted } from '@/components/hooks/useWhileMounted';
import { FullScreenModal } from '@/components/windows/FullScreenModal';
import { useTranslate } from '@/core/localeService';
import { useAppSelector } from '@/store/hooks';

import { type PropsObjectFromDataChecking, windowModeOf } from './modes/windowModes';
import { PinCodeContainer } from './PinCodeContainer';
import { selectIsPinStepRunning } from './state/selectors';

type Props = {
  visible: boolean;
  propsObjectFromDataChecking: PropsObjectFromDataChecking;
  /** What the header's arrow does in place of closing the window. */
  goToBack?: () => void;
};

/** The PIN screen over its owner: it confirms a withdrawal or a storage address, and sends it. */
export function PinCodeWindow({ visible, ...props }: Props) {
  const t = useTranslate();
  const isRunning = useAppSelector(selectIsPinStepRunning);
  const closeModal = () => props.propsObjectFromDataChecking.setIsVisiblePinCodeModal(false);

  return (
    <FullScreenModal visible={visible} label={t('pinCode.enterPin')} closeModal={isRunning ? undefined : closeModal}>
      <Opening {...props} closeModal={closeModal} />
    </FullScreenModal>
  );
}

type OpeningProps = Omit<Props, 'visible'> & { closeModal: () => void };

/** Mounted anew each time the window opens: what is answered after its close leaves the next opening alone. */
function Opening({ propsObjectFromDataChecking, goToBack, closeModal }: OpeningProps) {
  const closeWindow = useWhileMounted(closeModal);
  const exits = { closeWindow, goBack: goToBack ?? closeWindow };
  return <PinCodeContainer mode={windowModeOf(propsObjectFromDataChecking, exits)} />;
}
