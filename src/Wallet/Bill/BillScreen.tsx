import { PlainScreen } from '@/components/PlainScreen';

export const BillScreen = () => <PlainScreen title="addressInfo.bill" />;
