import { StyleSheet } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { fontFamily, sp, width } from '@/core/config';

export const exchangeDealsStyles = StyleSheet.create({
  // The pale volume bars need a white ground.
  lightGround: { backgroundColor: Colors.WHITE },
  tabBar: { backgroundColor: Colors.TRANSPARENT },
  tab: { flex: 1 },
  headings: { flexDirection: 'row', paddingHorizontal: width(16), paddingTop: width(12), paddingBottom: width(6) },
  rows: { paddingHorizontal: width(16), paddingBottom: width(12) },
  // The time is the shortest, and in large letters the amount needs its room.
  left: { flex: 6 },
  centre: { flex: 5, textAlign: 'center' },
  right: { flex: 4, textAlign: 'right' },
  day: { paddingTop: width(14), paddingBottom: width(4), fontFamily: fontFamily.Roboto700, textAlign: 'center' },
  deal: { flexDirection: 'row', paddingTop: width(6), paddingBottom: width(9) },
  figure: { fontSize: sp(13), fontVariant: ['tabular-nums'] },
  amount: { fontFamily: fontFamily.Roboto700 },
  bar: { position: 'absolute', right: 0, bottom: 0, height: width(5), borderRadius: width(2) },
});
