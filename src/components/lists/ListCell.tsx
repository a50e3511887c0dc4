import { createContext, memo, use, type ReactNode } from 'react';
import { View, type CellRendererProps } from 'react-native';

export type RowInfo<T> = { item: T; index: number };
export type RenderRow<T> = (row: RowInfo<T>) => ReactNode;

/** How the list around a cell draws its rows. */
export const RenderRowContext = createContext<RenderRow<never>>(() => null);

function Cell<T>({ item, index, style, onLayout, onFocusCapture }: CellRendererProps<T>) {
  const renderRow = use(RenderRowContext) as RenderRow<T>;
  // The focus handler, which the types of `View` lack, keeps a focused row mounted while it is scrolled away.
  const handlers = { onLayout, onFocusCapture };

  return (
    <View style={style} {...handlers}>
      {renderRow({ item, index })}
    </View>
  );
}

/**
 * The platform's list renders all its cells again whenever one comes or goes, which is most of the work of a fling.
 * This one sits that out: it is drawn again only for another record, position or way of drawing rows.
 */
export const ListCell = memo(
  Cell,
  (was, is) => was.item === is.item && was.index === is.index && was.onLayout === is.onLayout,
) as typeof Cell;
