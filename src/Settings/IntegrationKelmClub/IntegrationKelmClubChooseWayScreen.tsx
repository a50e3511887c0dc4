import { PlainScreen } from '@/components/PlainScreen';

export const IntegrationKelmClubChooseWayScreen = () => <PlainScreen title="settings.integrationKelmClub" />;
