import { createStack } from '@/components/stack/createStack';

import { ExchangeDetailScreen } from './Detail/ExchangeDetailScreen';
import { ExchangeScreen } from './ExchangeHome/ExchangeScreen';

const Stack = createStack();

export const ExchangeRoutes = () => (
  <Stack.Navigator initialRouteName="ExchangeHome">
    <Stack.Screen name="ExchangeHome" component={ExchangeScreen} />
    <Stack.Screen name="ExchangeDetail" component={ExchangeDetailScreen} />
  </Stack.Navigator>
);
