import { PlainScreen } from '@/components/PlainScreen';

export const PinCodeScreen = () => <PlainScreen title="pinCode.enterPin" isFirst />;
