import { createStack } from '@/components/stack/createStack';

import { IntegrationKelmClubAddressAddScreen } from './IntegrationKelmClubAddressAddScreen';
import { IntegrationKelmClubChooseWayScreen } from './IntegrationKelmClubChooseWayScreen';
import { IntegrationKelmClubScreen } from './IntegrationKelmClubScreen';

const Stack = createStack();

export const IntegrationKelmClubRoutes = () => (
  <Stack.Navigator initialRouteName="IntegrationKelmClubChooseWay">
    <Stack.Screen name="IntegrationKelmClubChooseWay" component={IntegrationKelmClubChooseWayScreen} />
    <Stack.Screen name="IntegrationKelmClub" component={IntegrationKelmClubScreen} />
    <Stack.Screen name="IntegrationKelmClubAddressAdd" component={IntegrationKelmClubAddressAddScreen} />
  </Stack.Navigator>
);
