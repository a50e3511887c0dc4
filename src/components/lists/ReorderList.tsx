import type { ReactElement } from 'react';
import { type AccessibilityActionEvent, Platform, StyleSheet, View, type ViewProps } from 'react-native';

import { lazyCode } from '../stack/lazyScreen';

type Props<T> = {
  /** The spoken name of the list. */
  label: string;
  data: T[];
  keyExtractor: (item: T) => string;
  renderItem: (item: T, isDragged: boolean) => ReactElement;
  onReorder: (data: T[]) => void;
};

const GAP = 8;
const moves = [{ name: 'increment' }, { name: 'decrement' }];
const rowRole = Platform.select<ViewProps>({ web: { role: 'listitem' }, default: { accessibilityRole: 'adjustable' } });

// The gesture libraries are heavy, so they are fetched in the background.
const useKit = lazyCode(async () => ({ SortableRows: (await import('./SwipeList/gestureKit')).SortableRows }));

/** A short list inside a form, whose rows are put in order by holding and dragging them. */
export function ReorderList<T>({ label, data, keyExtractor, renderItem, onReorder }: Props<T>) {
  const kit = useKit();
  const keys = data.map(keyExtractor);
  const itemOf = (key: string) => data[keys.indexOf(key)];
  const reorder = (order: string[]) => onReorder(order.flatMap((key) => itemOf(key) ?? []));

  // A screen reader can't drag: its swipes up and down move a row by one place.
  const move = (key: string, { nativeEvent }: AccessibilityActionEvent) => {
    const place = Math.max(0, keys.indexOf(key) + (nativeEvent.actionName === 'increment' ? -1 : 1));
    const order = keys.filter((other) => other !== key);
    order.splice(place, 0, key);
    reorder(order);
  };

  const renderRow = (key: string, isDragged: boolean) => {
    const item = itemOf(key);
    return (
      <View
        key={key}
        accessible
        {...rowRole}
        accessibilityActions={moves}
        onAccessibilityAction={(event) => move(key, event)}
      >
        {item !== undefined && renderItem(item, isDragged)}
      </View>
    );
  };

  return (
    <View role="list" aria-label={label} style={styles.list}>
      {kit ? (
        <kit.SortableRows keys={keys} gap={GAP} renderRow={renderRow} onReorder={reorder} />
      ) : (
        keys.map((key) => renderRow(key, false))
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: GAP },
});
