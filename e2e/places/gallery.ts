import fs from 'node:fs';
import type { Places } from '../support/places';

// Read as text, since the pages themselves load only in the app.
const pages = fs.readFileSync('gallery/pages/index.ts', 'utf8').matchAll(/^ {2}(\w+): \w+,$/gm);

export const places: Places = Object.fromEntries([...pages].map(([, gallery]) => [gallery, { gallery, isLong: true }]));
