// No screen leads to this route: a withdrawal is confirmed in the window over the data check.
export { PinCodeScreen as ConfirmTransactionWithPin } from '@/PinCode';
