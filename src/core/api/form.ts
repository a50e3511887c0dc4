import { toPlain } from '../decimal';

/** A picked picture: a `File` in the browser, this record on phones. */
export type Upload = Blob | { uri: string; name: string; type: string };

type Plain = string | number | boolean | null | undefined;
export type Query = Record<string, Plain | readonly Plain[]>;
export type Fields = Record<string, Plain | Upload | readonly (Plain | Upload)[]>;

const written = (value: Plain | Upload): (string | Upload)[] => {
  if (value === undefined || value === null) return [];
  if (typeof value === 'number') return Number.isFinite(value) ? [toPlain(value)] : [];
  return [typeof value === 'boolean' ? String(value) : value];
};

/** Names and values as they travel: numbers as plain decimals, lists as `name[]`, absent values not at all. */
export const formEntries = (fields: Fields): [name: string, value: string | Upload][] =>
  Object.entries(fields).flatMap(([name, value]) => {
    const sentName = Array.isArray(value) && !name.endsWith('[]') ? `${name}[]` : name;
    return [value]
      .flat()
      .flatMap(written)
      .map((item): [string, string | Upload] => [sentName, item]);
  });

export const makeForm = (fields: Fields): FormData => {
  const form = new FormData();
  // The phones' forms take the record of a picture where the browser's take a file.
  for (const [name, value] of formEntries(fields)) form.append(name, value as string | Blob);
  return form;
};

export const makeQuery = (query: Query): string =>
  formEntries(query)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(value as string)}`)
    .join('&');
