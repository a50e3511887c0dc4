import { useRef } from 'react';

import { useWhileMounted } from '@/components/hooks/useWhileMounted';
import { FullScreenModal } from '@/components/windows/FullScreenModal';
import { useTranslate } from '@/core/localeService';
import { useAppSelector } from '@/store/hooks';
import { selectIsPinStepRunning } from '@/store/selectors';

import type { PinMode } from './modes/pinMode';
import { PinCodeContainer } from './PinCodeContainer';

type OpeningProps = { mode: PinMode; closeModal: () => void };

/** The PIN screen over its owner, whose `mode` says what the PIN confirms. */
export function PinCodeWindow({ visible, ...props }: OpeningProps & { visible: boolean }) {
  const t = useTranslate();
  const isRunning = useAppSelector(selectIsPinStepRunning);

  return (
    <FullScreenModal
      visible={visible}
      label={t('pinCode.enterPin')}
      closeModal={isRunning ? undefined : props.closeModal}
    >
      <Opening {...props} />
    </FullScreenModal>
  );
}

/** Mounted anew each time the window opens: what is answered after its close leaves the next opening alone. */
function Opening({ mode, closeModal }: OpeningProps) {
  const isClosed = useRef(false);
  const closeWindow = useWhileMounted(() => {
    if (!isClosed.current) closeModal();
    isClosed.current = true;
  });

  return <PinCodeContainer mode={mode} closeWindow={closeWindow} />;
}
