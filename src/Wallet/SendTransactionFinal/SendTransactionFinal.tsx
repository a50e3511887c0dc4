import { PlainScreen } from '@/components/PlainScreen';

export const SendTransactionFinal = () => <PlainScreen title="walletDetail.send" />;
