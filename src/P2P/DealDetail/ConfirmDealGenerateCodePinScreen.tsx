export { PinCodeScreen as ConfirmDealGenerateCodePinScreen } from '@/PinCode';
