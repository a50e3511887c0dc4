import { PlainScreen } from '@/components/PlainScreen';

export const ZorAddressForBurningScreen = () => <PlainScreen title="settings.zorAddressForBurning" />;
