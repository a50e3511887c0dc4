import type { addedTexts } from './added';
import type { enCatalog } from './en';

type English = typeof enCatalog & { added: typeof addedTexts.en };

/** The texts of one language: the namespaces and keys of the English catalog. */
export type Catalog = { [Namespace in keyof typeof enCatalog]: Record<keyof (typeof enCatalog)[Namespace], string> };

/** "namespace.key" of every text, those of `added.ts` included. */
export type TextKey = {
  [Namespace in keyof English]: `${Namespace}.${keyof English[Namespace] & string}`;
}[keyof English];

type EnglishText<Key extends TextKey> = Key extends `${infer Namespace extends keyof English}.${infer Name}`
  ? English[Namespace][Name & keyof English[Namespace]]
  : never;

type NamesIn<Text> = Text extends `${string}%{${infer Name}}${infer Rest}` ? Name | NamesIn<Rest> : never;

/** The names of the `%{placeholders}` in the text of a key. */
export type PlaceholderOf<Key extends TextKey> = NamesIn<EnglishText<Key>>;

/**
 * What follows the key in a call of `translate`: a value for each placeholder, so a forgotten or misspelt one does not
 * compile. A key that is only known at run time needs none as long as one of its candidates has none.
 */
export type TextArguments<Key extends TextKey> = Key extends unknown
  ? [PlaceholderOf<Key>] extends [never]
    ? [values?: Record<string, string | number>]
    : [values: Record<PlaceholderOf<Key>, string | number>]
  : never;
