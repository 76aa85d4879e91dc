import { share, shareWebPicture } from '@/libraries/share';

export const getExtention = (path: string) => (path.includes('.') ? path.split('.').slice(-1) : undefined);

/** The words have a link, and are shared also where there is no picture. Fails when the share sheet does. */
export async function shareImgFromUrl(address?: string | null, message = '') {
  const extension = address && getExtention(address)?.[0];
  if (extension) await shareWebPicture(address, extension === 'png' ? 'png' : 'jpeg', message);
  else await share({ message });
}
