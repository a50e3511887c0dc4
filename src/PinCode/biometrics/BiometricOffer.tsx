import { useState } from 'react';

import { useWhileMounted } from '@/components/hooks/useWhileMounted';
import { ConfirmModal } from '@/components/windows/ConfirmModal';
import { deviceStorage } from '@/core/deviceStorage';
import { useTranslate } from '@/core/localeService';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setFaceId, setTouchId } from '@/store/settings/actions/preferences';

import { enterApplication } from '../state/enterApplication';
import { selectIsSupportFaceId } from '../state/selectors';
import { askBiometrics } from './askBiometrics';

const face = {
  question: 'pinCode.enableFaceIDLoginForFasterAuthorization',
  key: 'isFaceId',
  setFlag: setFaceId,
} as const;

const finger = {
  question: 'pinCode.enableFingerprintLoginForFasterAuthorization',
  key: 'isTouchId',
  setFlag: setTouchId,
} as const;

/** Follows a first PIN on a device that knows a face or a finger. Either answer leads on to the tabs. */
export function BiometricOffer({ visible }: { visible: boolean }) {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const kind = useAppSelector(selectIsSupportFaceId) ? face : finger;
  const [offerConfirmDisabled, setOfferConfirmDisabled] = useState(false);

  // The prompt may outlast the sign-in that it belongs to.
  const enter = useWhileMounted(() => dispatch(enterApplication()));

  const onSetBiometric = async () => {
    setOfferConfirmDisabled(true);
    if (!(await askBiometrics('offer'))) return;
    dispatch(kind.setFlag(true));
    await deviceStorage.trySetItem(kind.key, 'true');
    enter();
  };

  const decline = () => {
    // What was switched on before a forgotten PIN is still stored.
    void Promise.allSettled([face.key, finger.key].map((key) => deviceStorage.removeItem(key)));
    enter();
  };

  return (
    <ConfirmModal
      visible={visible}
      title={t('pinCode.securitySettings')}
      bodyText={t(kind.question)}
      buttonText={t('changeLanguage.confirm')}
      disabled={offerConfirmDisabled}
      onPress={onSetBiometric}
      closeModal={decline}
    />
  );
}
