import { requestPermissionsAsync } from 'expo-media-library';

import { savePng } from './pictureExport';

jest.mock('expo-media-library', () => ({ requestPermissionsAsync: jest.fn() }));

test.each([
  ['that will be asked for again', true, 'denied'],
  ['for good', false, 'failed'],
] as const)('a permission refused %s', async (_, canAskAgain, outcome) => {
  jest.mocked(requestPermissionsAsync).mockResolvedValue({ granted: false, canAskAgain } as never);

  expect(await savePng({ bytes: new Uint8Array(), title: 'code' })).toBe(outcome);
});
