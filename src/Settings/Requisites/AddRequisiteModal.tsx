import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { useWhileMounted } from '@/components/hooks/useWhileMounted';
import { InputField } from '@/components/inputs/InputField';
import { BottomSheetModal } from '@/components/windows/BottomSheetModal';
import { fieldError, isRejected } from '@/core/api/answer';
import { translate, useTranslate } from '@/core/localeService';
import { Toast } from '@/core/toast';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { showRejection } from '@/store/showServiceError';

import type { Requisite, RequisiteFields } from '../state/records';
import { addRequisite, clearError, editRequisite } from '../state/requisites/requisitesActions';
import { selectRequisites } from '../state/requisites/requisitesSelectors';
import { allowedLength, fieldsToSend, hasAllowedLength, type RequisiteField } from './requisiteRules';
import { requisitesStyles as styles } from './requisitesStyles';

type Props = {
  /** The one to change; without it a new one is added. */
  requisite?: Requisite;
  closeModal: () => void;
};

export function AddRequisiteModal({ isOpen, requisite, closeModal }: Props & { isOpen: boolean }) {
  const t = useTranslate();

  return (
    <BottomSheetModal
      isOpen={isOpen}
      title={t(requisite ? 'requisites.requisiteEdit' : 'requisites.requisiteAdd')}
      closeModal={closeModal}
    >
      <RequisiteForm key={requisite?.id} requisite={requisite} closeModal={closeModal} />
    </BottomSheetModal>
  );
}

function RequisiteForm({ requisite, closeModal }: Props) {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const closeOwnSheet = useWhileMounted(closeModal);
  const [typed, setTyped] = useState<Partial<RequisiteFields>>({});
  const [messages, setMessages] = useState<Partial<RequisiteFields>>({});
  const [isSaving, setIsSaving] = useState(false);
  // All parts are sent: one that the user leaves alone must not undo what another device has changed.
  const held = useAppSelector(selectRequisites).find(({ id }) => id === requisite?.id) ?? requisite;
  const texts: RequisiteFields = {
    name: typed.name ?? held?.name ?? '',
    number: typed.number ?? held?.number ?? '',
    description: typed.description ?? held?.description ?? '',
  };
  const fields = fieldsToSend(texts);

  useEffect(() => () => void dispatch(clearError()), [dispatch]);

  const save = async (sent: RequisiteFields) => {
    const onAdded = () => {
      closeOwnSheet();
      Toast.show({ message: translate('requisites.requisiteAdded', { requisite: sent.name }), type: 'success' });
    };
    setIsSaving(true);
    const answer = await dispatch(
      requisite ? editRequisite(requisite.id, sent, closeOwnSheet) : addRequisite(sent, onAdded),
    );
    // After a success the button stays locked while the sheet fades.
    if (answer.kind !== 'success') setIsSaving(false);
    if (!isRejected(answer)) return;
    const [name, number, description] = ['name', 'number', 'description'].map((field) => fieldError(answer, field));
    setMessages({ name, number, description });
    if (!name && !number && !description) showRejection(answer);
  };

  const fieldProps = (field: RequisiteField) => ({
    value: texts[field],
    error: messages[field],
    onChange: (text: string) => {
      // What is sent is what stood there at the tap, so it stays until the answer.
      if (isSaving) return;
      const lengthRule = t('requisites.requisitesRequiredThreeSimbols', { value: allowedLength(field) });
      setTyped((last) => ({ ...last, [field]: text }));
      setMessages((last) => ({ ...last, [field]: hasAllowedLength(field, text) ? undefined : lengthRule }));
    },
  });

  return (
    <View style={styles.form}>
      <InputField {...fieldProps('name')} title={t('requisites.name')} autoCapitalize="words" />
      <InputField
        {...fieldProps('number')}
        title={t('requisites.numericalValuesOfDetails')}
        keyboardType="numeric"
        inputAccessoryViewID="requisiteNumber"
      />
      <InputField {...fieldProps('description')} title={t('requisites.textValuesOfDetails')} autoCapitalize="words" />
      <Button
        title={t(requisite ? 'requisites.save' : 'requisites.add')}
        disabled={!fields || isSaving}
        isLoading={isSaving}
        onPress={() => fields && save(fields)}
        style={styles.save}
      />
    </View>
  );
}
