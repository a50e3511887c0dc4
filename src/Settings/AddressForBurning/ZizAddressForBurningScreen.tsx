/*
 * Shows the burning-address view with its coin fixed to ZIZ.
 */
import { AddressForBurning } from './AddressForBurning';

export const ZizAddressForBurningScreen = () => <AddressForBurning coin="ZIZ" />;
