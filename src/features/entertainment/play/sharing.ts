import { setLoading } from '@/store/slices/modal';
import type { Thunk } from '@/store/types';
import { shareImgFromUrl } from '@/utils/pictureSharing';

export const sharePicture =
  (picture: string | undefined, message: string): Thunk =>
  async dispatch => {
    dispatch(setLoading(true));
    await shareImgFromUrl(picture, message);
  };
