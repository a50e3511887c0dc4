import { PlainScreen } from '@/components/PlainScreen';

export const SendTransactionScreen = () => <PlainScreen title="walletDetail.send" />;
