import { StyleSheet } from 'react-native';

import { height, width } from '@/core/config';

import { Colors } from '../theme/Colors';
import { raisedShadow } from '../theme/theme';
import { IconButton } from './IconButton';

const DIAMETER = width(60);
const BOTTOM = height(25);

/** The room to leave under a list, so that its last row can be scrolled clear of the button. */
export const floatingButtonRoom = DIAMETER + BOTTOM + height(12);

type Props = { label: string; onPress: () => void; color?: string };

/** The round plus over the lower right corner of a list. */
export function FloatingButton({ label, onPress, color = Colors.BLUE }: Props) {
  return (
    <IconButton
      iconName="plus"
      size={24}
      color={Colors.WHITE}
      label={label}
      onPress={onPress}
      style={[styles.button, { backgroundColor: color }]}
    />
  );
}

const styles = StyleSheet.create({
  button: {
    ...raisedShadow,
    position: 'absolute',
    right: width(16),
    bottom: BOTTOM,
    width: DIAMETER,
    height: DIAMETER,
    borderRadius: DIAMETER / 2,
  },
});
