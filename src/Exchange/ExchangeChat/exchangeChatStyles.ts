import { StyleSheet } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { sp, width } from '@/core/config';

export const exchangeChatStyles = StyleSheet.create({
  screen: { flex: 1 },
  messages: { paddingHorizontal: width(16), paddingVertical: width(8) },
  toUser: { fontSize: sp(14), color: Colors.BLUE },
  spam: { alignItems: 'center', width: width(52) },
  spamIcon: { fontSize: sp(14) },
  spamText: { fontSize: sp(10), textAlign: 'center' },

  roomBar: { flexDirection: 'row', alignItems: 'center', gap: width(20) },
  online: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: width(6) },
  onlineIcon: { fontSize: sp(18), color: Colors.GREEN },
  pickerBox: { height: 32, minHeight: 32, borderRadius: 16 },
});
