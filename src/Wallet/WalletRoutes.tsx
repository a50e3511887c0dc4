import { AppBlockedScreen } from '@/AppBlocked';
import { createStack, noSwipeBack } from '@/components/stack/createStack';

import { AddressInfoScreen } from './AddressInfo/AddressInfoScreen';
import { AddressToSignateScreen } from './AddressToSignate/AddressToSignateScreen';
import { BillScreen } from './Bill/BillScreen';
import { ConfirmTransactionWithPin } from './DataChecking/ConfirmTransactionWithPin';
import { DataChecking } from './DataChecking/DataChecking';
import { SendTransactionScreen } from './SendTransaction/SendTransactionScreen';
import { SendTransactionFinal } from './SendTransactionFinal/SendTransactionFinal';
import { TransactionDetailScreen } from './TransactionDetail/TransactionDetailScreen';
import { TrustedAddressesFromWalletScreen } from './TrustedAddresses/TrustedAddressesFromWalletScreen';
import { WalletDetailScreen } from './WalletDetail/WalletDetailScreen';
import { WalletScreen } from './WalletHome/WalletScreen';

export { TrustedAddressesContainer } from './TrustedAddresses/TrustedAddressesContainer';

const Stack = createStack();

export const WalletRoutes = () => (
  <Stack.Navigator initialRouteName="Wallet">
    <Stack.Screen name="Wallet" component={WalletScreen} />
    <Stack.Screen name="WalletDetail" component={WalletDetailScreen} />
    <Stack.Screen name="TrustedAddressesFromWallet" component={TrustedAddressesFromWalletScreen} />
    <Stack.Screen name="AddressInfo" component={AddressInfoScreen} />
    <Stack.Screen name="AddressToSignate" component={AddressToSignateScreen} />
    <Stack.Screen name="TransactionDetail" component={TransactionDetailScreen} />
    <Stack.Screen name="Bill" component={BillScreen} />
    <Stack.Screen name="SendTransaction" component={SendTransactionScreen} />
    <Stack.Screen name="DataChecking" component={DataChecking} />
    <Stack.Screen name="SendTransactionFinal" component={SendTransactionFinal} options={noSwipeBack} />
    <Stack.Screen name="ConfirmTransactionWithPin" component={ConfirmTransactionWithPin} />
    <Stack.Screen name="AppBlocked" component={AppBlockedScreen} options={noSwipeBack} />
  </Stack.Navigator>
);
