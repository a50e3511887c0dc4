// Which windows are open, and whose turn it is to be seen.
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { createSignal, type Signal } from './signal';

export type WindowContent = {
  children: ReactNode;
  label?: string;
  /** Comes and goes where it stands. A sheet slides over the bottom edge instead. */
  fades?: boolean;
  /** Called for a tap on the backdrop, Escape and the back key, which are ignored without it. */
  onDismiss?: () => void;
  /** Takes Escape and the back key in place of `onDismiss`. */
  onBack?: () => void;
  layerStyle?: StyleProp<ViewStyle>;
  bodyStyle?: StyleProp<ViewStyle>;
};

type WindowRequest = {
  /** A signal of its own, so that typing in one window redraws no other. */
  content: Signal<WindowContent>;
  /** The window from inside which this one was opened. */
  parentId?: number;
  /** Waits for no other window, and lies above them all. */
  isUrgent?: boolean;
  /** Another screen lies over the one that opened it. */
  isCovered: boolean;
  onGone: () => void;
};

export type OpenWindow = WindowRequest & {
  id: number;
  isShown: boolean;
  /** Its content is mounted from its first turn on, and stays so while it is hidden. */
  wasShown: boolean;
  isClosing: boolean;
};

/** In the order of their opening, which puts a window after the one that it was opened from. */
export const openWindows = createSignal<readonly OpenWindow[]>([]);

export const isAnyWindowShown = (): boolean => openWindows.get().some(({ isShown }) => isShown);

let lastId = 0;

/** Of the windows that wait for one another, the one that is seen keeps its turn; else the oldest gets it. */
function hasTurn(window: OpenWindow, windows: readonly OpenWindow[]): boolean {
  const parent = windows.find(({ id }) => id === window.parentId);
  if (window.parentId !== undefined && (!parent || parent.isClosing || !hasTurn(parent, windows))) return false;

  const rivals = windows.filter(
    (other) => !other.isCovered && other.parentId === window.parentId && other.isUrgent === window.isUrgent,
  );
  return window === (rivals.find(({ isShown }) => isShown) ?? rivals[0]);
}

function settle(windows: readonly OpenWindow[]): void {
  const settled = windows.map((window) => {
    const isShown = hasTurn(window, windows);
    return isShown === window.isShown ? window : { ...window, isShown, wasShown: true };
  });

  // Nobody would see these fade out.
  const gone = settled.filter(({ isClosing, isShown }) => isClosing && !isShown);
  openWindows.set(settled.filter((window) => !gone.includes(window)));
  gone.forEach(({ onGone }) => onGone());
}

const change = (id: number, changes: Partial<OpenWindow>) =>
  settle(openWindows.get().map((window) => (window.id === id ? { ...window, ...changes } : window)));

export function openWindow(request: WindowRequest): number {
  lastId += 1;
  settle([...openWindows.get(), { ...request, id: lastId, isShown: false, wasShown: false, isClosing: false }]);
  return lastId;
}

export const coverWindow = (id: number, isCovered: boolean) => change(id, { isCovered });

/** Starts the fading out; the window keeps its turn until `finishClosing`. */
export const closeWindow = (id: number) => change(id, { isClosing: true });

export function finishClosing(id: number): void {
  const closed = openWindows.get().find((window) => window.id === id);
  settle(openWindows.get().filter((window) => window !== closed));
  closed?.onGone();
}

/** Takes away at once, and tells nobody, the windows of an owner that has unmounted. */
export function dropWindows(content: Signal<WindowContent>): void {
  const others = openWindows.get().filter((window) => window.content !== content);
  if (others.length < openWindows.get().length) settle(others);
}
