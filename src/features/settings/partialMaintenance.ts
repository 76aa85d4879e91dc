import { Analytic } from '@/analytics/Analytic';
import { underCover } from '@/api/underCover';
import { briefly } from '@/components';
import { doNothing } from '@/store/shapes';
import { setPartialMaintenancePopup, type PartialMaintenanceContent } from '@/store/slices/setting';
import type { Language } from '@/languages/types';
import type { AppDispatch, RootState, Thunk } from '@/store/types';
import {
  MAINTENANCE_RODUZ_ONLY,
  MAINTENANCE_RODUZ_SIM_ACTIVATION,
  MAINTENANCE_RODUZ_VODAZO,
  MAINTENANCE_SIM_ACTIVATION_ONLY,
  MAINTENANCE_VODAZO,
} from '@/utils/constants';
import { getPartialMaintenanceContent, getPartialMaintenanceContentName } from '@/utils/maintenance';
import { getStatus } from './status';

const closingCodes = {
  joining: [MAINTENANCE_RODUZ_ONLY, MAINTENANCE_RODUZ_VODAZO, MAINTENANCE_RODUZ_SIM_ACTIVATION],
  buying: [MAINTENANCE_VODAZO, MAINTENANCE_RODUZ_VODAZO],
  activating: [MAINTENANCE_SIM_ACTIVATION_ONLY, MAINTENANCE_RODUZ_SIM_ACTIVATION],
};

export type ClosableJourney = keyof typeof closingCodes;

export const isClosedFor = (journey: ClosableJourney, { setting }: RootState) =>
  setting.partialMaintenance && closingCodes[journey].includes(setting.maintenanceCode);

/** Before a press is turned away: the maintenance may be over by now. */
export const renewClosing =
  (...journeys: ClosableJourney[]): Thunk =>
  async (dispatch, getState) => {
    if (journeys.some(journey => isClosedFor(journey, getState()))) await dispatch(underCover(briefly(getStatus())));
  };

export const maintenanceNotice = ({ setting, profile }: RootState) =>
  getPartialMaintenanceContent(
    setting.partialMaintenanceContent,
    getPartialMaintenanceContentName(setting.maintenanceCode, profile.isActivated),
  );

export const maintenancePopupOf = (
  notice: PartialMaintenanceContent,
  language: Language,
  onPress: () => void = doNothing,
) =>
  setPartialMaintenancePopup({
    visible: true,
    image: notice.image,
    title: notice[`title_${language}`],
    desc: notice[`desc_${language}`],
    onPress,
  });

/** Answers whether one of these is closed, and the user has been told. */
export const tellIfClosed =
  (journeys: ClosableJourney[], onPress?: () => void) => (dispatch: AppDispatch, getState: () => RootState) => {
    const state = getState();
    const notice = journeys.some(journey => isClosedFor(journey, state)) && maintenanceNotice(state);
    if (!notice) return false;
    void Analytic.onLoadMaintenanceLoad();
    dispatch(maintenancePopupOf(notice, state.profile.languagePreference, onPress));
    return true;
  };
