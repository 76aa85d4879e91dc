/*
 * Guards the text tables as data: both languages filled with matching placeholders, each topic
 * kept in one file, and the fixed brand wording unchanged. The first check reads the merged
 * `texts`, the second loads the table files one by one, and the third compares look-ups with
 * `brandWording.jsonl`. Each check collects its offenders and expects an empty list, so a failing
 * run names all of them at once.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import type { TextTable } from './entry';
import { transformRuntimeKey, transformText } from './languageHelper';
import { texts } from './tables';
import type { TextKey } from './types';

/**
 * Gives a text's placeholders as one comparable string: `{b} {a} {b}` becomes `{a},{b}`. Sorting
 * lets the languages order their words differently, and a text without placeholders gives an empty
 * string, since `match` returns null and a set built from null is empty.
 */
const placeholdersOf = (text: string) => [...new Set(text.match(/\{\w+\}/g))].sort().join();

it('has every text in both languages with the same placeholders', () => {
  const faulty = Object.keys(texts).filter(key => {
    // No parameters are passed, so the placeholders are still in the text. The keys come from
    // `Object.keys` as plain strings, hence the run-time look-up.
    const [id, en] = [transformRuntimeKey(key, 'id'), transformRuntimeKey(key, 'en')];
    // A text made only of blanks counts as missing, but blanks around a word are fine, as in ` dan
    // `.
    return !id.trim() || !en.trim() || placeholdersOf(id) !== placeholdersOf(en);
  });
  expect(faulty).toEqual([]);
});

it('keeps each topic in one file, so that no table silently overwrites another', () => {
  // Everything else in the folder is loaded as a table module, so a helper file placed there would
  // have the keys of its exports read as topics.
  const files = readdirSync(join(__dirname, 'tables')).filter(file => file !== 'index.ts');
  const topics = files.flatMap(file => {
    // All exports of a file are read, so a file may split its texts over several tables.
    const tables = Object.values(jest.requireActual<Record<string, TextTable>>(`./tables/${file}`));
    // The topic is the part before the first dot, `auth` for `auth.input.label`. The set counts it
    // once per file, so any repeat in `topics` comes from a second file.
    return [...new Set(tables.flatMap(table => Object.keys(table).map(key => key.split('.')[0])))];
  });
  // Keeps each occurrence after the first, so a topic found in three files is listed twice.
  expect(topics.filter((topic, index) => topics.indexOf(topic) !== index)).toEqual([]);
});

/** A language that a line leaves out is free to reword; `untranslated` asks only that the two stay alike. */
type BrandWording = { key: TextKey; id?: string; en?: string; both?: string; untranslated?: true };

it('keeps the wording fixed by the brand, blanks and slips included', () => {
  // The file holds one JSON object per line. Without `trim`, a newline at its end would leave an
  // empty last line that `JSON.parse` rejects.
  const lines = readFileSync(join(__dirname, 'brandWording.jsonl'), 'utf8').trim().split('\n');
  const reworded = lines.flatMap(line => {
    // The annotation is not checked at run time, so a misspelt field name in the file would be
    // ignored without an error.
    const { key, id, en, both, untranslated }: BrandWording = JSON.parse(line);
    // A key that has left the tables yields its `not found` message here, which then differs from
    // any wording fixed for it.
    const shown = { id: transformText(key, 'id'), en: transformText(key, 'en') };
    // A language's own wording wins over `both`; with neither, the shown text is compared with
    // itself and passes. With `untranslated`, English is held to the Indonesian text instead:
    // `Google` in both passes, `Masuk` beside `Sign In` does not.
    const fixed = { id: id ?? both ?? shown.id, en: en ?? both ?? (untranslated ? shown.id : shown.en) };
    // The comparison is exact, so a lost trailing blank counts as a change. An empty array drops
    // the line from the result.
    return shown.id === fixed.id && shown.en === fixed.en ? [] : [{ key, shown, fixed }];
  });
  expect(reworded).toEqual([]);
});
