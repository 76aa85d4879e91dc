import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { showFailure, useTimeout } from '@/components';
import { loadSetting } from '@/features/startSettings/startSettings';
import type { Language } from '@/languages/types';
import { AppGetCurrentPage } from '@/navigation/reference';
import { RouteConstant } from '@/navigation/routes';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import { hasSwitches, setRefreshError } from '@/store/slices/setting';
import type { Thunk } from '@/store/types';
import { getOnboardingData } from './actions';

const REFRESH_DELAY = 2000;

/** The way in for guests and a pending link wait for these, so an answer that is lost is asked for again. */
const loadSwitches = (): Thunk => async dispatch => {
  if (!(await dispatch(loadSetting('switches')))) await dispatch(loadSetting('switches'));
};

const initOnboardingData =
  (language: Language, isNewest: () => boolean): Thunk =>
  (dispatch, getState) => {
    if (!hasSwitches(getState().setting)) void dispatch(loadSwitches());
    return dispatch(getOnboardingData(language, isNewest)).catch((error: unknown) => {
      void Analytic.onErrorResponseAPI({ error_name: 'err_initOnboardingData', error: JSON.stringify(error) });
      if (!isNewest() || AppGetCurrentPage() !== RouteConstant.ONBOARDING) return;
      dispatch(showFailure('slides of the welcome page', error));
    });
  };

export function useSlides() {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const slides = useAppSelector(state => state.onboarding.list);
  const isRefreshDue = useAppSelector(state => state.setting.isRefreshErrorCode);
  const isMaintenance = useAppSelector(state => state.setting.isMaintenance);
  const [awaited, setAwaited] = useState<Language | undefined>(language);
  const asked = useRef(0);

  function ask(wanted: Language) {
    const turn = ++asked.current;
    const isNewest = () => asked.current === turn;
    void dispatch(initOnboardingData(wanted, isNewest)).then(() => isNewest() && setAwaited(undefined));
  }

  function load(wanted: Language) {
    setAwaited(wanted);
    ask(wanted);
  }

  const askUnprompted = useEffectEvent(() => ask(language));
  useEffect(() => {
    if (!isMaintenance) askUnprompted();
  }, [isMaintenance]);

  function refresh() {
    load(language);
    dispatch(setRefreshError(false));
  }
  useTimeout(refresh, REFRESH_DELAY, { enabled: isRefreshDue });

  return {
    slides,
    isLoading: awaited !== undefined || isRefreshDue,
    /** The pressed language, until its slides have come or failed. */
    chosen: awaited ?? language,
    load,
  };
}
