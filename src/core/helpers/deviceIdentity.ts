import { device, uniqueDeviceId } from '@/platform/device';

import { digest } from '../secrets/digest';

let deviceId: string | undefined;

/** Travels with every request and names the device's notification channel. */
export const getDeviceId = async (): Promise<string> => (deviceId ??= await digest(await uniqueDeviceId()));

export const getDeviceInfo = (): string => `${device.brand}, ${device.systemName} ${device.systemVersion}`;
