/*
 * Generates the TypeScript modules through which the app reaches its images and its glyph font.
 * Both writers turn a table into source text and pass it to writeModule, which formats and saves
 * it.
 */
import fs from 'node:fs';
import path from 'node:path';
import { format, resolveConfig } from 'prettier';
import { fontFamily, glyphTable } from './font';

/**
 * Both the output folder and the font paths start from the working directory, so this must run at
 * the root of the project. `filepath` tells Prettier which parser to use.
 */
async function writeModule(name: string, code: string) {
  const filepath = path.resolve('src/components/theme', `${name}.ts`);
  const source = `// Written by \`npm run artwork\`; change scripts/artwork instead.\n${code}`;
  fs.writeFileSync(filepath, await format(source, { ...(await resolveConfig(filepath)), filepath }));
}

/** `files` maps each key to its file in `folder` of src/assets. */
export function writeRegistry(
  module: string,
  name: string,
  keyType: string,
  folder: string,
  files: Record<string, string>,
) {
  // React Native's bundler needs a literal path in each require, so the entries are written out
  // instead of being looked up at run time.
  const entries = Object.entries(files).map(([key, file]) => `'${key}': require('../../assets/${folder}/${file}'),`);
  return writeModule(
    module,
    `import type { ImageRequireSource } from 'react-native';

    const files = {${entries.join('\n')}};

    export type ${keyType} = keyof typeof files;

    export const ${name}: Record<${keyType}, ImageRequireSource> = files;`,
  );
}

export function writeGlyphs() {
  // Names are quoted because they may contain hyphens. Only the first element of a table entry is
  // used: 57344 is written as 0xe000.
  const entries = Object.entries(glyphTable).map(([name, [code]]) => `'${name}': 0x${code.toString(16)},`);
  return writeModule(
    'glyphs',
    `export const glyphFontFamily = '${fontFamily}';

    export const glyphFontFile: number = require('../../assets/fonts/${fontFamily}.ttf');

    /** Glyph name → code point. */
    export const glyphs = {${entries.join('\n')}};

    export type GlyphName = keyof typeof glyphs;`,
  );
}
