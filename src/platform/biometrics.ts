import * as LocalAuthentication from 'expo-local-authentication';
import { Platform } from 'react-native';

import type { BiometricAuth, BiometricOutcome } from './biometricTypes';

const { FACIAL_RECOGNITION, FINGERPRINT } = LocalAuthentication.AuthenticationType;

const OUTCOMES: Partial<Record<string, BiometricOutcome>> = {
  authentication_failed: 'failed',
  lockout: 'locked',
  user_cancel: 'cancelled',
  app_cancel: 'cancelled',
  system_cancel: 'cancelled',
};

// The platforms add their own code to an error without a name: "unknown: -1004, ...".
const outcomeOf = (error: string): BiometricOutcome =>
  OUTCOMES[error] ?? (error.startsWith('unknown') ? 'unknown' : 'other');

// Android's weak class takes faces that a photo opens. iOS has no such class, and tells no level while it is locked out.
const isEnrolled = async () =>
  Platform.OS === 'ios'
    ? LocalAuthentication.isEnrolledAsync()
    : (await LocalAuthentication.getEnrolledLevelAsync()) === LocalAuthentication.SecurityLevel.BIOMETRIC_STRONG;

export const biometricAuth: BiometricAuth = {
  canExist: true,

  isSupported: async () => {
    try {
      if (!(await isEnrolled())) return undefined;
      const kinds = await LocalAuthentication.supportedAuthenticationTypesAsync();
      // Android lists a face sensor whether or not it is set up, and its prompt prefers the finger.
      const isFace = kinds.includes(FACIAL_RECOGNITION) && (Platform.OS === 'ios' || !kinds.includes(FINGERPRINT));
      return isFace ? 'FaceID' : 'TouchID';
    } catch {
      return undefined;
    }
  },

  authenticate: async (reason, { title, sensorDescription, cancelText }) => {
    try {
      const result = await LocalAuthentication.authenticateAsync({
        promptMessage: title,
        promptSubtitle: reason || undefined,
        promptDescription: sensorDescription,
        cancelLabel: cancelText,
        fallbackLabel: '',
        disableDeviceFallback: true,
        biometricsSecurityLevel: 'strong',
      });
      return result.success ? 'success' : outcomeOf(result.error);
    } catch {
      return 'other';
    }
  },
};
