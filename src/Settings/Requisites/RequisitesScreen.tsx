import { PlainScreen } from '@/components/PlainScreen';

export const RequisitesScreen = () => <PlainScreen title="settings.requisites" />;
