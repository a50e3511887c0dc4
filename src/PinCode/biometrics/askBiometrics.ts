import { showAlert } from '@/components/windows/showAlert';
import { translate } from '@/core/localeService';
import { biometricAuth } from '@/platform/biometrics';
import type { BiometricOutcome } from '@/platform/biometricTypes';

const severalAttempts = { title: '', text: 'pinCode.youHaveMadeSeveralUnsuccessfulAttempts' } as const;
const locked = { title: '', text: 'pinCode.tooManyFailedAttempts' } as const;
const faceAttemptsEnded = { title: 'Face ID', text: 'pinCode.youHaveEndedYourFaceIdRecognitionAttempts' } as const;

type Alerts = Partial<Record<BiometricOutcome, typeof severalAttempts | typeof locked | typeof faceAttemptsEnded>>;

const alertsByPurpose: Record<'unlock' | 'offer', Alerts> = {
  unlock: { unknown: faceAttemptsEnded, failed: severalAttempts, locked },
  offer: { unknown: severalAttempts, failed: severalAttempts, locked },
};

const biometricPromptSettings = () => ({
  title: translate('pinCode.authenticationRequired'),
  sensorDescription: translate('pinCode.useTouchSensor'),
  cancelText: translate('pinCode.cancel'),
});

let isAsking = false;
export const isAskingBiometrics = (): boolean => isAsking;

/** Shows the device's prompt and tells whether it recognised the user. A failure that needs a word gets an alert. */
export async function askBiometrics(purpose: keyof typeof alertsByPurpose): Promise<boolean> {
  isAsking = true;
  const outcome = await biometricAuth.authenticate('', biometricPromptSettings());
  isAsking = false;
  const alert = alertsByPurpose[purpose][outcome];
  if (alert) showAlert(alert.title, translate(alert.text));
  return outcome === 'success';
}
