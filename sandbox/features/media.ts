import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { file, pathOf, type Call, type Feature, type PageCall } from '../kit';

type Place = Pick<Call, 'origin'>;

/** The address of a picture in `sandbox/media`. */
export const mediaPicture = ({ origin }: Place, name: string) => `${origin}/media/${name}.png`;
/** The same for the large ones, which are WebP. */
export const mediaPhoto = ({ origin }: Place, name: string) => `${origin}/media/${name}.webp`;

function picture({ params }: PageCall) {
  const stored = path.join(__dirname, '../media', path.basename(params.name));
  const type = path.extname(stored).slice(1);
  const isThere = ['png', 'webp'].includes(type) && existsSync(stored);
  return isThere ? file(`image/${type}`, readFileSync(stored)) : file('text/plain', 'no such picture', 404);
}

// The content service names a film's pictures by their path under its own address.
const places = ['', pathOf('URL_WEBSITE'), pathOf('STRAPI_URL')];

export const media: Feature = {
  pages: Object.fromEntries(places.map(place => [`${place}/media/:name`, picture])),
};
