/*
 * Shows the burning-address view with its coin fixed to ZOR.
 */
import { AddressForBurning } from './AddressForBurning';

export const ZorAddressForBurningScreen = () => <AddressForBurning coin="ZOR" />;
