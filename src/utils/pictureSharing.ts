import { shareWebPicture } from '@/libraries/share';

export const getExtention = (path: string) => (path.includes('.') ? path.split('.').slice(-1) : undefined);

export async function shareImgFromUrl(address?: string | null, message = '') {
  if (!address) return;
  try {
    const extension = getExtention(address)?.[0];
    if (extension === undefined) throw new Error('Not the address of a picture');
    await shareWebPicture(address, extension === 'png' ? 'png' : 'jpeg', message);
  } catch (error) {
    console.log('err', error);
  }
}
