import { StyleSheet, View } from 'react-native';

import { ErrorPanel } from '@/components/lists/ErrorPanel';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { Spinner } from '@/components/Spinner';
import { width } from '@/core/config';

import type { OpenPair } from '../../state/records';
import { OrderBook } from './book/OrderBook';
import { Form } from './form/Form';
import { useDraft } from './form/useDraft';
import { SideSwitch } from './SideSwitch';

type Props = { pair: OpenPair; hasBook: boolean; hasFailed: boolean; onRefresh: () => void };

/** Holds the draft of the order, which the form and the book both write. */
export function ExchangeDetailTrading({ pair, hasBook, hasFailed, onRefresh }: Props) {
  const { draft, change } = useDraft(pair.last);
  if (!hasBook) return hasFailed ? <ErrorPanel onRetry={onRefresh} /> : <Spinner style={styles.spinner} />;

  return (
    <ScrollArea testID="trading" onRefresh={onRefresh} contentContainerStyle={styles.content}>
      <SideSwitch tabType={draft.tabType} onPress={(side) => change({ type: 'sidePressed', side })} />
      <View style={styles.cards}>
        <Form draft={draft} change={change} />
        <OrderBook pair={pair} unit={draft.activeSecondCurrency} change={change} />
      </View>
    </ScrollArea>
  );
}

const styles = StyleSheet.create({
  spinner: { flex: 1 },
  content: { paddingHorizontal: width(16), paddingBottom: width(16) },
  cards: { gap: width(8) },
});
