import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { List } from '@/components/lists/List';

import { SampleRow, sampleRecords, withTap } from '../SampleRow';

/** The ids of the rows that the list has asked for, in order. Benchmarks and tests read and empty it from outside. */
const drawnRows: number[] = [];
Object.assign(globalThis, { drawnRows });

/** A thousand rows to fling. A tap changes one record. */
export function LongListSection() {
  const [records, setRecords] = useState(() => sampleRecords(1000));
  const tap = (id: number) => setRecords((all) => withTap(all, id));

  return (
    <List
      testID="long-list"
      data={records}
      contentContainerStyle={styles.rows}
      renderListItem={({ item }) => {
        noteDrawn(item.id);
        return <SampleRow record={item} onTap={tap} />;
      }}
    />
  );
}

function noteDrawn(id: number) {
  drawnRows.push(id);
}

const styles = StyleSheet.create({
  rows: { padding: 12 },
});
