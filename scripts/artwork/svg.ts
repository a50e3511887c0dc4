import { markStrokes, phosphorOutline, type Weight } from './outlines';

/** A drawing in units of its own, rendered with `scale` pixels to the unit. */
export type Picture = { width: number; height: number; scale: number; body: string };

/** Pictures by their path under `assets/`, without the ending. */
export type Pictures = Record<string, Picture>;

/** Fits a path of the square of 256 into a square of `size` around a centre. */
export const centred = (x: number, y: number, size: number, body: string) =>
  `<g transform="translate(${x - size / 2} ${y - size / 2}) scale(${size / 256})">${body}</g>`;

export const icon = (name: string, x: number, y: number, size: number, fill: string, weight: Weight = 'fill') =>
  centred(x, y, size, `<path d="${phosphorOutline(name, weight)}" fill="${fill}"/>`);

export const mark = (x: number, y: number, size: number, long = '#fff', short = '#9CF6FF') =>
  centred(x, y, size, `<path d="${markStrokes.long}" fill="${long}"/><path d="${markStrokes.short}" fill="${short}"/>`);

/** Heavy capitals, centred on a point. */
export const letters = (text: string, x: number, y: number, size: number, fill: string) =>
  `<text x="${x}" y="${y + size * 0.35}" font-size="${size}" font-weight="800" text-anchor="middle" fill="${fill}">${text}</text>`;

/** A gradient from the upper left to the lower right corner, to be used as `url(#id)`. */
export const gradient = (id: string, from: string, to: string) =>
  `<linearGradient id="${id}" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;

export const times = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');

export const circle = (x: number, y: number, radius: number, fill: string, opacity = 1) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}" fill-opacity="${opacity}"/>`;

export const box = (x: number, y: number, width: number, height: number, radius: number, fill: string, opacity = 1) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}" fill-opacity="${opacity}"/>`;

export const stroke = (path: string, color: string, width: number, opacity = 1) =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="${width}" opacity="${opacity}" stroke-linecap="round" stroke-linejoin="round"/>`;

export const ring = (x: number, y: number, radius: number, color: string, opacity: number, width = 1.5) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="none" stroke="${color}" stroke-width="${width}" opacity="${opacity}"/>`;

export const sparkle = (x: number, y: number, radius: number, fill: string, opacity = 1) =>
  `<path d="M0-1Q.15-.15 1 0Q.15.15 0 1Q-.15.15-1 0Q-.15-.15 0-1" transform="translate(${x} ${y}) scale(${radius})" fill="${fill}" fill-opacity="${opacity}"/>`;

export const group = (transform: string, ...parts: string[]) => `<g transform="${transform}">${parts.join('')}</g>`;
