import { StyleSheet } from 'react-native';

import { lightMode } from '@/core/config';

/** For elements that choose one of two entries by the theme, such as the labels of top tabs. */
export const lightModeStyles = StyleSheet.create({
  secondaryTextColor: { color: lightMode.SECONDARY_TEXT_COLOR },
  mainTextColor: { color: lightMode.MAIN_TEXT_COLOR },
});
