import * as LocalAuthentication from 'expo-local-authentication';

import { biometricAuth } from './biometrics';

jest.mock('expo-local-authentication', () => ({
  ...jest.requireActual<object>('expo-local-authentication'),
  isEnrolledAsync: async () => true,
  supportedAuthenticationTypesAsync: async () => [1, 2],
  getEnrolledLevelAsync: jest.fn(),
  authenticateAsync: jest.fn(async () => ({ success: true })),
}));

const { BIOMETRIC_STRONG, BIOMETRIC_WEAK } = LocalAuthentication.SecurityLevel;

test.each([
  ['strong', BIOMETRIC_STRONG, 'TouchID'],
  ['weak', BIOMETRIC_WEAK, undefined],
])('Android offers biometrics by the class that is enrolled: %s', async (_, level, kind) => {
  jest.mocked(LocalAuthentication.getEnrolledLevelAsync).mockResolvedValue(level);
  expect(await biometricAuth.isSupported()).toBe(kind);
});

test('the prompt takes no weak face beside a strong finger', async () => {
  await biometricAuth.authenticate('', { title: 'Unlock', sensorDescription: '', cancelText: 'Cancel' });
  expect(LocalAuthentication.authenticateAsync).toHaveBeenCalledWith(
    expect.objectContaining({ biometricsSecurityLevel: 'strong', disableDeviceFallback: true }),
  );
});
