import { useTranslate } from '@/core/localeService';

import { BottomSheetModal } from '../windows/BottomSheetModal';
import { NotificationsUnreaded } from './NotificationsUnreaded';
import { notificationsUnreadedStyles as styles } from './notificationsUnreadedStyles';

type Props = { modalVisible: boolean; setModalVisible: (visible: boolean) => void };

/** The sheet behind the header's bell. Its body reads the store only while it is open. */
export function NotificationsUnreadedContainer({ modalVisible, setModalVisible }: Props) {
  const t = useTranslate();
  const close = () => setModalVisible(false);

  return (
    <BottomSheetModal
      isOpen={modalVisible}
      closeModal={close}
      title={t('settings.notifications')}
      noScrollModalBody
      modalBodyStyle={styles.body}
    >
      <NotificationsUnreaded onClose={close} />
    </BottomSheetModal>
  );
}
