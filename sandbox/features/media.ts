import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { file, type Call, type Feature } from '../kit';

/** The address of a picture in `sandbox/media`. */
export const mediaPicture = ({ origin }: Pick<Call, 'origin'>, name: string) => `${origin}/media/${name}.png`;

export const media: Feature = {
  pages: {
    '/media/:name': ({ params }) => {
      const picture = path.join(__dirname, '../media', path.basename(params.name));
      const isThere = picture.endsWith('.png') && existsSync(picture);
      return isThere ? file('image/png', readFileSync(picture)) : file('text/plain', 'no such picture', 404);
    },
  },
};
