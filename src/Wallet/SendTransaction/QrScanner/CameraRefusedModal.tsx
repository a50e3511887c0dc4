import { Text } from 'react-native';

import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { BottomSheetModal } from '@/components/windows/BottomSheetModal';
import { ConfirmModal } from '@/components/windows/ConfirmModal';
import { windowStyles } from '@/components/windows/windowStyles';
import { useTranslate } from '@/core/localeService';
import { openCameraSettings } from '@/platform/camera/cameraAccess';
import { useIsDarkMode } from '@/store/hooks';

import { scannerStyles as styles } from './scannerStyles';

/** Leads to the setting that allows the camera, or tells the way where it can't be opened. */
export function CameraRefusedModal({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const t = useTranslate();
  const isDark = useIsDarkMode();

  if (!openCameraSettings) {
    return (
      <BottomSheetModal isOpen={visible} closeModal={onClose} title={t('cameraAuth.title')}>
        <Text style={[windowStyles.text, styles.explanation, isDark && darkModeStyles.textWhiteColor]}>
          {t('added.allowCameraInBrowser')}
        </Text>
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
        onClose();
        openCameraSettings?.();
      }}
    />
  );
}
