/*
 * Checks where `placeBubble` puts a bubble with room on both sides, with room on one side only,
 * and near the left and right edges.
 */
import { placeBubble, type Placement } from './placeBubble';

const area = { x: 8, y: 8, width: 400, height: 800 };
const bubble = { width: 200, height: 50 };

// Each row lists only the results it checks. In the last, the anchor's middle is 405, so `left`
// stops at 408 - 200 = 208, and the arrow's 197 is held at 200 - 12 = 188.
test.each<[string, number, number, Placement, object]>([
  ['centred above', 190, 400, 'top', { side: 'top', left: 100, top: 340, arrowLeft: 100 }],
  ['below when asked', 190, 400, 'bottom', { side: 'bottom', top: 430 }],
  ['below where there is no room above', 190, 30, 'top', { side: 'bottom', top: 60 }],
  ['above where there is no room below', 190, 770, 'bottom', { side: 'top', top: 710 }],
  ['inside the left edge', 20, 400, 'top', { left: 8, arrowLeft: 22 }],
  ['inside the right edge', 395, 400, 'top', { left: 208, arrowLeft: 188 }],
])('a bubble stands %s', (_name, x, y, wanted, place) => {
  expect(placeBubble({ x, y, width: 20, height: 20 }, bubble, area, wanted)).toMatchObject(place);
});
