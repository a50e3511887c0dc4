// What the start is compared with: the same stack and bundler, and one text.
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

const EmptyApp = () => <Text testID="words">VORDA.pro</Text>;

registerRootComponent(EmptyApp);
