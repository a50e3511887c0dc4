import { StyleSheet } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { Font, lightShadow } from '@/components/theme/theme';
import { height, size, width } from '@/core/config';

export const authStyles = StyleSheet.create({
  column: { paddingHorizontal: size.s30 },
  logo: { marginTop: height(90), marginBottom: height(30) },
  foot: { marginTop: 'auto' },

  tabsCard: {
    paddingTop: height(20),
    paddingHorizontal: width(16),
    paddingBottom: 1,
    borderWidth: 1,
    borderBottomWidth: 0,
    borderColor: Colors.WHITE,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: Colors.WHITE,
  },
  pill: { flexDirection: 'row', borderRadius: 100, backgroundColor: Colors.BACKGROUND },
  tab: {
    flex: 1,
    height: height(40),
    margin: size.s5,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: height(20),
    borderWidth: 1,
    borderColor: Colors.TRANSPARENT,
  },
  activeTab: { ...lightShadow, borderColor: Colors.BLUE, backgroundColor: Colors.LIGHT_GRAY },
  signUpTab: { borderTopLeftRadius: 4, borderBottomLeftRadius: 4 },
  label: { ...Font.font, color: Colors.SECONDARY_TEXT_COLOR },
  activeLabel: { color: Colors.BLUE },
});
