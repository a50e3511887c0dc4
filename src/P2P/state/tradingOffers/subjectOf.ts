/** Names what a record is loaded for, such as a coin and a fiat. */
export const subjectOf = (...names: (string | number | undefined)[]): string => names.join('/').toUpperCase();
