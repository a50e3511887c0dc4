import { lazy } from 'react';

/** Fetched only when it is first drawn. */
export const QrCamera = lazy(() => import('./ExpoQrCamera').then(({ ExpoQrCamera }) => ({ default: ExpoQrCamera })));
