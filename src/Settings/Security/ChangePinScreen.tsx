export { PinCodeScreen as ChangePinScreen } from '@/PinCode';
