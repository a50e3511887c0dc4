import type { ScreenProps } from '@/core/routes';

import { pageAddress } from './pageAddress';
import { WebViewer } from './WebViewer';

export const WebViewerScreen = ({ route: { params } }: ScreenProps<'WebViewer'>) => (
  <WebViewer key={params.url} address={pageAddress(params.url)} />
);
