import { Text } from 'react-native';

import { ConfirmModal } from '@/components/windows/ConfirmModal';
import { translate, useTranslate } from '@/core/localeService';
import { Toast } from '@/core/toast';
import { useAppDispatch } from '@/store/hooks';
import { showRejection } from '@/store/showServiceError';

import type { Requisite } from '../state/records';
import { deleteRequisite } from '../state/requisites/requisitesActions';
import { requisitesStyles as styles } from './requisitesStyles';

/** Open while there is a requisite to delete. */
export function RemoveRequisiteModal({ requisite, closeModal }: { requisite?: Requisite; closeModal: () => void }) {
  const t = useTranslate();
  const dispatch = useAppDispatch();

  const remove = async ({ id, name }: Requisite) => {
    closeModal();
    const announce = () =>
      Toast.show({ message: translate('requisites.requisiteRemoved', { requisite: name }), type: 'success' });
    const answer = await dispatch(deleteRequisite(id, announce));
    showRejection(answer);
  };

  return (
    <ConfirmModal
      isNegativeAction
      visible={requisite !== undefined}
      title={t('requisites.removingRequisites')}
      bodyText={
        <>
          {`${t('requisites.youSureRemoveRequisite')}\n\n`}
          <Text style={styles.removedName}>{requisite?.name}</Text>
        </>
      }
      buttonText={t('requisites.delete')}
      onPress={() => requisite && remove(requisite)}
      closeModal={closeModal}
    />
  );
}
