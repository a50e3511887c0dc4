import { PlainScreen } from '@/components/PlainScreen';

export const AccountSettingscreen = () => <PlainScreen title="settings.accountSettings" />;
