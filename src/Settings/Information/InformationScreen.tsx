import { PlainScreen } from '@/components/PlainScreen';

export const InformationScreen = () => <PlainScreen title="settings.informationPages" />;
