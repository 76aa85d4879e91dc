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

// resvg aborts on an arithmetic composite at some sizes; against a hard mask "out" draws the same inner shadow.
const innerShadow = '<feComposite in2="hardAlpha" k2="-1" k3="1" operator="arithmetic"/>';
const safeInnerShadow = '<feComposite in="hardAlpha" operator="out"/>';

/** A Fluent emoji on a square of 32. */
export const emojiBody = (name: string) => bodyOf('fluent-emoji', name).replaceAll(innerShadow, safeInnerShadow);

/** A Phosphor pictogram on a square of 256, in `currentColor`. */
export const pictogramBody = (name: string) => bodyOf('ph', name);
