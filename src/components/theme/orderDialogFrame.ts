import type { TextStyle } from 'react-native';

import { height, sp, width } from '@/core/config';

import { windowStyles } from '../windows/windowStyles';
import { Colors } from './Colors';

/** The entries that the two style sheets of the exchange's orders have in common. */
export const orderDialogFrame = {
  modal: windowStyles.bounds,
  modalBox: windowStyles.panel,
  modalHeader: { minHeight: 48, borderBottomWidth: 2, borderBottomColor: Colors.BORDER_BOTTOM_COLOR },
  modalTitle: windowStyles.title,
  closeIcon: { fontSize: sp(24), color: Colors.ICON_COLOR },
  closeIconTransparent: { width: sp(24), height: sp(24) },
  modalBody: { paddingTop: height(25), paddingHorizontal: width(30) },
  modalFooter: {
    flexDirection: 'row',
    gap: width(12),
    paddingTop: height(12),
    paddingHorizontal: width(30),
    paddingBottom: height(30),
  },
} satisfies Record<string, TextStyle>;
