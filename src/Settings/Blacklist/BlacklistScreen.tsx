import { PlainScreen } from '@/components/PlainScreen';

export const BlacklistScreen = () => <PlainScreen title="settings.blackList" />;
