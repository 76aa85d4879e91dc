import { useEffect, useEffectEvent, useRef } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { aside } from '@/components/kit/calls';
import { isStale } from '@/components/kit/renewal';
import { useForeground } from '@/components/kit/useFocus';
import { getStatus } from '@/features/settings/status';
import { loadLostSettings } from '@/features/startSettings/startSettings';
import { isInFront } from '@/navigation/reference';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { clearPopUp } from '@/store/slices/popup';
import type { SettingState } from '@/store/slices/setting';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import { followInstallStatus, offerOptionalUpdate } from './updatePrompts';

function useSettingChange<Name extends keyof SettingState>(
  name: Name,
  handler: (value: SettingState[Name], previous: SettingState[Name]) => unknown,
) {
  const value = useAppSelector(state => state.setting[name]);
  const previous = useRef(value);
  const onChange = useEffectEvent(handler);

  useEffect(() => {
    if (value !== previous.current) onChange(value, previous.current);
    previous.current = value;
  }, [value]);
}

/** What failed behind the maintenance screen would be reported just when everything works again. */
const dropErrorPopup = (): Thunk => async (dispatch, getState) => {
  const { httpErrorCode, title } = getState().popup;
  if (httpErrorCode || title === 'popup.title.default') dispatch(clearPopUp());
};

/** Acts on changes of the app's status; draws nothing. */
export function StatusWatch() {
  const dispatch = useAppDispatch();
  const isMaintenance = useAppSelector(state => state.setting.isMaintenance);
  const isPartial = useAppSelector(state => state.setting.partialMaintenance);

  // The home page's updates ask too. With another page in front nobody else would learn that a maintenance has begun.
  useForeground(() => {
    const isDue =
      !isInFront('DASHBOARD', 'DASHBOARDGUEST') && isStale(store.getState().setting.statusKnownSince, Date.now());
    if (isMaintenance || isPartial || isDue) void dispatch(aside(getStatus()));
    if (!isMaintenance) void dispatch(loadLostSettings());
  });

  useSettingChange('isOptionalUpdate', isOn => isOn && dispatch(offerOptionalUpdate()));
  useSettingChange('inAppUpdateStatus', (status, previous) => dispatch(followInstallStatus(status, previous)));
  useSettingChange('isForceUpdate', () => Analytic.onLoadForceUpdate());
  useSettingChange('isMaintenance', isOn => {
    Analytic.onLoadMaintenanceLoad();
    if (!isOn) dispatch(dropErrorPopup());
  });

  return null;
}
