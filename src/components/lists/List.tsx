import { type ReactElement, type ReactNode, type Ref } from 'react';
import { FlatList, StyleSheet, type FlatListProps } from 'react-native';

import { keyboardShouldPersistTaps, width } from '@/core/config';
import { useTranslate } from '@/core/localeService';

import { useDarkLook } from '../theme/useDarkLook';
import { WarningBox } from '../warnings/WarningBox';
import { ErrorPanel } from './ErrorPanel';
import { ListCell, RenderRowContext, type RenderRow } from './ListCell';
import { NextPageSpinner } from './NextPageSpinner';
import { PanelContentWaiting, type PanelContentWaitingProps } from './PanelContentWaiting';
import { rowKey } from './rowKey';
import { useLoadMore } from './useLoadMore';
import { useRefresh } from './useRefresh';

type EmptySettings = Omit<PanelContentWaitingProps, 'subTitle' | 'darkMode'> & { subtitle?: string };

type OwnedByList =
  | 'data'
  | 'renderItem'
  | 'refreshing'
  | 'refreshControl'
  | 'onRefresh'
  | 'onEndReached'
  | 'onViewableItemsChanged'
  | 'numColumns'
  | 'extraData'
  | `${'ListEmpty' | 'ListHeader' | 'ListFooter' | 'ItemSeparator' | 'CellRenderer'}Component`;

export type ListProps<T> = Omit<FlatListProps<T>, OwnedByList> & {
  ref?: Ref<FlatList<T>>;
  data?: readonly T[] | null;
  renderListItem: RenderRow<T>;
  /** The first page is on its way: a list without rows shows a spinner. */
  isLoading?: boolean;
  onRefresh?: () => void;
  isRefreshing?: boolean;
  onLoadMore?: () => void;
  isLoadingMore?: boolean;
  /** The last load failed: a list without rows shows the error panel, whose button calls `onRetry`, or else `onRefresh`. */
  hasFailed?: boolean;
  /** Stands above the rows that the last load has failed to renew. */
  outdatedText?: string;
  /** Why, in the service's own words. */
  failureReason?: string;
  onRetry?: () => void;
  /** In place of "List is empty". */
  emptyText?: string;
  settingsEmptyComponent?: EmptySettings;
  listEmptyComponent?: ReactElement | null;
  header?: ReactNode;
  footer?: ReactNode;
  darkMode?: boolean;
};

/** The scrolling list, with reloading, paging, and the states of a list without rows. */
export function List<T>({
  data,
  renderListItem,
  isLoading,
  onRefresh,
  isRefreshing = false,
  onLoadMore,
  isLoadingMore = false,
  hasFailed,
  outdatedText,
  failureReason,
  onRetry,
  emptyText,
  settingsEmptyComponent,
  listEmptyComponent,
  header,
  footer,
  darkMode,
  contentContainerStyle,
  ...props
}: ListProps<T>) {
  const isDark = useDarkLook(darkMode);
  const rows: readonly T[] = Array.isArray(data) ? data : [];
  const hasRows = rows.length > 0;
  const isBusy = isLoading || isRefreshing || isLoadingMore;
  // Without rows the spinner in the middle tells of a refresh.
  const refreshControl = useRefresh({ onRefresh, isRefreshing: isRefreshing && hasRows, isDark });

  const renderEmpty = () => {
    if (isBusy) return <PanelContentWaiting isLoadingFullScreen darkMode={isDark} />;
    if (hasFailed) return <ErrorPanel reason={failureReason} onRetry={onRetry ?? onRefresh} darkMode={isDark} />;
    return listEmptyComponent ?? <EmptyPanel title={emptyText} {...settingsEmptyComponent} isDark={isDark} />;
  };

  const paging = useLoadMore(rows, !!isBusy, onLoadMore);

  return (
    <RenderRowContext value={renderListItem}>
      <FlatList
        keyExtractor={rowKey}
        onEndReachedThreshold={0.3}
        removeClippedSubviews={false}
        // Few rows at a time keep each frame of a fling short.
        windowSize={5}
        maxToRenderPerBatch={4}
        updateCellsBatchingPeriod={16}
        scrollEventThrottle={16}
        keyboardShouldPersistTaps={keyboardShouldPersistTaps}
        {...props}
        data={rows}
        CellRendererComponent={ListCell}
        renderItem={drawnByCell}
        refreshControl={refreshControl}
        {...paging}
        contentContainerStyle={[styles.content, contentContainerStyle]}
        ListEmptyComponent={hasRows ? null : renderEmpty()}
        ListHeaderComponentStyle={styles.header}
        ListHeaderComponent={
          <>
            {header}
            {hasFailed && hasRows && outdatedText && (
              <WarningBox warningText={outdatedText} iconName="attention" style={styles.outdated} />
            )}
          </>
        }
        ListFooterComponent={
          <>
            {hasRows && !isRefreshing && (
              <NextPageSpinner isLoading={isLoadingMore} rowCount={rows.length} isDark={isDark} />
            )}
            {footer}
          </>
        }
      />
    </RenderRowContext>
  );
}

const drawnByCell = () => null;

function EmptyPanel({ title, subtitle, buttonTitle, isDark, ...settings }: EmptySettings & { isDark: boolean }) {
  const t = useTranslate();
  return (
    <PanelContentWaiting
      {...settings}
      title={title ?? t('deals.listIsEmpty')}
      subTitle={subtitle}
      buttonTitle={buttonTitle ?? t('noInternet.toRetry')}
      darkMode={isDark}
    />
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  header: { zIndex: 1 },
  outdated: { marginBottom: width(8) },
});
