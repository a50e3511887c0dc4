import { openUrl } from '@/platform/openUrl';

import { showAlert } from './windows/showAlert';

/** Hands an address to the phone's browser or another application, and says so when none takes it. */
export const openOutside = async (url: string): Promise<void> => {
  if (!(await openUrl(url))) showAlert('', `Don't know how to open URI: ${url}`);
};
