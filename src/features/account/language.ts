import type { Language } from '@/languages/types';
import { setLanguage } from '@/store/slices/profile';
import type { AppDispatch } from '@/store/types';
import { setLanguageToLocalStorage } from '@/utils/storage';
import { handleAsync } from '@/utils/values';

export const chooseLanguage = (language: Language) => (dispatch: AppDispatch) => {
  void handleAsync(setLanguageToLocalStorage(language));
  dispatch(setLanguage(language));
};
