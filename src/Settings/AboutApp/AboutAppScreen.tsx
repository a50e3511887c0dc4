import { PlainScreen } from '@/components/PlainScreen';

export const AboutAppScreen = () => <PlainScreen title="settings.aboutApp" />;
