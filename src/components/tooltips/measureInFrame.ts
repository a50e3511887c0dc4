import type { LayoutRectangle, View } from 'react-native';

/** Where a view stands in the application's frame. */
export const measureInFrame = (view: View, done: (box: LayoutRectangle) => void): void =>
  view.measure((_x, _y, width, height, x, y) => done({ x, y, width, height }));
