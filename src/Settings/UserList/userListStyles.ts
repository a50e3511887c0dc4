import { StyleSheet } from 'react-native';

import { fontFamily, height, sp, width } from '@/core/config';

import { ROW_GAP } from '../components/KeptList';

export const ROW_OPEN_WIDTH = width(60);

export const userListStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: ROW_GAP,
    paddingVertical: height(10),
    paddingRight: width(8),
  },
  rowEnd: { width: 44, height: 44 },
  rowKey: { marginBottom: ROW_GAP, borderRadius: width(8) },
  summary: { flex: 1, minWidth: 0, minHeight: 44, justifyContent: 'center', gap: height(4) },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: width(6) },
  name: { flexShrink: 1, fontFamily: fontFamily.Roboto700, fontSize: sp(15) },
});
