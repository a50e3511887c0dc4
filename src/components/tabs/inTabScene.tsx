import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { FailureBoundary } from '../failure/FailureBoundary';
import { FailurePanel } from '../failure/inBoundary';

// A browser would let the keyboard's focus into a tab that lies beside the open one.
const outOfReach: object | undefined = Platform.select({ web: { visibility: 'hidden' } });

function TabScene({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused();
  return (
    <View style={[styles.scene, !isFocused && outOfReach]}>
      <FailureBoundary renderFailure={(retry) => <FailurePanel onRetry={retry} />}>{children}</FailureBoundary>
    </View>
  );
}

/** The `screenLayout` of top tabs. */
export const inTabScene = ({ children }: { children: ReactNode }) => <TabScene>{children}</TabScene>;

const styles = StyleSheet.create({
  scene: { flex: 1 },
});
