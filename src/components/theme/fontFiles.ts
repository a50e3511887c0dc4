import interBold from '@/assets/fonts/Inter-Bold.ttf';
import interMedium from '@/assets/fonts/Inter-Medium.ttf';
import interRegular from '@/assets/fonts/Inter-Regular.ttf';
import interSemiBold from '@/assets/fonts/Inter-SemiBold.ttf';
import montserratBold from '@/assets/fonts/Montserrat-Bold.ttf';
import montserratMedium from '@/assets/fonts/Montserrat-Medium.ttf';
import montserratSemiBold from '@/assets/fonts/Montserrat-SemiBold.ttf';
import robotoBlack from '@/assets/fonts/Roboto-Black.ttf';
import robotoBold from '@/assets/fonts/Roboto-Bold.ttf';
import robotoItalic from '@/assets/fonts/Roboto-Italic.ttf';
import robotoMedium from '@/assets/fonts/Roboto-Medium.ttf';
import robotoRegular from '@/assets/fonts/Roboto-Regular.ttf';
import { fontFaces } from '@/core/appConfig/fontFaces';

type FontKey = keyof typeof fontFaces;

// Only the faces that screens use are shipped (`npm run fonts`); each of the others gets the nearest of them.
const files: Record<FontKey, number> = {
  Inter100: interRegular,
  Inter100Italic: robotoItalic,
  Inter200: interRegular,
  Inter200Itelic: robotoItalic,
  Inter300: interRegular,
  Inter300Italic: robotoItalic,
  Inter: interRegular,
  InnerItelic: robotoItalic,
  Inter500: interMedium,
  Inter500Italic: robotoItalic,
  Inter600: interSemiBold,
  Inter600Italic: robotoItalic,
  Inter700: interBold,
  Inter700Italic: robotoItalic,
  Inter800: interBold,
  Inter800Italic: robotoItalic,
  Inter900: interBold,
  Inter900Italic: robotoItalic,
  Roboto100: robotoRegular,
  Roboto100Italic: robotoItalic,
  Roboto300: robotoRegular,
  Roboto300Italic: robotoItalic,
  Roboto: robotoRegular,
  RobotoItalic: robotoItalic,
  Roboto500: robotoMedium,
  Roboto500Italic: robotoItalic,
  Roboto700: robotoBold,
  Roboto700Italic: robotoItalic,
  Roboto900: robotoBlack,
  Roboto900Italic: robotoItalic,
  Montserrat: montserratMedium,
  Montserrat500: montserratMedium,
  Montserrat600: montserratSemiBold,
  Montserrat700: montserratBold,
};

/** The file of each face, by the face's name. */
export const fontFiles = Object.fromEntries(
  Object.entries(files).map(([key, file]) => [fontFaces[key as FontKey], file]),
);
