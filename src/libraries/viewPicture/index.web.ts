import type * as Phone from './index';

export const pictureOfView: typeof Phone.pictureOfView = async (view, quality) => {
  const { toJpeg } = await import('html-to-image');
  return toJpeg(view as unknown as HTMLElement, { quality, backgroundColor: 'white' });
};
