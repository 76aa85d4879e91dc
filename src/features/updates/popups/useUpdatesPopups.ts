import { useEffect, useEffectEvent, useState } from 'react';
import { useBlur, useHasFocus, useLoad, useOneAtATime } from '@/components';
import { CONST } from '@/config/CONST';
import {
  activateLater,
  activateLocation,
  checkLocationAccess,
  loadLocationOffers,
} from '@/features/nearby/locationAccess';
import { showLocationOffer, showMockedLocation } from '@/features/nearby/popups';
import { useLocationGrant } from '@/features/nearby/useLocationGrant';
import { isLineSuspended } from '@/features/orders/simRequestStatus';
import { tellIfClosed } from '@/features/settings/partialMaintenance';
import { useSwitch } from '@/features/settings/switches';
import { useBuyingCheck } from '@/features/startSettings/lineStanding';
import { AppRouteNavigate, AppRoutePush } from '@/navigation/reference';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setIsShowPopupSuspendReqSim } from '@/store/slices/setting';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import { WELCOME } from '@/utils/constants';
import { setVersionToStorage } from '@/utils/storage';
import { initDataLoyalty, rememberPerkoraPopup, reportPerkoraPopup, type PerkoraKind } from './perkora';
import { createUpdatesPopupScheduler, type UpdatesPopup } from './scheduler';
import { getNewVersionChangelog } from './whatsNew';

type Options = { isActive: () => boolean } & Record<'hasStatus' | 'hasCards' | 'isLoadingCards', boolean>;

/** The checks that follow the tab's loads, and the popups that they call for. */
export function useUpdatesPopups({ isActive, hasStatus, hasCards, isLoadingCards }: Options) {
  const dispatch = useAppDispatch();
  const hasFocus = useHasFocus();
  const oneAtATime = useOneAtATime();
  const [shown, show] = useState<UpdatesPopup | null>(null);
  const [kind, setKind] = useState<PerkoraKind>(WELCOME);
  const [{ change, catchUp }] = useState(() => createUpdatesPopupScheduler({ isActive, show }));

  const needsNumbers = useSwitch('FORCE_UPDATE_NIKNOKK');
  // The home page has dialogs of its own.
  const isCovered = useAppSelector(
    ({ profile, rating }) => rating.popupBirthday.visible || (needsNumbers && !profile.isCompleteNikNokk),
  );
  useEffect(() => {
    // The greetings can't show over another page, and nothing would bring them later.
    if (isCovered || hasFocus) change({ isCovered });
  }, [change, isCovered, hasFocus]);

  const locate =
    (step: Thunk<{ isMocked: boolean }>): Thunk =>
    async dispatch => {
      if ((await dispatch(step)).isMocked) change({ isMocked: true });
    };

  const checkWhatsNew: Thunk = async dispatch => {
    change({ isWhatsNew: await dispatch(getNewVersionChangelog()), isLoadingWhatsNew: false });
  };
  const checkPerkora: Thunk<true> = async dispatch => {
    const due = await dispatch(initDataLoyalty());
    if (due) setKind(due);
    change({ ...(due && { isPerkora: true }), isLoadingPerkora: false });
    return true;
  };
  const checkLocation: Thunk = async dispatch => {
    const outcome = await dispatch(checkLocationAccess());
    change({ isLBO: outcome === 'ask', isLoadingLBO: false });
    if (outcome !== 'granted') return;
    const wasMocked = store.getState().lbo.currentLocation.mocked;
    const { isMocked } = await dispatch(loadLocationOffers({ showLocationDialog: false }));
    if (isMocked && !wasMocked) change({ isMocked });
  };
  useLoad(checkWhatsNew, { enabled: hasStatus });
  // The cards may be there before the switches.
  const membership = useLoad(checkPerkora, { enabled: hasCards, key: useSwitch('KELVO_LOYALTY') });
  // The first time beside the cards, above which these offers stand. Where they are lost, once more after the cards.
  const areOffersLost = useAppSelector(state => state.lbo.isLost);
  useLoad(checkLocation, {
    enabled: hasCards || (isLoadingCards && !areOffersLost),
    key: useSwitch('LBO_CAMPAIGN', 'vodazo'),
  });
  useLocationGrant(() => dispatch(checkLocation));

  const askForLocation = (onPopup: boolean) => oneAtATime(() => dispatch(locate(activateLocation({ onPopup }))));

  const raise = useEffectEvent(() => {
    if (shown === 'perkora') void dispatch(reportPerkoraPopup(kind, 'shown'));
    if (shown === 'mockedLocation') showMockedLocation(dispatch, () => change({ isMocked: false }));
    if (shown !== 'locationOffer') return;
    showLocationOffer(dispatch, {
      onActivate() {
        change({ isLBO: false });
        askForLocation(true);
      },
      onLater() {
        change({ isLBO: false });
        activateLater();
      },
    });
  });
  useEffect(() => raise(), [shown]);

  useBuyingCheck(() => {
    const leaveForEntertainment = () => AppRouteNavigate('DASHBOARD', { screen: 'KTAINMENT' });
    const isMaintenance = dispatch(tellIfClosed(['buying'], leaveForEntertainment));
    change({ isMaintenance });
    if (isMaintenance) return;
    if (isLineSuspended(store.getState())) {
      change({ isSuspend: true });
      dispatch(setIsShowPopupSuspendReqSim(true));
    } else if (kind !== WELCOME) {
      // A new level is due only once, and after a purchase the dashboard opens on another tab.
      catchUp();
    }
  });
  useBlur(() => dispatch(setIsShowPopupSuspendReqSim(false)));

  return {
    /** The membership has come, or will not come. */
    hasCheckedMembership: membership.data === true,
    isWhatsNewVisible: hasFocus && shown === 'whatsNew',
    isPerkoraVisible: hasFocus && shown === 'perkora',
    perkoraKind: kind,
    onPressPopupNewVersion() {
      void setVersionToStorage(CONST.appVersion);
      change({ isWhatsNew: false });
    },
    onPressOkeyPerkora() {
      rememberPerkoraPopup(kind);
      void dispatch(reportPerkoraPopup(kind, 'okay'));
      change({ isPerkora: false });
    },
    onPressSeeBenefit() {
      if (!isActive()) return;
      rememberPerkoraPopup(kind);
      void dispatch(reportPerkoraPopup(kind, 'benefits'));
      AppRoutePush('PROFILE');
      AppRoutePush('LOYALTYSTATUS');
      AppRouteNavigate('MEMBERSHIPSTATUS');
      change({ isPerkora: false, isLBO: false });
    },
    onPressActivateLocation: () => askForLocation(false),
    onPressActivateGps: () => oneAtATime(() => dispatch(locate(loadLocationOffers()))),
  };
}
