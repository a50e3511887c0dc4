import { PlainScreen } from '@/components/PlainScreen';

export const SettingsScreen = () => <PlainScreen title="components.settings" isFirst />;
