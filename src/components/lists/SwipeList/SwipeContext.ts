import { createContext, type ComponentType, type Dispatch, type ReactNode, type SetStateAction } from 'react';
import type { ViewProps } from 'react-native';

export type SliderProps = {
  isOpen: boolean;
  openWidth: number;
  /** A drag has begun. */
  onDrag: () => void;
  /** A drag has ended, with the row on its way open or shut. */
  onSettle: (isOpen: boolean) => void;
  keys: ReactNode;
  children: ReactNode;
};

/** What holds the list, and what moves a row over its keys. */
export type SwipeKit = { Root: ComponentType<ViewProps>; Slider: ComponentType<SliderProps> };

type Swiping = Pick<SwipeKit, 'Slider'> & {
  openWidth: number;
  openKey?: string;
  setOpenKey: Dispatch<SetStateAction<string | undefined>>;
};

// A context, so that opening a row leaves the content of all rows as it is.
export const SwipeContext = createContext<Swiping>({ Slider: () => null, openWidth: 0, setOpenKey: () => {} });
