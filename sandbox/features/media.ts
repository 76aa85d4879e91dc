import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { file, type Call, type Feature, type PageCall } from '../kit';

/** The address of a picture in `sandbox/media`. */
export const mediaPicture = ({ origin }: Pick<Call, 'origin'>, name: string) => `${origin}/media/${name}.png`;

function picture({ params }: PageCall) {
  const stored = path.join(__dirname, '../media', path.basename(params.name));
  const isThere = stored.endsWith('.png') && existsSync(stored);
  return isThere ? file('image/png', readFileSync(stored)) : file('text/plain', 'no such picture', 404);
}

export const media: Feature = { pages: { '/media/:name': picture, '/site/media/:name': picture } };
