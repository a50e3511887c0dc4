import { use, type ReactNode } from 'react';
import { View } from 'react-native';

import { usePointerAccess } from './pointerAccess';
import { SwipeContext } from './SwipeContext';
import { swipeStyles as styles } from './swipeStyles';

type Props = { rowKey: string; renderKeys: (close: () => void) => ReactNode; children: ReactNode };

export function SwipeRow({ rowKey, renderKeys, children }: Props) {
  const { Slider, openWidth, openKey, setOpenKey } = use(SwipeContext);
  const isOpen = openKey === rowKey;
  const open = () => setOpenKey(rowKey);
  const close = () => setOpenKey((key) => (key === rowKey ? undefined : key));
  const { rowProps, keysProps, grip, onDrag } = usePointerAccess({ isOpen, open, close });

  const startDrag = () => {
    onDrag?.();
    setOpenKey((key) => (key === rowKey ? key : undefined));
  };
  const keys = (
    <View {...keysProps} style={styles.keys}>
      {renderKeys(close)}
    </View>
  );

  return (
    <View testID="swipe-row" {...rowProps} style={styles.row}>
      <Slider
        isOpen={isOpen}
        openWidth={openWidth}
        onDrag={startDrag}
        onSettle={(opens) => (opens ? open() : close())}
        keys={keys}
      >
        {children}
      </Slider>
      {grip}
    </View>
  );
}
