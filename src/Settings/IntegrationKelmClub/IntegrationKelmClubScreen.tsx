import { PlainScreen } from '@/components/PlainScreen';

export const IntegrationKelmClubScreen = () => <PlainScreen title="integrationKelmClub.vordaWalletAddress" />;
