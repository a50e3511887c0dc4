import { PlainScreen } from '@/components/PlainScreen';

export const InformationDetailScreen = () => <PlainScreen title="settings.informationPages" />;
