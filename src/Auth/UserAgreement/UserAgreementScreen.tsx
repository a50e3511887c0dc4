import { PlainScreen } from '@/components/PlainScreen';

export const UserAgreementScreen = () => <PlainScreen title="settings.termsConditions" />;
