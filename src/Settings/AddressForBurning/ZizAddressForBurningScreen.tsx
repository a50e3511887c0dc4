import { PlainScreen } from '@/components/PlainScreen';

export const ZizAddressForBurningScreen = () => <PlainScreen title="settings.zizAddressForBurning" />;
