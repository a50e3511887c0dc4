import type * as Biometrics from './biometrics';

test.each([
  ['1', { canExist: true, kind: 'FaceID', outcome: 'success' }],
  ['0', { canExist: false, kind: undefined, outcome: 'other' }],
])('with EXPO_PUBLIC_SANDBOX=%s, played biometrics give %j', async (setting, expected) => {
  process.env.EXPO_PUBLIC_SANDBOX = setting;
  localStorage.setItem('sandbox.biometrics', 'FaceID');
  jest.resetModules();
  const { biometricAuth } = jest.requireActual<typeof Biometrics>('./biometrics');

  expect({
    canExist: biometricAuth.canExist,
    kind: await biometricAuth.isSupported(),
    outcome: await biometricAuth.authenticate('', { title: '', sensorDescription: '', cancelText: '' }),
  }).toEqual(expected);
});
