import { PlainScreen } from '@/components/PlainScreen';

export const AuthLoadingScreen = () => <PlainScreen title="app.loadingData" isFirst />;
