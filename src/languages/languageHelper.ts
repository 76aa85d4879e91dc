/*
 * Turns a text key and a language into the wording to show, and picks the translated field out of
 * server content. `transformText` is the compile-time checked door to `transformRuntimeKey`, which
 * does the look-up, fills placeholders and answers a failed look-up with a message instead of
 * throwing. The message depends on `groups`, a set built from the tables on the first failed
 * look-up and reused afterwards. `transformLanguage` works apart from the tables, on the object it
 * is given.
 */
import { texts } from './tables';
import type { Language, TextKey, TextParams } from './types';

/**
 * The run-time counterpart of the `Language` type: `isLanguage` accepts exactly these keys, so a
 * language added to the type must be added here too.
 */
export const languages = { id: 'id', en: 'en' } as const;

/**
 * Looks at own properties only, so inherited names such as `constructor` or `toString` never pass
 * as a key or a language.
 */
const owns = (record: object, name: string) => Object.prototype.hasOwnProperty.call(record, name);

/**
 * The match is exact: `EN` and null are both refused.
 */
export function isLanguage(code: unknown): code is Language {
  return typeof code === 'string' && owns(languages, code);
}

/**
 * Expects a complete key without surrounding blanks; `transformRuntimeKey` trims before it asks.
 */
export function isTextKey(key: unknown): key is TextKey {
  return typeof key === 'string' && owns(texts, key);
}

/**
 * Stays undefined until a look-up first fails, so a session without failures never pays for
 * building it. It is not rebuilt, which relies on `texts` staying the same while the app runs.
 */
let groups: Set<string> | undefined;

function isGroup(path: string) {
  // Each key adds every leading run of its parts: `auth.input.label` adds `auth`, `auth.input` and
  // `auth.input.label`. Whole parts are compared, so `filterPick` does not count as the start of
  // `filterPickup`. The complete key belongs in the set, since that is how a known key with an
  // unsupported language gets the "missing language" message.
  groups ??= new Set(
    Object.keys(texts).flatMap(key => key.split('.').map((_, depth, names) => names.slice(0, depth + 1).join('.'))),
  );
  return groups.has(path);
}

/**
 * Recognises a key with a language code attached: `filterPickup.button.en` splits into the key
 * `filterPickup.button` and the code `en`.
 */
function isLanguageField(path: string) {
  const lastDot = path.lastIndexOf('.');
  return isLanguage(path.slice(lastDot + 1)) && isTextKey(path.slice(0, lastDot));
}

/** Splits and joins because `replace` would read "$&" in a value as a pattern. */
function fillPlaceholders(text: string, params: TextParams): string {
  // Each step works on the result of the one before, so a value that contains `{time}` is filled
  // in turn if `time` comes later. All occurrences of a name are replaced. Null and undefined
  // become an empty string while 0 stays `0`, and a placeholder without a parameter is left
  // standing.
  return Object.entries(params).reduce(
    (filled, [name, value]) => filled.split(`{${name}}`).join(String(value ?? '')),
    text,
  );
}

/** For keys the compiler cannot know, such as one built from a server's code. Prefer `transformText`. */
export function transformRuntimeKey(key = 'no_props', language: string | null = 'en', params?: TextParams): string {
  // Only the trimmed copy is used for the look-up; the "not found" message repeats the key as it
  // was passed. `String` keeps `trim` from throwing if a caller hands over something other than a
  // string at run time.
  const path = String(key).trim();
  // Only null gets here without a language, because the default parameter has already turned
  // undefined into `en`.
  const code = language ?? 'id';

  // Both checks must pass before the tables are indexed: they narrow the types and keep inherited
  // names out.
  if (isTextKey(path) && isLanguage(code)) {
    // Without `params` the text comes back with its placeholders unfilled, which the table tests
    // use to compare the two languages.
    return params ? fillPlaceholders(texts[path][code], params) : texts[path][code];
  }
  // Reached when either the key or the language fails. A real key with the code `fr` passes
  // `isGroup` and gives `error: missing language fr`; an unknown path gives `not found`.
  return isGroup(path) || isLanguageField(path) ? `error: missing language ${code}` : `${key} not found`;
}

export function transformText(key: TextKey, language?: Language | null, params?: TextParams): string {
  // An omitted language is passed on as undefined, so the defaults for absent and null are decided
  // in one place.
  return transformRuntimeKey(key, language, params);
}

/** Server content carries its translations beside the plain field: `title`, `title_id`, `title_en`. */
export function transformLanguage<Content extends object, Field extends keyof Content & string>(
  content: Content,
  language: Language,
  field: Field,
): Content[Field] {
  // For the field `title` and the language `en` this reads `title_en`. The cast is needed because
  // the compiler cannot tell that the joined name is a field of `Content`; if it is not there, the
  // value is undefined.
  const variant = content[`${field}_${language}` as Field];
  // Strings and arrays count when they have at least one element, so a string of blanks counts as
  // filled. Numbers, null and other objects do not.
  const isFilled = (typeof variant === 'string' || Array.isArray(variant)) && variant.length > 0;
  // The fallback is the plain field and never the other language's variant.
  return isFilled ? variant : content[field];
}

export const languageHelper = { transformText, transformRuntimeKey, transformLanguage };
