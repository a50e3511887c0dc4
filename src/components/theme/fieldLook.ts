import { darkModeStyles } from './darkModeStyles';
import { TextInput as preset } from './theme';

/** Laid over a field's box: its colors in the dark theme, and the border that shows the focus. */
export const fieldLook = (isDark: boolean, isFocused?: boolean) =>
  isDark
    ? [darkModeStyles.inputStyles, isFocused && darkModeStyles.inputBorderActiveColor]
    : isFocused && preset.inputBoxFocus;
