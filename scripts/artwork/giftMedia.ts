import { disc, picture, put, shape } from './canvas';
import { markOnDisc } from './brand';
import { nameTile } from './marks';

const dravon = '#7a1fa2';

/** Shown beside the number that a gift goes to. */
export const giftMedia = {
  'provider-kelvo': picture(markOnDisc, 120),
  'provider-dravon': picture(shape(100, 100, disc(50, 50, 50, dravon), put(nameTile(['Dr'], dravon), 50, 50, 70)), 120),
};
