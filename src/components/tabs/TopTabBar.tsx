import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import type { Route } from '@react-navigation/native';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { fontFamily, sp, width } from '@/core/config';

import { Touchable } from '../buttons/Touchable';
import { Colors } from '../theme/Colors';
import { darkModeStyles } from '../theme/darkModeStyles';
import { lightModeStyles } from '../theme/lightModeStyles';
import { useDarkLook } from '../theme/useDarkLook';

type Props = Pick<MaterialTopTabBarProps, 'state' | 'descriptors' | 'navigation'> & { style?: StyleProp<ViewStyle> };

export function TopTabBar({ state, descriptors, navigation, style }: Props) {
  const isDark = useDarkLook();

  // The tab's screen hears of every press, also while it is shown.
  const press = ({ key, name, params }: Route<string>) => {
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
          onPress={() => press(route)}
        />
      ))}
    </View>
  );
}

function TopTab({ title, isActive, onPress }: { title: string; isActive: boolean; onPress: () => void }) {
  const isDark = useDarkLook();
  const lightColor = isActive ? lightModeStyles.mainTextColor : lightModeStyles.secondaryTextColor;
  const darkColor = isActive ? darkModeStyles.textWhiteColor : darkModeStyles.secondaryTextColor;

  return (
    <Touchable adjoins role="tab" aria-selected={isActive} onPress={onPress} style={styles.tab}>
      <Text numberOfLines={2} style={[styles.label, isDark ? darkColor : lightColor]}>
        {title}
      </Text>
      {isActive && <View style={[styles.indicator, isDark && darkModeStyles.tabLineColor]} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', backgroundColor: Colors.WHITE },
  tab: { flex: 1, minHeight: 44, justifyContent: 'center', paddingHorizontal: width(4) },
  label: { fontFamily: fontFamily.Roboto500, fontSize: sp(11), textAlign: 'center', textTransform: 'uppercase' },
  indicator: {
    position: 'absolute',
    right: width(8),
    bottom: 0,
    left: width(8),
    height: width(3),
    borderTopLeftRadius: width(3),
    borderTopRightRadius: width(3),
    backgroundColor: Colors.BLUE,
  },
});
