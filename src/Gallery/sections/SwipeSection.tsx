/*
 * Shows a list whose rows slide aside to uncover an edit key and a delete key. The records live
 * here: a tap changes one, and delete takes one out.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { SwipeKey } from '@/components/lists/SwipeList/SwipeKey';
import { SwipeList } from '@/components/lists/SwipeList/SwipeList';
import { width } from '@/core/config';

import { SampleRow, sampleRecords, withTap } from '../SampleRow';

export function SwipeSection() {
  const [records, setRecords] = useState(() => sampleRecords(30));
  const tap = (id: number) => setRecords((all) => withTap(all, id));
  // Matches by id, not by position, so it stays right after earlier rows are gone. The edit key
  // changes no record and only closes its row.
  const remove = (id: number) => setRecords((all) => all.filter((record) => record.id !== id));

  return (
    <SwipeList
      data={records}
      openWidth={width(128)}
      contentContainerStyle={styles.rows}
      renderListItem={({ item }) => <SampleRow record={item} onTap={tap} />}
      renderHiddenItem={({ item, close }) => (
        <>
          <SwipeKey action="edit" onPress={close} />
          <SwipeKey action="delete" onPress={() => remove(item.id)} />
        </>
      )}
    />
  );
}

const styles = StyleSheet.create({
  rows: { padding: 12 },
});
