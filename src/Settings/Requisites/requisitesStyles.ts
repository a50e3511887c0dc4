import { StyleSheet } from 'react-native';

import { fontFamily, height, sp, width } from '@/core/config';

import { ROW_GAP } from '../components/KeptList';

export const ROW_OPEN_WIDTH = width(180);

const KEY_WIDTH = width(78);

export const requisitesStyles = StyleSheet.create({
  search: { marginTop: height(16), marginHorizontal: width(16) },
  row: {
    justifyContent: 'center',
    gap: height(4),
    minHeight: KEY_WIDTH,
    marginBottom: ROW_GAP,
    paddingVertical: height(12),
  },
  name: { fontFamily: fontFamily.Roboto700, fontSize: sp(15) },
  rowKey: { alignSelf: 'stretch', width: KEY_WIDTH, height: 'auto', marginBottom: ROW_GAP, borderRadius: width(8) },

  form: { gap: height(16) },
  save: { marginTop: height(8) },
  removedName: { fontFamily: fontFamily.Roboto700, fontSize: sp(17), lineHeight: sp(22) },
});
