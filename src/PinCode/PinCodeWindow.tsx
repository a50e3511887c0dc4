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
export function PinCodeWindow({ visible, propsObjectFromDataChecking, goToBack }: Props) {
  const t = useTranslate();
  const isRunning = useAppSelector(selectIsPinStepRunning);
  const mode = windowModeOf(propsObjectFromDataChecking, goToBack);

  return (
    <FullScreenModal
      visible={visible}
      label={t('pinCode.enterPin')}
      closeModal={isRunning ? undefined : mode.closeWindow}
    >
      <PinCodeContainer mode={mode} />
    </FullScreenModal>
  );
}
