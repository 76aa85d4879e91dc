import { Analytic } from '@/analytics/Analytic';
import { showFailure, useLoad } from '@/components';
import { chooseLanguage } from '@/features/account/language';
import { useDueRefresh } from '@/features/settings/useDueRefresh';
import { loadSetting } from '@/features/startSettings/startSettings';
import type { Language } from '@/languages/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { hasSwitches } from '@/store/slices/setting';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import { unasked, withVisit } from '@/store/visits';
import { getOnboardingData } from './actions';

/** The way in for guests and a pending link wait for these, so an answer that is lost is asked for again. */
const loadSwitches = (): Thunk => async dispatch => {
  if (!(await dispatch(loadSetting('switches')))) await dispatch(loadSetting('switches'));
};

const initOnboardingData: Thunk = async (dispatch, getState, { isHere }) => {
  // The switches' load goes on while the slides are asked for anew.
  if (!hasSwitches(getState().setting)) void store.dispatch(unasked(loadSwitches()));
  try {
    // With the server's own popups: the one for too many requests refreshes this page.
    await dispatch(withVisit({ isHere }, getOnboardingData(getState().profile.languagePreference)));
  } catch (error) {
    void Analytic.onErrorResponseAPI({ error_name: 'err_initOnboardingData', error: JSON.stringify(error) });
    dispatch(showFailure('slides of the welcome page', error));
    throw error;
  }
};

export function useSlides() {
  const dispatch = useAppDispatch();
  const slides = useAppSelector(state => state.onboarding.list);
  const isMaintenance = useAppSelector(state => state.setting.isMaintenance);
  const load = useLoad(initOnboardingData, {
    enabled: !isMaintenance,
    hasContent: slides.length > 0,
    // Another load would show the server's own popups.
    renews: false,
  });
  const isRefreshDue = useDueRefresh(load.reload);

  return {
    slides,
    isLoading: load.isLoading || isRefreshDue,
    reload: load.reload,
    /** The slides hold both languages. */
    switchLanguage(language: Language) {
      dispatch(chooseLanguage(language));
      if (load.isLost) load.reload();
    },
  };
}
