import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import type { ParamListBase } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Platform, type StyleProp, type ViewStyle } from 'react-native';

import { Colors } from '../theme/Colors';
import { inTabScene } from './inTabScene';
import { TopTabBar } from './TopTabBar';

type NavigatorProps = {
  /** The screens; the first one opens, and each one's `title` option is its label. */
  children: ReactNode;
  /** Laid over the bar's own look, in both themes. */
  barStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  /** "none" leaves the keyboard to others, who may be typing when tabs without a field are first drawn. */
  keyboardDismissMode?: 'none';
};

// A browser scrolls even hidden overflow to bring a control of the next tab into sight, and leaves the tabs askew.
const unscrollable: object | undefined = Platform.select({ web: { overflow: 'clip' } });

const screenOptions = {
  lazy: true,
  swipeEnabled: false,
  // A browser drops the click on a button that slides away under the mouse. Its other screens change at once too.
  animationEnabled: Platform.OS !== 'web',
  sceneStyle: { backgroundColor: Colors.TRANSPARENT },
};

/** Every row of top tabs: a tab is built at its first visit and then stays; neither a swipe nor the back key changes it. */
export function createTopTabs<Params extends ParamListBase>() {
  const Tabs = createMaterialTopTabNavigator<Params>();

  const Navigator = ({ children, barStyle, style, keyboardDismissMode }: NavigatorProps) => (
    <Tabs.Navigator
      backBehavior="none"
      style={[unscrollable, style]}
      keyboardDismissMode={keyboardDismissMode}
      screenOptions={screenOptions}
      screenLayout={inTabScene}
      tabBar={(props) => <TopTabBar {...props} style={barStyle} />}
    >
      {children}
    </Tabs.Navigator>
  );

  return { Navigator, Screen: Tabs.Screen };
}
