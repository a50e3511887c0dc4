/*
 * Draws the row of top tabs and turns a press into navigation. The navigator's state gives the
 * order of the routes and the index of the open one; the descriptors, looked up by route key, give
 * each label, with the route's name standing in when no title is set. A press first goes out as an
 * event and changes the tab only if no listener prevented it.
 */
import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import type { Route } from '@react-navigation/native';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Colors } from '../theme/Colors';
import { darkModeStyles } from '../theme/darkModeStyles';
import { useDarkLook } from '../theme/useDarkLook';
import { TopTab } from './TopTab';

type Props = Pick<MaterialTopTabBarProps, 'state' | 'descriptors' | 'navigation'> & { style?: StyleProp<ViewStyle> };

export function TopTabBar({ state, descriptors, navigation, style }: Props) {
  const isDark = useDarkLook();

  // The tab's screen hears of every press, also while it is shown.
  const press = ({ key, name, params }: Route<string>) => {
    // The target is the route's key, so the event reaches the listeners of that one screen;
    // useTabVisit subscribes to it there. Listeners run during the emit, so `defaultPrevented` is
    // settled by the next line.
    const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (!event.defaultPrevented) navigation.navigate(name, params);
  };

  return (
    <View role="tablist" style={[styles.bar, isDark && darkModeStyles.secondaryColor, style]}>
      {state.routes.map((route, index) => (
        <TopTab
          key={route.key}
          title={descriptors[route.key]?.options.title ?? route.name}
          isActive={index === state.index}
          // A quarter of the row is too little for a long Russian word.
          fitsTitle={state.routes.length > 3}
          onPress={() => press(route)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', backgroundColor: Colors.WHITE },
});
