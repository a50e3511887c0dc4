import { useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { lazyCode } from '../../stack/lazyScreen';
import { List, type ListProps } from '../List';
import type { RowInfo } from '../ListCell';
import { PanelContentWaiting } from '../PanelContentWaiting';
import { rowKey } from '../rowKey';
import { isKeyFocused } from './pointerAccess';
import { SwipeContext } from './SwipeContext';
import { SwipeRow } from './SwipeRow';

type Props<T> = ListProps<T> & {
  /** The keys that a swipe to the left uncovers. `close` slides the row shut. */
  renderHiddenItem: (row: RowInfo<T> & { close: () => void }) => ReactNode;
  /** How far a row opens. */
  openWidth: number;
};

// The gesture libraries are heavy, so they are fetched in the background.
const useGestureKit = lazyCode(async () => (await import('./gestureKit')).gestureKit);

/** A `List` whose rows slide to the left, one at a time, and uncover their keys. */
export function SwipeList<T>({
  renderListItem,
  renderHiddenItem,
  openWidth,
  keyExtractor = rowKey,
  onScroll,
  ...props
}: Props<T>) {
  const kit = useGestureKit();
  const [openKey, setOpenKey] = useState<string>();

  const renderRow = ({ item, index }: RowInfo<T>) => (
    <SwipeRow rowKey={keyExtractor(item, index)} renderKeys={(close) => renderHiddenItem({ item, index, close })}>
      {renderListItem({ item, index })}
    </SwipeRow>
  );

  // A row that takes the key of one that has gone must not come up open.
  if (openKey !== undefined && !props.data?.some((item, index) => keyExtractor(item, index) === openKey))
    setOpenKey(undefined);

  // Rows drawn before the gestures would mount a second time, and lose a press or the focus.
  if (!kit) return <PanelContentWaiting isLoadingFullScreen darkMode={props.darkMode} />;
  const { Root, Slider } = kit;

  return (
    <SwipeContext value={{ Slider, openWidth, openKey, setOpenKey }}>
      <Root style={styles.root}>
        <List
          {...props}
          keyExtractor={keyExtractor}
          renderListItem={renderRow}
          onScroll={(event) => {
            if (!isKeyFocused()) setOpenKey(undefined);
            onScroll?.(event);
          }}
        />
      </Root>
    </SwipeContext>
  );
}

const styles = StyleSheet.create({
  root: { flexGrow: 1, flexShrink: 1 },
});
