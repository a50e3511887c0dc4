import { toText } from './toText';

const NO = ['', '0', 'false', 'null'];

/** A yes or no of the service, which may come as a number or a text. An empty list or record means no. */
export const toFlag = (value: unknown): boolean =>
  typeof value === 'object'
    ? Object.keys(value ?? {}).length > 0
    : value === true || !NO.includes(toText(value).toLowerCase());
