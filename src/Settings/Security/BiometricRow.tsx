import { Platform } from 'react-native';

import { deviceStorage } from '@/core/deviceStorage';
import { translate, useTranslate } from '@/core/localeService';
import { Toast } from '@/core/toast';
import { askBiometrics } from '@/PinCode';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setFaceId, setTouchId } from '@/store/settings/actions/preferences';
import type { AppThunk } from '@/store/types';

import { MenuRow } from '../components/MenuRow';

/** The PIN screen goes by the stored keys, so the switch moves only once they have been written. */
const switchUnlock =
  (isFace: boolean, isOn: boolean): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      if (isOn) await deviceStorage.setItem(isFace ? 'isFaceId' : 'isTouchId', 'true');
      // Either key releases the PIN, also one from the time when the device knew the other kind.
      else await Promise.all([deviceStorage.removeItem('isFaceId'), deviceStorage.removeItem('isTouchId')]);
      dispatch(setFaceId(isOn && isFace));
      dispatch(setTouchId(isOn && !isFace));
    } catch {
      Toast.show({ message: translate('added.somethingWentWrong'), type: 'error' });
    }
  };

/** Switches the unlock by face or finger, behind the device's prompt either way. Nothing on a device without one. */
export function BiometricRow() {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const isFace = useAppSelector(({ settings }) => settings.isSupportFaceId);
  const isFinger = useAppSelector(({ settings }) => settings.isSupportTouchId);
  const isOn = useAppSelector(({ settings }) => (isFace ? settings.isFaceId : settings.isTouchId));
  if (!isFace && !isFinger) return null;

  const toggle = async () => {
    if (await askBiometrics('offer')) await dispatch(switchUnlock(isFace, !isOn));
  };

  const fingerTitle = Platform.OS === 'ios' ? 'Touch ID' : t('settings.fingerprint');
  return (
    <MenuRow
      iconName={isFace ? 'face' : 'finger'}
      title={isFace ? 'Face ID' : fingerTitle}
      isOn={isOn}
      onPress={toggle}
    />
  );
}
