import { underCover } from '@/api/underCover';
import { shareImgFromUrl } from '@/utils/pictureSharing';

export const sharePicture = (picture: string | undefined, message: string) =>
  underCover(() => shareImgFromUrl(picture, message));
