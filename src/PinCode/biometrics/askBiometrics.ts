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

const RETURN_MS = 1000;

let isAsking = false;
let endedAt = 0;
/** Some phones count their own prompt as another application, from which the user is back as soon as it has gone. */
export const isBehindPrompt = (): boolean => isAsking || Math.abs(Date.now() - endedAt) < RETURN_MS;

/** Shows the device's prompt and tells whether it recognised the user. A failure that needs a word gets an alert. */
export async function askBiometrics(purpose: keyof typeof alertsByPurpose): Promise<boolean> {
  isAsking = true;
  const outcome = await biometricAuth.authenticate('', biometricPromptSettings());
  isAsking = false;
  endedAt = Date.now();
  const alert = alertsByPurpose[purpose][outcome];
  if (alert) showAlert(alert.title, translate(alert.text));
  return outcome === 'success';
}
