import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { SwipeList } from '@/components/lists/SwipeList/SwipeList';
import { Caption } from '@/components/typography/texts';
import { height, width } from '@/core/config';
import { useTranslate } from '@/core/localeService';

/** What a row and its keys leave free below them. */
export const ROW_GAP = height(8);

type Props<T> = ComponentProps<typeof SwipeList<T>> & { hint: string; onAdd: () => void };

/** A list that the user keeps: a hint on the swipe, the rows, and the button that adds one. */
export function KeptList<T>({ hint, onAdd, ...list }: Props<T>) {
  const t = useTranslate();
  const hasRows = Boolean(list.data?.length);

  return (
    <>
      <View style={styles.body}>
        <SwipeList
          {...list}
          header={hasRows && <Caption style={styles.hint}>{hint}</Caption>}
          contentContainerStyle={styles.rows}
        />
      </View>
      {(hasRows || !(list.isLoading || list.hasFailed)) && (
        <Button title={t('blacklist.add')} onPress={onAdd} style={styles.add} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  hint: { marginVertical: height(12), textAlign: 'center' },
  rows: { paddingHorizontal: width(16) },
  add: { marginHorizontal: width(16), marginTop: height(8), marginBottom: height(16) },
});
