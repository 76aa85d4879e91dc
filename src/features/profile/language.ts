import { Analytic } from '@/analytics/Analytic';
import { getGlobalConfigs } from '@/features/settings/actions';
import type { Thunk } from '@/store/types';
import { changeLanguageAPI } from './actions';

/** The global configuration comes in the caller's language. */
export const switchLanguage =
  (isEnglish: boolean): Thunk =>
  async (dispatch, getState) => {
    if (isEnglish) Analytic.onClickSetEnglish();
    else Analytic.onClickSetBahasa();
    const body = { id: getState().profile.id, language_setting: isEnglish ? ('en' as const) : ('id' as const) };
    await dispatch(changeLanguageAPI({ body }));
    await dispatch(getGlobalConfigs()).catch(() => console.log('getGlobalConfigs err'));
  };
