import { API } from '@/api/API';
import { isHttpError } from '@/api/failures';
import type { ApiResponseBody, Operation, RequestPayload } from '@/api/types';
import { logFailure } from '@/components';
import { setHighlightVideo, setListVideo, setNonVideoBanners, setVideoBanners } from '@/store/slices/video';
import type { Thunk } from '@/store/types';
import { transformVideoSection, type ServerVideoSection } from './records';

type Answer = ApiResponseBody<ServerVideoSection[] | undefined>;

const videoLoader =
  (operation: Operation) =>
  (payload?: RequestPayload): Thunk<Answer> =>
  async dispatch => {
    try {
      const answer = await operation<Answer>({ ...payload, failsOn: isHttpError });
      if (!answer?.status) throw answer;
      const [data, highlight, banners, nonBanners] = transformVideoSection(answer.data);
      dispatch(setListVideo({ isLoading: false, isError: false, data }));
      dispatch(setHighlightVideo(highlight));
      dispatch(setVideoBanners(banners));
      dispatch(setNonVideoBanners(nonBanners));
      return answer;
    } catch (failure) {
      logFailure(failure);
      throw 'getListVdeo_err';
    }
  };

export const getListVideo = videoLoader(API.getVideoSection);
export const getListVideoGuest = videoLoader(API.getVideoSectionGuest);
