import { isRecord, isSuccess } from '@/api/answers';
import { API } from '@/api/API';
import type { ApiResponseBody } from '@/api/types';
import type { Language } from '@/languages/types';
import { setOnboardingData } from '@/store/slices/onboarding';
import { setLanguage } from '@/store/slices/profile';
import type { Thunk } from '@/store/types';
import { setLanguageToLocalStorage } from '@/utils/storage';
import { handleAsync } from '@/utils/values';
import { transformSlide, type ServerSlide } from './records';

/** The language becomes the app's only once the slides have arrived, unless another has been chosen since. */
export const getOnboardingData =
  (language: Language, isStillWanted = () => true): Thunk =>
  async (dispatch, getState) => {
    // A guest's is 0 too.
    const askedAs = Number(getState().profile.id);
    const answer = await API.getOnboardingData<ApiResponseBody<ServerSlide[]>>().catch(() =>
      Promise.reject('getOnboardingData_err'),
    );
    if (!isSuccess(answer)) throw 'getOnboardingData_err_response';

    if (Array.isArray(answer.data)) {
      const slides = answer.data.filter(isRecord).map(transformSlide);
      dispatch(setOnboardingData(slides.sort((a, b) => a.order - b.order)));
    }
    // Whoever has logged in meanwhile has brought a language of their own.
    if (Number(getState().profile.id) !== askedAs || !isStillWanted()) return;
    void handleAsync(setLanguageToLocalStorage(language));
    dispatch(setLanguage(language));
  };
