import { act, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { RootToast } from '@/core/toast';
import { createStore } from '@/createStore';
import { reportUnknownOutcome } from '@/store/app/unknownOutcomes';

import { UnknownOutcomeLinks, UnknownOutcomeNotice } from './UnknownOutcomeNotice';

let mockIsFocused = true;
let mockTab = 'List';
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockIsFocused,
  useNavigation: () => ({ isFocused: () => mockIsFocused }),
  useRoute: () => ({ key: 'own' }),
  useNavigationState: (select: (state: object) => unknown) =>
    select({ routes: [{ key: 'own', state: { routes: [{ name: mockTab }] } }] }),
}));
jest.useFakeTimers();

let store = createStore();
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
const lose = (dealId: number) => act(() => store.dispatch(reportUnknownOutcome('dealStatus', dealId)));
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const inFront = (isFocused: boolean) => void (mockIsFocused = isFocused);
const notice = () => screen.queryByText(/deal 7 /);

beforeEach(() => {
  store = createStore();
  RootToast.hide();
  inFront(true);
});

test('a notice is for its own thing, and a second lost answer is told too', () => {
  render(<UnknownOutcomeNotice place="dealStatus" thing={7} />, { wrapper });
  lose(8);
  expect(notice()).toBeNull();
  expect(RootToast.current()?.message).toMatch(/deal 8 /);

  act(RootToast.hide);
  lose(7);
  expect(notice()).toBeTruthy();
  expect(RootToast.current()).toBeUndefined();
  wait(2000);
  lose(7);
  expect(RootToast.current()?.message).toMatch(/deal 7 /);
  expect(notice()).toBeTruthy();
});

test('it waits until it has been seen on its own screen, and goes when that is left', () => {
  const ownScreen = () => <UnknownOutcomeNotice place="dealStatus" thing={7} />;
  const onTheWay = render(<UnknownOutcomeLinks places={['dealStatus']} />, { wrapper });
  lose(7);
  wait(60_000);
  onTheWay.unmount();

  inFront(false);
  const own = render(ownScreen(), { wrapper });
  wait(60_000);
  for (const isLongEnough of [false, true]) {
    inFront(true);
    own.rerender(ownScreen());
    expect(notice()).toBeTruthy();
    wait(isLongEnough ? 1000 : 500);
    inFront(false);
    own.rerender(ownScreen());
  }
  expect(notice()).toBeNull();
});

test('it is not seen under another tab than that of the list, nor beside a list that could not be read', () => {
  const notice = (tab: string, isListOld: boolean) => {
    mockTab = tab;
    return <UnknownOutcomeNotice place="dealStatus" thing={7} tab="List" isListOld={isListOld} />;
  };
  const own = render(notice('Other', false), { wrapper });
  lose(7);
  for (const [tab, isListOld] of [
    ['Other', false],
    ['List', true],
    ['List', false],
  ] as const) {
    own.rerender(notice(tab, isListOld));
    expect(screen.queryByRole('link') !== null).toBe(tab === 'Other');
    wait(5000);
    expect(store.getState().app.unknownOutcomes).toHaveLength(1);
    inFront(false);
    own.rerender(notice(tab, isListOld));
    inFront(true);
  }
  expect(store.getState().app.unknownOutcomes).toEqual([]);
});
