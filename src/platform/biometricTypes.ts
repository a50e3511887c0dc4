export type BiometricKind = 'FaceID' | 'TouchID';

/** `unknown` is an error that the prompt can't name; `other` a named one that the user need not hear of. */
export type BiometricOutcome = 'success' | 'unknown' | 'failed' | 'locked' | 'cancelled' | 'other';

type BiometricPromptSettings = { title: string; sensorDescription: string; cancelText: string };

/** Neither call rejects. */
export type BiometricAuth = {
  /** False where the platform has no biometrics on any device. */
  canExist: boolean;
  /** What the device offers and the user has set up; undefined for nothing. */
  isSupported: () => Promise<BiometricKind | undefined>;
  authenticate: (reason: string, settings: BiometricPromptSettings) => Promise<BiometricOutcome>;
};
