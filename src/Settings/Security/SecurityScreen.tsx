import { PlainScreen } from '@/components/PlainScreen';

export const SecurityScreen = () => <PlainScreen title="settings.securitySettings" />;
