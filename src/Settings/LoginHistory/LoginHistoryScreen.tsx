import { PlainScreen } from '@/components/PlainScreen';

export const LoginHistoryScreen = () => <PlainScreen title="settings.loginHistory" />;
