// What is fixed for a run of the application: the deployment's settings, the scaling and the look.
import { Platform } from 'react-native';

export * from './appConfig/deployment';
export { fontFamily } from './appConfig/fontFamily';
export { darkMode, lightMode } from './appConfig/palettes';
export { height, size, sp, width, window } from './appConfig/scaling';

/** On iOS a tap on a control acts while the keyboard is open; elsewhere it only closes the keyboard. */
export const keyboardShouldPersistTaps: 'handled' | 'never' = Platform.OS === 'ios' ? 'handled' : 'never';
