import fs from 'node:fs';

type IconSet = { icons: Record<string, { body: string } | undefined> };

const loaded = new Map<string, IconSet>();

// Read rather than imported: the type check would otherwise have to digest 100 MB of JSON.
function bodyOf(set: string, name: string) {
  const icons = loaded.get(set) ?? JSON.parse(fs.readFileSync(`node_modules/@iconify-json/${set}/icons.json`, 'utf8'));
  loaded.set(set, icons);
  const body: string | undefined = icons.icons[name]?.body;
  if (!body) throw new Error(`${set} has no "${name}"`);
  return body;
}

/** A Fluent emoji on a square of 32. */
export const emojiBody = (name: string) => bodyOf('fluent-emoji', name);

/** A Phosphor pictogram on a square of 256, in `currentColor`. */
export const pictogramBody = (name: string) => bodyOf('ph', name);
