import { PlainScreen } from '@/components/PlainScreen';

export const TransactionDetailScreen = () => <PlainScreen title="components.wallet" />;
