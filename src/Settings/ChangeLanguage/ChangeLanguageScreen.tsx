import { PlainScreen } from '@/components/PlainScreen';

export const ChangeLanguageScreen = () => <PlainScreen title="settings.language" />;
