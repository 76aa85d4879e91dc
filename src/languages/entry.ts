/**
 * Sets the shape of the app's texts: the two languages, one wording per language, and tables of
 * such wordings by key. A third language added here makes the compiler reject each `TextEntry`
 * that lacks it.
 */
export type Language = 'id' | 'en';

/**
 * Both languages are required, so an entry with only `id` does not compile.
 */
export type TextEntry = Record<Language, string>;

/**
 * Keys are plain strings here. A table declared with `satisfies TextTable` is checked against this
 * shape and still keeps its own literal keys.
 */
export type TextTable = Record<string, TextEntry>;
