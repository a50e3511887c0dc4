export { PinCodeScreen as ConfirmGenerateActivationKeyScreen } from '@/PinCode';
