import { PlainScreen } from '@/components/PlainScreen';

export const AppBlockedScreen = () => <PlainScreen title="appBlocked.resetPin" isFirst />;
