import { device } from '@/platform/device';

import { apiClient } from '../api/apiClient';
import { btoa, getDeviceInfo } from '../appHelpers';

const STACK_LENGTH = 200;

/** The places in the scripts that led to the error, without its message. */
const placesOf = (error: unknown) =>
  error instanceof Error ? error.stack?.replace(`${String(error)}\n`, '') : undefined;

/** Tells the service of a failure, once and in the background. What failed to draw is placed by its components. */
export const sendCrashReport = (
  error: unknown,
  { componentStack }: { componentStack?: string | null },
  userId?: number | string | null,
): void =>
  void apiClient.post('/v2/mobile/base/log', {
    application: 'VORDA_MOBILE',
    text: btoa(String(error)),
    version: device.appVersion,
    stackTrace: (componentStack ?? placesOf(error))?.slice(0, STACK_LENGTH) || undefined,
    deviceSystem: getDeviceInfo(),
    userId: userId || undefined,
  });
