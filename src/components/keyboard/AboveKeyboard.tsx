import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { type ReactNode, use } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { width } from '@/core/config';

import { Colors } from '../theme/Colors';
import { darkModeStyles } from '../theme/darkModeStyles';
import { useDarkLook } from '../theme/useDarkLook';
import { useInsets } from '../windows/useInsets';
import { AboveKeyboardContext } from './AboveKeyboardContext';
import { useKeyboardOverlap } from './useKeyboardOverlap';

type Props = {
  /** An input bar or a button, on a padded ground of its own. */
  foot?: ReactNode;
  footStyle?: StyleProp<ViewStyle>;
  /** The body: a `List` or a `ScrollArea`. */
  children: ReactNode;
};

const FOOT_PADDING = width(10);

const isInTabs = (navigation: NavigationProp<ParamListBase> | undefined): boolean =>
  navigation !== undefined && (navigation.getState().type === 'tab' || isInTabs(navigation.getParent()));

/** Fills the rest of a screen with a body and a foot, and shrinks the body so that the foot stays above the keyboard. */
export function AboveKeyboard({ foot, footStyle, children }: Props) {
  const isDark = useDarkLook();
  const { covered, frameProps } = useKeyboardOverlap(Platform.OS !== 'web');
  const { bottom } = useInsets();
  const standsOnTabBar = isInTabs(use(NavigationContext));
  const paddingBottom = FOOT_PADDING + (standsOnTabBar || covered > 0 ? 0 : bottom);

  return (
    <View {...frameProps} testID="above-keyboard" style={[styles.fill, { paddingBottom: covered }]}>
      <AboveKeyboardContext value>
        <View style={styles.fill}>{children}</View>
        {foot ? (
          <View style={[styles.foot, { paddingBottom }, isDark && darkModeStyles.secondaryColor, footStyle]}>
            {foot}
          </View>
        ) : null}
      </AboveKeyboardContext>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  foot: { gap: width(8), paddingTop: FOOT_PADDING, paddingHorizontal: width(16), backgroundColor: Colors.WHITE },
});
