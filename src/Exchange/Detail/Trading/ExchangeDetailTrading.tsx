import { useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';

import { ErrorPanel } from '@/components/lists/ErrorPanel';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { Spinner } from '@/components/Spinner';
import { width } from '@/core/config';

import type { OpenPair } from '../../state/records';
import { OrderBook } from './book/OrderBook';
import { Form } from './form/Form';
import { type Change, useDraft } from './form/useDraft';
import { SideSwitch } from './SideSwitch';

type Props = { pair: OpenPair; hasBook: boolean; hasFailed: boolean; onRefresh: () => void };

/** Holds the draft of the order, which the form and the book both write. */
export function ExchangeDetailTrading({ pair, hasBook, hasFailed, onRefresh }: Props) {
  const { draft, change } = useDraft(pair.last);
  const scrollRef = useRef<ScrollView>(null);
  // Far down the book the form that it fills is out of sight.
  const changeInSight: Change = (event) => {
    change(event);
    if (event.type === 'levelTapped') scrollRef.current?.scrollTo({ y: 0 });
  };
  if (!hasBook) return hasFailed ? <ErrorPanel onRetry={onRefresh} /> : <Spinner style={styles.spinner} />;

  return (
    <ScrollArea ref={scrollRef} testID="trading" onRefresh={onRefresh} contentContainerStyle={styles.content}>
      <SideSwitch tabType={draft.tabType} onPress={(side) => change({ type: 'sidePressed', side })} />
      <View style={styles.cards}>
        <Form draft={draft} change={change} />
        <OrderBook pair={pair} unit={draft.activeSecondCurrency} change={changeInSight} />
      </View>
    </ScrollArea>
  );
}

const styles = StyleSheet.create({
  spinner: { flex: 1 },
  content: { paddingHorizontal: width(16), paddingBottom: width(16) },
  cards: { gap: width(8) },
});
