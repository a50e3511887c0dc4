import type { KeyboardEvent } from 'react';
import type { PressableProps } from 'react-native';

import { Colors } from '../theme/Colors';

// A browser has no hit slop. An unseen box of 44 points around a small control takes its place: it needs no
// measuring, and moves nothing. The ring is two-coloured, so that it shows on light, dark and blue ground; that of a row
// lies over what it holds.
const sheet = document.createElement('style');
sheet.textContent = `
  [data-target='roomy']::before { content: ''; position: absolute; inset: min(0px, 50% - 22px); }
  [data-target]:focus-visible { outline: 2px solid ${Colors.BLUE}; outline-offset: 2px; box-shadow: 0 0 0 2px ${Colors.WHITE}; }
  [data-target='adjoining']:focus-visible { outline: none; box-shadow: none; }
  [data-target='adjoining']:focus-visible::after {
    content: ''; position: absolute; inset: 0; border-radius: inherit; pointer-events: none;
    outline: 2px solid ${Colors.BLUE}; outline-offset: -2px; box-shadow: inset 0 0 0 3px ${Colors.WHITE};
  }
`;
document.head.append(sheet);

/** The keys that people expect of these roles, and that the browser's `Pressable` leaves unanswered. */
const keyOfRole: Partial<Record<string, string>> = {
  checkbox: ' ',
  radio: ' ',
  switch: ' ',
  tab: ' ',
  option: ' ',
  link: 'Enter',
};

/** The props that give a control 44 points of room, a focus ring and its keys. */
export function useTouchRoom({ adjoins, role = 'button' }: PressableProps & { adjoins?: boolean }): PressableProps {
  const browserProps = {
    dataSet: { target: adjoins ? 'adjoining' : 'roomy' },
    onKeyDown: (event: KeyboardEvent<HTMLElement>) => {
      if (event.key !== keyOfRole[role] || event.target !== event.currentTarget) return;
      event.preventDefault();
      if (!event.repeat) event.currentTarget.click();
    },
  };
  return browserProps as PressableProps;
}
