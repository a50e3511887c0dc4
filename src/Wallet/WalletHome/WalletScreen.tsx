import { PlainScreen } from '@/components/PlainScreen';

export const WalletScreen = () => <PlainScreen title="wallet.walletCoinSelection" isFirst />;
