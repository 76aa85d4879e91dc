import { isRecord, isSuccess } from '@/api/answers';
import { API } from '@/api/API';
import type { ApiResponseBody } from '@/api/types';
import { chooseLanguage } from '@/features/account/language';
import type { Language } from '@/languages/types';
import { setOnboardingData } from '@/store/slices/onboarding';
import type { Thunk } from '@/store/types';
import { transformSlide, type ServerSlide } from './records';

/**
 * Another language than the present one becomes the app's with the slides, unless somebody has chosen one or logged in since.
 * The welcome page needs none of it: it changes the language at the press.
 */
export const getOnboardingData =
  (language: Language): Thunk =>
  async (dispatch, getState) => {
    const before = getState().profile;
    const answer = await API.getOnboardingData<ApiResponseBody<ServerSlide[]>>().catch(() =>
      Promise.reject('getOnboardingData_err'),
    );
    if (!isSuccess(answer)) throw 'getOnboardingData_err_response';

    if (Array.isArray(answer.data)) {
      const slides = answer.data.filter(isRecord).map(transformSlide);
      dispatch(setOnboardingData(slides.sort((a, b) => a.order - b.order)));
    }
    const now = getState().profile;
    // A guest's id is 0 too.
    const isSameUser = Number(now.id) === Number(before.id);
    if (isSameUser && now.languagePreference === before.languagePreference) dispatch(chooseLanguage(language));
  };
