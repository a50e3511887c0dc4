import { sp } from '@/core/config';

/** A figure that breaks over two lines is easily misread, so one of more than `room` characters gets smaller type. */
export const fitFontSize = (text: string, size: number, room: number): number =>
  sp(size) * Math.min(1, room / text.length);
