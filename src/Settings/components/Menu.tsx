import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { ScrollArea } from '@/components/lists/ScrollArea';
import { width } from '@/core/config';

/** The scrolling column of cards that most screens of the settings are. */
export const Menu = ({ testID, children }: { testID?: string; children: ReactNode }) => (
  <ScrollArea testID={testID} contentContainerStyle={menuStyles.column}>
    {children}
  </ScrollArea>
);

export const menuStyles = StyleSheet.create({
  screen: { flex: 1 },
  column: { gap: width(8), padding: width(16) },
  /** Laid over `column` for a list, whose header takes a gap even when it is empty. */
  list: { paddingTop: width(8) },
  /** For a row that begins a new group. */
  apart: { marginTop: width(12) },
});
