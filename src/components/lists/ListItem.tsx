import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Touchable, type TouchableProps } from '../buttons/Touchable';
import { ListItem as preset } from '../theme/theme';

type ListItemProps = Pick<TouchableProps, 'label' | 'role' | 'aria-checked' | 'aria-selected' | 'testID'> & {
  leftElement?: ReactNode;
  bodyElement?: ReactNode;
  rightElement?: ReactNode;
  /** Without it the row is no control, and may hold controls of its own. */
  onPress?: () => void;
  disabled?: boolean;
  noPadding?: boolean;
  style?: StyleProp<ViewStyle>;
  styleBody?: StyleProp<ViewStyle>;
  styleRight?: StyleProp<ViewStyle>;
};

export function ListItem({
  leftElement,
  bodyElement,
  rightElement,
  onPress,
  disabled,
  noPadding,
  style,
  styleBody,
  styleRight,
  ...touchableProps
}: ListItemProps) {
  const rowStyle = [styles.row, noPadding && styles.noPadding, style];
  const slots = (
    <>
      {leftElement ? <View>{leftElement}</View> : null}
      <View style={[styles.body, styleBody]}>{bodyElement}</View>
      {rightElement ? <View style={styleRight}>{rightElement}</View> : null}
    </>
  );

  return onPress ? (
    <Touchable {...touchableProps} adjoins onPress={onPress} disabled={disabled} style={rowStyle}>
      {slots}
    </Touchable>
  ) : (
    <View testID={touchableProps.testID} style={rowStyle}>
      {slots}
    </View>
  );
}

const styles = StyleSheet.create({
  row: preset.container,
  noPadding: { paddingHorizontal: 0, paddingVertical: 0 },
  body: { flex: 1 },
});
