import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** Around the rows of a picker: while one searches it stays as high as it was, and the search box where it stood. */
export function HeldHeight({ isHeld, children }: { isHeld: boolean; children: ReactNode }) {
  const [height, setHeight] = useState<number>();

  return (
    <View
      onLayout={({ nativeEvent }) => !isHeld && setHeight(nativeEvent.layout.height)}
      style={[styles.frame, isHeld && { height }]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  // A keyboard that comes up takes its room from here.
  frame: { flexShrink: 1 },
});
