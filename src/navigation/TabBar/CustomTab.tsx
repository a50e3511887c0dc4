import { memo } from 'react';
import { StyleSheet, Text } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { AppIcon, type IconName } from '@/components/icons/AppIcon';
import { Colors } from '@/components/theme/Colors';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { fontFamily, sp, width } from '@/core/config';
import type { TabName } from '@/core/routes';
import { useIsDarkMode } from '@/store/hooks';

type Props = { name: TabName; text: string; iconName: IconName; isActive: boolean; onPress: (tab: TabName) => void };

/** Drawn again only when it becomes the open tab, or no longer is. */
export const CustomTab = memo(function CustomTab({ name, text, iconName, isActive, onPress }: Props) {
  const isDark = useIsDarkMode();
  const lightColor = isActive ? styles.active : styles.inactive;
  const darkIcon = isActive ? darkModeStyles.menuIconActiveColor : darkModeStyles.menuIconColor;
  const darkText = isActive ? darkModeStyles.menuTextActiveColor : darkModeStyles.menuTextColor;

  return (
    <Touchable adjoins role="tab" aria-selected={isActive} onPress={() => onPress(name)} style={styles.tab}>
      <AppIcon name={iconName} style={[styles.icon, lightColor, isDark && darkIcon]} />
      {/* The longest word fills its tab. Any larger, it would break in the middle. */}
      <Text numberOfLines={2} maxFontSizeMultiplier={1.1} style={[styles.text, lightColor, isDark && darkText]}>
        {text}
      </Text>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  tab: {
    flex: 1,
    alignItems: 'center',
    gap: width(3),
    paddingVertical: 8,
    borderTopWidth: 2,
    borderTopColor: 'rgba(0, 0, 0, 0.06)',
  },
  icon: { fontSize: sp(24) },
  text: {
    // As wide as the tab: in a box of its own width the tight letters lose the end of the last one.
    alignSelf: 'stretch',
    textAlign: 'center',
    fontFamily: fontFamily.Montserrat600,
    fontSize: sp(10),
    lineHeight: sp(11),
    letterSpacing: -0.3,
  },
  active: { color: Colors.BLUE },
  inactive: { color: Colors.ICON_COLOR },
});
