/*
 * Sends the chosen language for the account and then loads the global configs again in the
 * background.
 */
import { Analytic } from '@/analytics/Analytic';
import { aside } from '@/components';
import { changeLanguageAPI } from '@/features/account/actions';
import { getGlobalConfigs } from '@/features/settings/actions';
import type { Thunk } from '@/store/types';

export const switchLanguage =
  (isEnglish: boolean): Thunk =>
  async (dispatch, getState) => {
    if (isEnglish) Analytic.onClickSetEnglish();
    else Analytic.onClickSetBahasa();
    const body = { id: getState().profile.id, language_setting: isEnglish ? ('en' as const) : ('id' as const) };
    // If this fails, the thunk rejects here and the configs are not loaded again.
    await dispatch(changeLanguageAPI({ body }));
    // Not awaited, since a slow line would keep the user from switching back.
    void dispatch(aside(getGlobalConfigs()));
  };
