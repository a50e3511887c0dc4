import { PlainScreen } from '@/components/PlainScreen';

export const IntegrationKelmClubAddressAddScreen = () => (
  <PlainScreen title="integrationKelmClub.addKelmWalletAddress" />
);
