import { fontFaces } from './fontFaces';

// Without the system's fonts behind it, a browser shows Chinese, and any face that still loads, in a serif.
export const fontFamily = Object.fromEntries(
  Object.entries(fontFaces).map(([key, face]) => [key, `${face}, System`]),
) as Record<keyof typeof fontFaces, string>;
