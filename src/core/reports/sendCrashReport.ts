import { device } from '@/platform/device';

import { apiClient } from '../api/apiClient';
import { btoa, getDeviceInfo } from '../appHelpers';

const STACK_LENGTH = 200;

/** Tells the service of a render failure, once and in the background. */
export const sendCrashReport = (
  error: unknown,
  { componentStack }: { componentStack?: string | null },
  userId?: number | string | null,
): void =>
  void apiClient.post('/v2/mobile/base/log', {
    application: 'VORDA_MOBILE',
    text: btoa(String(error)),
    version: device.appVersion,
    stackTrace: componentStack?.slice(0, STACK_LENGTH) || undefined,
    deviceSystem: getDeviceInfo(),
    userId: userId || undefined,
  });
