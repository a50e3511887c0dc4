import { Platform, StyleSheet } from 'react-native';

import { fontFamily, height, sp, width } from '@/core/config';

import { Colors } from '../theme/Colors';

const BUTTON = 44;
const BADGE = 18;
const SIDE = width(8);

export const ROW_HEIGHT = BUTTON + 8;
export const LEAST_HEIGHT = height(Platform.OS === 'ios' ? 100 : 70);

/** What so many buttons take at one end of the header. */
export const roomOfButtons = (count: number) => (count > 0 ? SIDE + count * BUTTON : 0);

export const headerStyles = StyleSheet.create({
  band: {
    zIndex: 1,
    minHeight: LEAST_HEIGHT,
    justifyContent: 'center',
    borderBottomLeftRadius: width(16),
    borderBottomRightRadius: width(16),
    backgroundColor: Colors.BLUE,
  },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: ROW_HEIGHT, paddingHorizontal: SIDE },
  title: {
    flex: 1,
    paddingHorizontal: width(8),
    paddingVertical: sp(8),
    fontFamily: fontFamily.Roboto700,
    fontSize: sp(18),
    lineHeight: sp(22),
    color: Colors.WHITE,
  },
  afterBack: { paddingHorizontal: width(4) },
  centred: { textAlign: 'center' },
  counterweight: { width: BUTTON },
  button: { width: BUTTON, height: BUTTON, alignItems: 'center', justifyContent: 'center' },
  icon: { fontSize: sp(24), color: Colors.WHITE },
  badge: {
    position: 'absolute',
    top: 3,
    left: BUTTON / 2,
    minWidth: BADGE,
    height: BADGE,
    paddingHorizontal: 3,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BADGE / 2,
    borderWidth: 1.5,
    borderColor: Colors.WHITE,
    backgroundColor: Colors.ERROR,
  },
  badgeText: { fontFamily: fontFamily.Roboto700, fontSize: 10, lineHeight: 12, color: Colors.WHITE },
});
