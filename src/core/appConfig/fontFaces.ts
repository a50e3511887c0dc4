/** The names under which the faces are loaded. Each has its file (`npm run fonts`). */
export const fontFaces = {
  Inter: 'Inter-Regular',
  Inter500: 'Inter-Medium',
  Inter600: 'Inter-SemiBold',
  Inter700: 'Inter-Bold',
  Roboto: 'Roboto-Regular',
  RobotoItalic: 'Roboto-Italic',
  Roboto500: 'Roboto-Medium',
  Roboto700: 'Roboto-Bold',
  Roboto900: 'Roboto-Black',
  Montserrat500: 'Montserrat-Medium',
  Montserrat600: 'Montserrat-SemiBold',
  Montserrat700: 'Montserrat-Bold',
} as const;
