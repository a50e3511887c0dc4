import type { enTexts } from './added/en';
import type { deCatalog } from './further/de';

type English = typeof enTexts;

/** The texts of one language: the namespaces and keys of English. */
export type Texts = { [Namespace in keyof English]: Record<keyof English[Namespace], string> };

export type Catalog = Omit<Texts, 'added'>;

/** The older set of keys, held by the languages that cannot be chosen yet. German is their measure. */
export type OlderCatalog = typeof deCatalog;

/** "namespace.key" of every text, the added ones included. */
export type TextKey = {
  [Namespace in keyof English]: `${Namespace}.${keyof English[Namespace] & string}`;
}[keyof English];

type EnglishText<Key extends TextKey> = Key extends `${infer Namespace extends keyof English}.${infer Name}`
  ? English[Namespace][Name & keyof English[Namespace]]
  : never;

type NamesIn<Text> = Text extends `${string}%{${infer Name}}${infer Rest}` ? Name | NamesIn<Rest> : never;

/** The names of the `%{placeholders}` in the text of a key. */
type PlaceholderOf<Key extends TextKey> = NamesIn<EnglishText<Key>>;

/**
 * What follows the key in a call of `translate`: a value for each placeholder, so a forgotten or misspelt one does not
 * compile. A key that is only known at run time needs none as long as one of its candidates has none.
 */
export type TextArguments<Key extends TextKey> = Key extends unknown
  ? [PlaceholderOf<Key>] extends [never]
    ? [values?: Record<string, string | number>]
    : [values: Record<PlaceholderOf<Key>, string | number>]
  : never;

/** The keys of the texts without placeholders. */
export type PlainKey = { [Key in TextKey]: [] extends TextArguments<Key> ? Key : never }[TextKey];
