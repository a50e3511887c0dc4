import { PlainScreen } from '@/components/PlainScreen';

export const WebViewerScreen = () => <PlainScreen title="webViewer.title" />;
