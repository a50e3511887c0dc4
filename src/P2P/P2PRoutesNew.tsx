import { createStack } from '@/components/stack/createStack';
import { lazyScreen } from '@/components/stack/lazyScreen';

import { ChangeOfferScreen } from './CreateOffer/ChangeOfferScreen';
import { CreateOfferScreen } from './CreateOffer/CreateOfferScreen';
import { ConfirmDealGenerateCodePinScreen } from './DealDetail/ConfirmDealGenerateCodePinScreen';
import { DealDetailScreen } from './DealDetail/DealDetailScreen';
import { MyOfferDetailScreen } from './MyOfferDetail/MyOfferDetailScreen';
import { P2PDetailScreen } from './P2PDetail/P2PDetailScreen';
import { P2PScreen } from './P2PHome/P2PScreen';
import { TradeOfferDetailScreen } from './TradeOfferDetail/TradeOfferDetailScreen';

const Stack = createStack();

// Another stack shows it too. Imported outright, it would join the shared code that all tabs wait for.
const ChatScreen = lazyScreen(async () => (await import('./Chat/ChatScreen')).ChatScreen);

export const P2PRoutesNew = () => (
  <Stack.Navigator initialRouteName="P2PHome">
    <Stack.Screen name="P2PHome" component={P2PScreen} />
    <Stack.Screen name="P2PDetail" component={P2PDetailScreen} />
    <Stack.Screen name="MyOfferDetail" component={MyOfferDetailScreen} />
    <Stack.Screen name="TradeOfferDetail" component={TradeOfferDetailScreen} />
    <Stack.Screen name="DealDetail" component={DealDetailScreen} />
    <Stack.Screen name="ConfirmDealGenerateCode" component={ConfirmDealGenerateCodePinScreen} />
    <Stack.Screen name="Chat" component={ChatScreen} />
    <Stack.Screen name="CreateOffer" component={CreateOfferScreen} />
    <Stack.Screen name="ChangeOffer" component={ChangeOfferScreen} />
  </Stack.Navigator>
);
