import { serviceClock } from './serviceClock';

const HOUR = 3_600_000;
const NOON = Date.UTC(2030, 0, 10, 12);

beforeEach(() => {
  jest.useFakeTimers({ now: NOON });
  serviceClock.hear('Thu, 10 Jan 2030 12:00:00 GMT', NOON);
  jest.setSystemTime(NOON + 700);
});
afterEach(() => jest.useRealTimers());

test.each([
  ['a device that goes right', 'Thu, 10 Jan 2030 12:00:00 GMT', 0, 0],
  ['an answer that took its time', 'Thu, 10 Jan 2030 11:59:52 GMT', 9000, 0],
  ['a device that slept over the answer', 'Thu, 10 Jan 2030 07:00:01 GMT', 5 * HOUR, 0],
  ['a header that is no date', 'soon', 100, 0],
  ['a device that is an hour behind', 'Thu, 10 Jan 2030 13:00:00 GMT', 100, HOUR - 700],
  ['a device that is an hour ahead', 'Thu, 10 Jan 2030 11:00:00 GMT', 100, -HOUR - 700],
])("the service's clock after %s", (_, date, tookMs, lead) => {
  serviceClock.hear(date, Date.now() - tookMs);
  expect(serviceClock.now() - Date.now()).toBe(lead);
});
