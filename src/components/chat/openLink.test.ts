import { domain, zizSite } from '@/core/config';
import { navigate } from '@/core/navigationService';
import { openUrl } from '@/platform/openUrl';

import { openLink } from './openLink';

jest.mock('@/core/navigationService', () => ({ navigate: jest.fn() }));
jest.mock('@/platform/openUrl', () => ({ openUrl: jest.fn(async () => true) }));

afterEach(jest.clearAllMocks);

test.each([
  [domain, true],
  [`${domain}/Help?Id=1`, true],
  [`${zizSite}/traders`, true],
  ['https://elsewhere.example/site', false],
  [`${domain}.elsewhere.example/`, false],
  [`${domain}@elsewhere.example/`, false],
  [`https://elsewhere.example/?${domain}/`, false],
])('%s opens inside: %s', (url, isInside) => {
  openLink(url);
  expect(jest.mocked(navigate).mock.calls).toEqual(isInside ? [['WebViewer', { url }]] : []);
  expect(jest.mocked(openUrl).mock.calls).toEqual(isInside ? [] : [[url]]);
});
