import type { ReactNode } from 'react';

export type RowControl = { isOpen: boolean; open: () => void; close: () => void };

export type PointerAccess = {
  rowProps?: object;
  keysProps?: object;
  grip?: ReactNode;
  /** To be told when a drag begins. */
  onDrag?: () => void;
};
