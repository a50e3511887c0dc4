import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { FlatList, Text } from 'react-native';

import { List, type ListProps } from './List';

jest.mock('@/store/hooks', () => ({ useIsDarkMode: () => false }));
jest.useFakeTimers();

type Row = { id: number };
type Props = Partial<ListProps<Row>>;

const rows = [{ id: 1 }, { id: 2 }];
const list = (props: Props) => <List renderListItem={({ item }) => <Text>{item.id}</Text>} {...props} />;

test.each<[Props, string]>([
  [{}, 'List is empty'],
  [{ data: {} as Row[] }, 'List is empty'],
  [{ emptyText: 'No deals' }, 'No deals'],
  [{ settingsEmptyComponent: { onPress: () => {} } }, 'To retry'],
  [{ listEmptyComponent: <Text>Own</Text> }, 'Own'],
  [{ hasFailed: true, listEmptyComponent: <Text>Own</Text> }, 'Server error'],
])('a list without rows, case %#, says what it should', (props, text) => {
  render(list(props));
  expect(screen.getByText(text)).toBeTruthy();
});

test.each(['isLoading', 'isRefreshing', 'isLoadingMore'])(
  'while %s, a list without rows shows one spinner and no text',
  (flag) => {
    render(list({ [flag]: true, hasFailed: true }));
    expect(screen.getByLabelText('Loading')).toBeTruthy();
    expect(screen.queryByText(/./)).toBeNull();
  },
);

test.each<[Props, number]>([
  [{ data: rows }, 1],
  [{ data: rows, isLoadingMore: true }, 0],
  [{ data: rows, isRefreshing: true }, 0],
  [{ data: [] }, 0],
])('at the end of %j the next page is asked for %i times', (props, times) => {
  const onLoadMore = jest.fn();
  render(list({ ...props, onLoadMore }));
  fireEvent(screen.UNSAFE_getByType(FlatList), 'endReached');
  expect(onLoadMore).toHaveBeenCalledTimes(times);
});

test('an end that came into sight during a reload asks once the reload is over, and a failed page is not repeated', () => {
  const onLoadMore = jest.fn();
  const show = (props: Props) => screen.rerender(list({ data: rows, onLoadMore, ...props }));
  const see = (index: number) =>
    fireEvent(screen.UNSAFE_getByType(FlatList), 'viewableItemsChanged', { viewableItems: [{ index }] });

  render(list({ data: rows, onLoadMore, isRefreshing: true }));
  see(1);
  show({});
  expect(onLoadMore).toHaveBeenCalledTimes(1);

  show({ isLoadingMore: true });
  show({ hasFailed: true });
  fireEvent(screen.UNSAFE_getByType(FlatList), 'endReached');
  expect(onLoadMore).toHaveBeenCalledTimes(1);

  see(0);
  see(1);
  expect(onLoadMore).toHaveBeenCalledTimes(2);
});

test('a row keeps its state when another comes in above it', () => {
  const Remembering = ({ id }: Row) => <Text>{`${id} began as ${useState(id)[0]}`}</Text>;
  const renderListItem = ({ item }: { item: Row }) => <Remembering id={item.id} />;
  render(list({ data: rows, renderListItem }));
  screen.rerender(list({ data: [{ id: 3 }, ...rows], renderListItem }));
  expect(screen.getByText('1 began as 1')).toBeTruthy();
});
