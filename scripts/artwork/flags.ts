import { times, type Picture, type Pictures } from './svg';

const stripe = (y: number, height: number, fill: string) =>
  `<rect y="${y}" width="66" height="${height}" fill="${fill}"/>`;

function star(x: number, y: number, radius: number, turn = 0) {
  const points = times(5, (index) => {
    const angle = index * 0.8 * Math.PI;
    return `${Math.sin(angle) * radius},${-Math.cos(angle) * radius} `;
  });
  return `<polygon points="${points}" transform="translate(${x} ${y}) rotate(${turn})" fill="#FFDE00"/>`;
}

// The faint rim keeps a white stripe apart from a white row.
const flag = (body: string): Picture => ({
  width: 66,
  height: 48,
  scale: 1.5,
  body: `<clipPath id="cloth"><rect width="66" height="48" rx="7"/></clipPath><g clip-path="url(#cloth)">${body}</g>
    <rect x="1" y="1" width="64" height="46" rx="6" fill="none" stroke="#102A43" stroke-opacity=".14" stroke-width="2"/>`,
});

const cross = (path: string, stroke: string, width: number) =>
  `<path d="${path}" stroke="${stroke}" stroke-width="${width}"/>`;
const DIAGONAL = 'M0 0L66 48M66 0L0 48';
const UPRIGHT = 'M33 0V48M0 24H66';

export const flags: Pictures = {
  'img/flags/en': flag(
    stripe(0, 48, '#12307E') +
      cross(DIAGONAL, '#fff', 9) +
      cross(DIAGONAL, '#D8203A', 3.5) +
      cross(UPRIGHT, '#fff', 15) +
      cross(UPRIGHT, '#D8203A', 9),
  ),
  'img/flags/ru': flag(stripe(0, 16, '#fff') + stripe(16, 16, '#1449B8') + stripe(32, 16, '#DD2F26')),
  'img/flags/zh': flag(
    stripe(0, 48, '#E22A1F') +
      star(14, 15, 8.5) +
      star(27, 6.5, 2.9, 23) +
      star(32, 12, 2.9, 46) +
      star(32, 19.5, 2.9) +
      star(27, 25, 2.9, 21),
  ),
  'img/flags/es': flag(
    `${stripe(0, 48, '#C8161E')}${stripe(12, 24, '#FFC400')}
    <path d="M15 20h10v7a5 5 0 0 1-10 0zM16 16h8l-1 3h-6zM11 20h2v11h-2zM27 20h2v11h-2z" fill="#B5361C"/>`,
  ),
  'img/flags/id': flag(stripe(0, 24, '#E5202E') + stripe(24, 24, '#fff')),
};
