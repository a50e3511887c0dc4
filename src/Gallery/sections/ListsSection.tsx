/*
 * Shows the list component in each state it can be in, chosen by chips, with a plain scroll area
 * as the last choice. Refreshing and loading more are played out by a one-second countdown, whose
 * end changes the records or the failure count. The records live in the section, so they survive a
 * switch from one state to another.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useCountdown } from '@/components/hooks/useCountdown';
import { List } from '@/components/lists/List';
import { ScrollArea } from '@/components/lists/ScrollArea';

import { Chips } from '../Chips';
import { SampleRow, sampleRecords, withTap } from '../SampleRow';
import { SampleText } from '../SampleText';
import { chineseText, longWord } from '../sampleTexts';

/**
 * Used for the first load, for a refresh and for each further page, so all three agree on the size
 * of a page.
 */
const PAGE = 20;
/**
 * These strings are both the chip labels and the values compared below. The state is a plain
 * string, so the compiler won't notice a name changed in only one place. 'Empty' is compared
 * nowhere: it gets no rows and no flags, which is what leaves the list empty.
 */
const states = ['Pages', 'Failing pages', 'First page', 'Empty', 'Failed', 'Long texts', 'Scroll area'];

/** Stands for a request that takes a second. */
function usePretendedLoad(onLoaded: () => void) {
  // Undefined until the first load. Starting again before the second is up replaces the end with a
  // later one.
  const [endsAt, setEndsAt] = useState<number>();
  const { isRunning } = useCountdown(endsAt, onLoaded);
  return [isRunning, () => setEndsAt(Date.now() + 1000)] as const;
}

export function ListsSection() {
  const [state, setState] = useState('Pages');
  const [records, setRecords] = useState(() => sampleRecords(PAGE));
  // Goes back to a single page, so a list grown to 60 rows returns to 20.
  const [isRefreshing, refresh] = usePretendedLoad(() => setRecords(sampleRecords(PAGE)));
  const [failures, setFailures] = useState(0);
  // In 'Failing pages' the load ends by raising the count and leaves the rows as they are.
  // Otherwise the list grows by one page, from 20 to 40 to 60; the whole new length is asked for,
  // not just the added part.
  const [isLoadingMore, loadMore] = usePretendedLoad(() =>
    state === 'Failing pages' ? setFailures(failures + 1) : setRecords(sampleRecords(records.length + PAGE)),
  );
  // Works from the latest records, not those of the last draw, so quick taps in a row all count.
  const tap = (id: number) => setRecords((all) => withTap(all, id));

  return (
    <View style={styles.section}>
      <Chips label="States" choices={states} chosen={state} onChoose={setState} />
      {state === 'Failing pages' && <SampleText>Failures: {failures}</SampleText>}
      {state === 'Scroll area' ? (
        <ScrollArea onRefresh={refresh} isRefreshing={isRefreshing}>
          <SampleText>{`${chineseText} ${longWord} `.repeat(8)}</SampleText>
        </ScrollArea>
      ) : (
        <List
          testID="list"
          data={state === 'Pages' || state === 'Failing pages' ? records : []}
          renderListItem={({ item }) => <SampleRow record={item} onTap={tap} />}
          isLoading={state === 'First page'}
          hasFailed={state === 'Failed'}
          settingsEmptyComponent={
            state === 'Long texts'
              ? { isIcon: true, title: longWord, subtitle: chineseText, onPress: refresh }
              : undefined
          }
          onRefresh={refresh}
          isRefreshing={isRefreshing}
          onLoadMore={loadMore}
          isLoadingMore={isLoadingMore}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { flex: 1, paddingHorizontal: 12 },
});
