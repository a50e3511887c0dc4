import { coins } from './coins';

export { btoa } from './helpers/base64';
export * from './helpers/countDigits';
export { getDeviceId, getDeviceInfo } from './helpers/deviceIdentity';
export { getHashCash, prepareHashCash } from './helpers/getHashCash';
export * from './helpers/numberFormats';

/** Both lists in one, with only the first item for each value of `field`. Items without a value all stay. */
export const removeDuplicate = <T>(first: readonly T[], second: readonly T[], field: keyof T): T[] => {
  const seen = new Set<string>();
  return [...first, ...second].filter((item) => {
    const value = item[field];
    if (value === undefined || value === null) return true;
    const isNew = !seen.has(String(value));
    seen.add(String(value));
    return isNew;
  });
};

/** The source of a coin's rate, which names its rate channels. */
export const getCourseLocation = (ticker: string | null | undefined, flag = false): string => {
  const source = coins[ticker?.toUpperCase() ?? '']?.rateSource ?? 'cmc';
  return flag && source === 'BitcoinAverage' ? 'cmc' : source;
};

/** Whether the server's version is the newer one. Parts that only one of the two has decide nothing. */
export const compareVersionsApp = (appVersion: string, serverVersion: string): boolean => {
  const serverParts = serverVersion.split('.');
  const differences = appVersion.split('.').map((part, place) => Number(serverParts[place] || NaN) - Number(part));
  return (differences.find((difference) => difference !== 0 && !Number.isNaN(difference)) ?? 0) > 0;
};
