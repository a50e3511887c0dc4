import { requestPermissionsAsync } from 'expo-media-library';
import { Platform } from 'react-native';

import { savePng } from './pictureExport';

jest.mock('expo-media-library', () => ({ requestPermissionsAsync: jest.fn() }));

test.each([
  ['android', 'denied'],
  ['ios', 'failed'],
] as const)('a refused permission on %s is %s', async (system, outcome) => {
  jest.replaceProperty(Platform, 'OS', system);
  jest.mocked(requestPermissionsAsync).mockResolvedValue({ granted: false } as never);

  expect(await savePng({ bytes: new Uint8Array(), title: 'code' })).toBe(outcome);
});
