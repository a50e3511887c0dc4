import { StyleSheet, View } from 'react-native';

import { useTranslate } from '@/core/localeService';

import { Colors } from './theme/Colors';

type Props = {
  isOnline: boolean | undefined;
  /** Inside a control that says the same by its own name and state. */
  isSilent?: boolean;
};

/** A dot in a ring: green while a user is connected, else grey. */
export function OnlineMark({ isOnline, isSilent }: Props) {
  const t = useTranslate();

  return (
    <View
      role="img"
      aria-label={t(isOnline ? 'added.online' : 'added.offline')}
      aria-hidden={isSilent}
      style={[styles.ring, isOnline && styles.onlineRing]}
    >
      <View style={[styles.dot, isOnline && styles.onlineDot]} />
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { width: 10, height: 10, borderRadius: 5, backgroundColor: 'rgba(159, 179, 200, 0.2)' },
  onlineRing: { backgroundColor: 'rgba(93, 201, 43, 0.2)' },
  // Out of the flow: inside of a text, a browser would otherwise set the dot on the line, and the ring below it.
  dot: {
    position: 'absolute',
    top: 3,
    left: 3,
    width: 4,
    height: 4,
    borderRadius: 2,
    backgroundColor: Colors.ICON_COLOR,
  },
  onlineDot: { backgroundColor: Colors.GREEN },
});
