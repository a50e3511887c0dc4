/*
 * Answers a refused camera in one of two ways, depending on whether the platform provides
 * `openCameraSettings`: a window whose button leads to the settings, or a sheet that only explains
 * what to do in the browser.
 */
import { BodyText } from '@/components/typography/texts';
import { BottomSheetModal } from '@/components/windows/BottomSheetModal';
import { ConfirmModal } from '@/components/windows/ConfirmModal';
import { useTranslate } from '@/core/localeService';
import { openCameraSettings } from '@/platform/camera/cameraAccess';

import { scannerStyles as styles } from './scannerStyles';

/** Leads to the setting that allows the camera, or tells the way where it can't be opened. */
export function CameraRefusedModal({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const t = useTranslate();

  if (!openCameraSettings) {
    return (
      <BottomSheetModal isOpen={visible} closeModal={onClose} title={t('cameraAuth.title')}>
        <BodyText style={styles.explanation}>{t('added.allowCameraInBrowser')}</BodyText>
      </BottomSheetModal>
    );
  }

  return (
    <ConfirmModal
      visible={visible}
      closeModal={onClose}
      title={t('cameraAuth.title')}
      bodyText={t('cameraAuth.desc')}
      buttonText={t('cameraAuth.setting')}
      onPress={() => {
        // The window closes first, so that the user doesn't come back from the settings to a
        // prompt that is still open.
        onClose();
        openCameraSettings?.();
      }}
    />
  );
}
