// The service's dates are read by their pattern: script engines disagree on what `new Date(text)` makes of them.
import dayjs, { type Dayjs } from 'dayjs';
import utc from 'dayjs/plugin/utc';

dayjs.extend(utc);

/** "YYYY-MM-DD" or "DD.MM.YYYY" with an optional time and zone, or seconds or milliseconds since 1970. */
export type ServiceDate = string | number | null | undefined;

const SERVICE_DATE_PATTERN = 'YYYY-MM-DD HH:mm:ss';

const DAY_FIRST = /^(\d\d)[./-](\d\d)[./-](\d{4})/;
const YEAR_FIRST = /^(\d{4}-\d\d-\d\d)(?:[ T](\d\d:\d\d)(:\d\d)?(?:\.\d+)?\s?(Z|[+-]\d\d:?\d\d)?)?$/;
// As seconds this lies in the year 5138, as milliseconds in 1973.
const SMALLEST_MILLISECONDS = 1e11;

const read = (value: ServiceDate, inZone: (text: string) => Dayjs): Dayjs | undefined => {
  const text = String(value).trim();
  if (/^\d+(\.\d+)?$/.test(text)) {
    const count = Number(text);
    return dayjs(count < SMALLEST_MILLISECONDS ? count * 1000 : count);
  }
  const [, day, time = '00:00', seconds = ':00', zone] = YEAR_FIRST.exec(text.replace(DAY_FIRST, '$3-$2-$1')) ?? [];
  if (!day) return undefined;
  const clockTime = `${day}T${time}${seconds}`;
  return zone ? dayjs(clockTime + zone.replace(/(\d\d)(\d\d)/, '$1:$2')) : inZone(clockTime);
};

const valid = (date?: Dayjs): Dayjs | undefined => (date?.isValid() ? date : undefined);

/** A text without a zone keeps its clock time. Undefined for what is no date. */
export const parseDate = (value: ServiceDate): Dayjs | undefined => valid(read(value, dayjs));

/** A text without a zone is taken as UTC; the result shows the device's time. */
export const parseUtcDate = (value: ServiceDate): Dayjs | undefined => valid(read(value, dayjs.utc))?.local();

/** As `parseDate` reads it, in a pattern such as "DD.MM.YYYY HH:mm"; empty for what is no date. */
export const formatDate = (value: ServiceDate, pattern: string): string => parseDate(value)?.format(pattern) ?? '';

/** An instant in milliseconds as the service writes it. */
export const toServiceDate = (instant: number): string => dayjs.utc(instant).format(SERVICE_DATE_PATTERN);

export const twoDigits = (count: number): string => String(count).padStart(2, '0');

/** A span as whole days and the hours, minutes and seconds of the rest. */
export const splitSeconds = (total: number) => ({
  days: Math.floor(total / 86_400),
  hours: Math.floor(total / 3600) % 24,
  minutes: Math.floor(total / 60) % 60,
  seconds: Math.floor(total) % 60,
});

/** A countdown's face, "49:05:09": the hours include whole days. */
export const formatCountdown = (seconds: number): string => {
  const left = Math.max(0, Math.floor(seconds));
  return [Math.floor(left / 3600), Math.floor(left / 60) % 60, left % 60].map(twoDigits).join(':');
};
