import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { type ReactNode, use } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { width } from '@/core/config';

import { Colors } from '../theme/Colors';
import { darkModeStyles } from '../theme/darkModeStyles';
import { useDarkLook } from '../theme/useDarkLook';
import { useInsets } from '../windows/useInsets';
import { AboveKeyboardContext } from './AboveKeyboardContext';
import { useKeyboardOverlap } from './useKeyboardOverlap';

type Props = {
  /** A button, or an input bar. */
  foot?: ReactNode;
  /** Sets the foot off as a bar with a ground of its own. */
  isBar?: boolean;
  /** The body: a `List` or a `ScrollArea`. */
  children: ReactNode;
};

const isInTabs = (navigation: NavigationProp<ParamListBase> | undefined): boolean =>
  navigation !== undefined && (navigation.getState().type === 'tab' || isInTabs(navigation.getParent()));

/** Fills the rest of a screen with a body and a foot, and shrinks the body so that the foot stays above the keyboard. */
export function AboveKeyboard({ foot, isBar, children }: Props) {
  const isDark = useDarkLook();
  const { covered, frameProps } = useKeyboardOverlap(Platform.OS !== 'web');
  const { bottom } = useInsets();
  const standsOnTabBar = isInTabs(use(NavigationContext));
  const paddingBottom = width(isBar ? 10 : 16) + (standsOnTabBar || covered > 0 ? 0 : bottom);

  return (
    <View {...frameProps} testID="above-keyboard" style={[styles.fill, { paddingBottom: covered }]}>
      <AboveKeyboardContext value>
        <View style={styles.fill}>{children}</View>
        {foot ? (
          <View
            style={[styles.foot, { paddingBottom }, isBar && [styles.bar, isDark && darkModeStyles.secondaryColor]]}
          >
            {foot}
          </View>
        ) : null}
      </AboveKeyboardContext>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  foot: { gap: width(8), paddingTop: width(8), paddingHorizontal: width(16) },
  bar: { paddingTop: width(10), backgroundColor: Colors.WHITE },
});
