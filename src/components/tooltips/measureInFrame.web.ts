import type { LayoutRectangle, View } from 'react-native';

/** Where a view stands in the application's frame, which on a wide page does not begin at the window's edge. */
export function measureInFrame(view: View, done: (box: LayoutRectangle) => void): void {
  const frame = document.body.getBoundingClientRect();
  const { x, y, width, height } = (view as unknown as HTMLElement).getBoundingClientRect();
  done({ x: x - frame.x, y: y - frame.y, width, height });
}
