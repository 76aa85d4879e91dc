import { CONST } from '@/config/CONST';

export const sitePicture = (name: string) => `${CONST.url.website}/pictures/${name}.png`;
