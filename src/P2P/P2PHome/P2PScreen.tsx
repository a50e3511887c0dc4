import { PlainScreen } from '@/components/PlainScreen';

export const P2PScreen = () => <PlainScreen title="p2p.p2pMarketplace" isFirst />;
