// A browser has no biometrics. In a build for the sandbox two entries of the local storage play them:
// "sandbox.biometrics" ("FaceID" or "TouchID") and "sandbox.biometricOutcome" (an outcome; "success" when unset).
import type { BiometricAuth, BiometricKind, BiometricOutcome } from './biometricTypes';

const isSandboxBuild = process.env.EXPO_PUBLIC_SANDBOX === '1';

const played = <T extends string>(key: string, choices: T[]): T | undefined => {
  if (!isSandboxBuild) return undefined;
  try {
    return choices.find((choice) => choice === localStorage.getItem(key));
  } catch {
    return undefined;
  }
};

const playedKind = () => played<BiometricKind>('sandbox.biometrics', ['FaceID', 'TouchID']);
const playedFailure = () =>
  played<BiometricOutcome>('sandbox.biometricOutcome', ['unknown', 'failed', 'locked', 'cancelled', 'other']);

export const biometricAuth: BiometricAuth = {
  canExist: isSandboxBuild,
  isSupported: async () => playedKind(),
  authenticate: async () => (playedKind() ? (playedFailure() ?? 'success') : 'other'),
};
