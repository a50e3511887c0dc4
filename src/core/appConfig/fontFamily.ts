import { fontFaces } from './fontFaces';

export const fontFamily: Record<keyof typeof fontFaces, string> = fontFaces;
