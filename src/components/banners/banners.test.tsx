import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { serviceClock } from '@/core/serviceClock';
import { createStore } from '@/createStore';
import type { TechnicalWorkBanner } from '@/store/settings/records';
import { settingsActionTypes as types } from '@/store/settings/settingsActionTypes';

import { MoratoriumContainer } from './MoratoriumContainer';
import { TechnicalWorkBannerContainer } from './TechnicalWorkBannerContainer';

function showBanners() {
  const store = createStore();
  render(
    <Provider store={store}>
      <TechnicalWorkBannerContainer />
      <MoratoriumContainer />
    </Provider>,
  );
  return {
    isMoratorium: () => store.getState().settings.isMoratorium,
    impose: (dateEnd: string | null) =>
      act(() => void store.dispatch({ type: types.CHECK_MORATORIUM_SUCCESS, moratorium: { dateEnd } })),
    announce: (data: TechnicalWorkBanner) =>
      act(() => void store.dispatch({ type: types.CHECK_TECHNICAL_WORK_BANNER_FROM_SOCKET, message: { data } })),
    beginWork: () => act(() => void store.dispatch({ type: types.HIDE_BANNER_TECHNICAL_WORK })),
  };
}

const wait = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

beforeEach(() => jest.useFakeTimers({ now: Date.UTC(2030, 0, 10, 12) }));
afterEach(() => {
  serviceClock.hear(new Date().toUTCString(), Date.now());
  jest.useRealTimers();
});

describe('the moratorium', () => {
  test('counts down to an end in UTC, follows a new end, and is lifted there', () => {
    const { impose, isMoratorium } = showBanners();
    impose('2030-02-19 15:05:09');
    expect(screen.getByText('40 d. 03 h. 05 m. 09 s.')).toBeOnTheScreen();

    impose('2030-01-10 12:00:05');
    wait(2);
    expect(screen.getByText('0 d. 00 h. 00 m. 03 s.')).toBeOnTheScreen();
    expect(isMoratorium()).toBe(true);

    wait(3);
    expect(isMoratorium()).toBe(false);
    expect(screen.queryByTestId('moratorium')).toBeNull();
  });

  test("goes by the service's clock on a device that is a day ahead", () => {
    serviceClock.hear('Wed, 09 Jan 2030 12:00:00 GMT', Date.now());
    const { impose, isMoratorium } = showBanners();
    impose('2030-01-09 13:00:00');
    expect(screen.getByText('0 d. 01 h. 00 m. 00 s.')).toBeOnTheScreen();
    wait(3600);
    expect(isMoratorium()).toBe(false);
  });

  test.each([null, '2030-01-10 11:59:59', 'soon'])('is perpetual, and stays, with the end %p', (end) => {
    const { impose, isMoratorium } = showBanners();
    impose(end);
    wait(5);

    expect(screen.getByText('Perpetual')).toBeOnTheScreen();
    expect(isMoratorium()).toBe(true);
  });
});

describe('an announced maintenance', () => {
  test.each([
    [{ date: '10.01.2030', time: '12:00:01' }, true],
    [{ date: '11.01.2030', time: '03:00:00' }, true],
    [{ date: 'Thursday', time: '13:00:00' }, true],
    [{ date: 'Thursday', time: '11:00:00' }, false],
    [{ date: '2030-01-09', time: '13:00:00' }, false],
    [{ date: '10.01.2030', time: '25:00:00' }, false],
    [{ date: '10.01.2030' }, false],
  ])('%j is shown: %p', (record, isShown) => {
    showBanners().announce(record);

    expect(screen.queryByTestId('technical-work-banner') !== null).toBe(isShown);
  });

  test('goes when its time comes or the work begins, and returns with the next record', () => {
    const { announce, beginWork } = showBanners();
    announce({ date: '10.01.2030', time: '12:00:05' });
    wait(5);
    expect(screen.queryByTestId('technical-work-banner')).toBeNull();

    announce({ date: '10.01.2030', time: '18:00:00' });
    expect(screen.getByText(/10\.01\.2030 at 18:00:00 \(GMT\)/)).toBeOnTheScreen();

    beginWork();
    expect(screen.queryByTestId('technical-work-banner')).toBeNull();
  });
});
