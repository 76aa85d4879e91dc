import { CONST } from '@/config/CONST';

/** A level's colour with alpha 0. Any other notation fades into plain transparency. */
export const seeThrough = (colour: string) => (colour.endsWith('1)') ? colour.replace(/1\)$/, '0)') : 'transparent');

/** A brand's pictures come as paths on the content service. */
export const brandPicture = (path: string) => (path ? `${CONST.url.cms}${path}` : undefined);
