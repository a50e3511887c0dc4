import { PlainScreen } from '@/components/PlainScreen';

export const WalletDetailScreen = () => <PlainScreen title="components.wallet" />;
