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
import type { fontFaces } from '@/core/appConfig/fontFaces';

/**
 * The union of the values of `fontFaces`, not of its keys. Only the type is imported, so the table
 * pulls in nothing else at run time.
 */
type Face = (typeof fontFaces)[keyof typeof fontFaces];

/** The file of each face, by the face's name. */
export const fontFiles: Record<Face, number> = {
  'Inter-Regular': interRegular,
  'Inter-Medium': interMedium,
  'Inter-SemiBold': interSemiBold,
  'Inter-Bold': interBold,
  'Roboto-Regular': robotoRegular,
  'Roboto-Italic': robotoItalic,
  'Roboto-Medium': robotoMedium,
  'Roboto-Bold': robotoBold,
  'Roboto-Black': robotoBlack,
  'Montserrat-Medium': montserratMedium,
  'Montserrat-SemiBold': montserratSemiBold,
  'Montserrat-Bold': montserratBold,
};
