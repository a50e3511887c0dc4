import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { height } from '@/core/config';

import { Spinner } from '../Spinner';

type Props = { isLoading: boolean; rowCount: number; isDark: boolean };

/**
 * The spinner under a list's rows. After a page that brought no row its room stays: the platform's list reports its
 * end anew at each change of its length, and so would ask for a failing page without end.
 */
export function NextPageSpinner({ isLoading, rowCount, isDark }: Props) {
  const [lastLoad, setLastLoad] = useState({ isRunning: false, rowsBefore: -1 });
  if (lastLoad.isRunning !== isLoading)
    setLastLoad({ isRunning: isLoading, rowsBefore: isLoading ? rowCount : lastLoad.rowsBefore });

  if (!isLoading && lastLoad.rowsBefore !== rowCount) return null;
  return <View style={styles.room}>{isLoading && <Spinner isDarkMode={isDark} />}</View>;
}

const SPINNER_SIZE = 36;

const styles = StyleSheet.create({
  room: { height: SPINNER_SIZE + 2 * height(30), justifyContent: 'center' },
});
