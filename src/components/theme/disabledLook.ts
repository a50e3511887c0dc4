import { StyleSheet } from 'react-native';

import { darkMode } from '@/core/config';

import { Colors } from './Colors';

const light = StyleSheet.create({
  ground: { backgroundColor: Colors.LAVENDER, borderColor: Colors.LAVENDER },
  text: { color: Colors.SECONDARY_TEXT_COLOR },
});

const dark = StyleSheet.create({
  ground: { backgroundColor: darkMode.TIP_BACKGROUND_COLOR, borderColor: darkMode.NONE_COLOR },
  text: { color: darkMode.MENU_ICON_COLOR },
});

/** Of every button and field that can't be used now: a quiet ground, and words that can still be read. */
export const disabledLook = (isDark: boolean) => (isDark ? dark : light);
