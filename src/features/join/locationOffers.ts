/*
 * Looks up the offers around the user for the package or the add-on page, and times the popups
 * that go with them. When switched on, the hook checks the permission: a grant starts a lookup,
 * any other answer makes the permission popup due, and a mocked position makes its own popup due.
 * A due popup waits in state until the page is free to show it. What the lookups write about the
 * location comes back through the store into the returned card.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { logFailure, showPopup, useHasFocus, useScreenCalls } from '@/components';
import { activateGPSLocation, fetchOffersHere, type Search } from '@/features/nearby/locationOffers';
import { useLocationGrant } from '@/features/nearby/useLocationGrant';
import { useSwitch } from '@/features/settings/switches';
import { openAppSettings } from '@/libraries';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { doNothing } from '@/store/shapes';
import { setCurrentLocation, setIsGpsEnabled, setIsLocationGranted } from '@/store/slices/lbo';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import { isLocationSwitchedOff } from '@/utils/location';
import { Permission, PERMISSION_RESULT_TYPE, PERMISSION_TYPE } from '@/utils/permissions';
import { getNextLBOPopupShowTime, setNextLBOPopupShowTime } from '@/utils/storage';

type Page = 'package' | 'addOn';

/**
 * In milliseconds: 30 days, or 2,592,000,000, added to the current time when the user picks the
 * second button.
 */
const POSTPONED_FOR = 30 * 86_400_000;
const { GRANTED, BLOCKED } = PERMISSION_RESULT_TYPE;

async function loadAddOnOffers(search?: Search) {
  const { data } = await fetchOffersHere({ type: 'roduz', ...search });
  if (data.city) Analytic.onLoadLboToppingRoduz(data.city);
}

/** Answers whether the position is mocked. */
async function lookUpOffers(page: Page, search?: Search) {
  // The city is read before the lookup, so a mocked position can be recorded beside the city known
  // until then.
  const { city } = store.getState().lbo.currentLocation;
  try {
    await (page === 'package' ? activateGPSLocation({ type: 'roduz', ...search }) : loadAddOnOffers(search));
  } catch (failure) {
    if (failure === 'mocked') {
      store.dispatch(setIsGpsEnabled(true));
      store.dispatch(setCurrentLocation({ city, mocked: true }));
      return true;
    }
    // With location switched off the city is cleared. Other failures end here without a change,
    // and the answer is false, as after a successful lookup.
    if (isLocationSwitchedOff(failure)) {
      store.dispatch(setCurrentLocation({ city: null, mocked: false }));
    }
  }
  return false;
}

async function activateLater() {
  Analytic.onLboLoadPoupRoduzLater();
  await setNextLBOPopupShowTime(String(Date.now() + POSTPONED_FOR));
}

const askForLocation =
  (page: Page, onActivate: () => void): Thunk =>
  async (dispatch, getState) => {
    // Without a stored time the conversion gives 0 or NaN, and neither counts as postponed.
    const isPostponed = Date.now() <= Number(await getNextLBOPopupShowTime());
    if (isPostponed && page === 'package') Analytic.onLboOffRoduz();
    // The state is read after the wait for storage, so a permission granted in the meantime still
    // keeps the popup away.
    if (isPostponed || getState().lbo.permission.location) return;
    Analytic.onLboLoadPoupRoduz();
    dispatch(
      showPopup({
        type: 'promo',
        title: 'lbo.popup.title',
        desc: 'lbo.popup.desc',
        leftButtonTitle: 'lbo.popup.confirmButton',
        onPressLeft: onActivate,
        rightButtonTitle: 'lbo.popup.cancelButton',
        onPressRight: () => activateLater().catch(logFailure),
        objectIdLeftButton: 'AktifLbo Roduz dan Vodazo',
        objectIdRightButton: 'LetterLbo Roduz dan Vodazo',
      }),
    );
  };

const mockedPopup = () =>
  showPopup({
    type: 'choose-number-failed',
    title: 'lbo.mockedPopup.title',
    desc: 'lbo.mockedPopup.desc',
    leftButtonTitle: 'lbo.mockedPopup.confirmButton',
    onPressLeft: doNothing,
  });

/** Its popups wait until the page is in front and nothing else speaks to the user. */
export function useLocationOffers(page: Page, { enabled = true, isBusy = false }) {
  const dispatch = useAppDispatch();
  const { ask } = useScreenCalls();
  const isOn = useSwitch('LBO_CAMPAIGN', 'roduz');
  // An object and not a plain text, because told is compared by identity: a second mocked position
  // makes a new object and is told again, although its kind is the same.
  const [due, setDue] = useState<{ popup: 'permission' | 'mocked' }>();
  const [told, setTold] = useState<typeof due>();

  async function locate(search?: Search) {
    if (await lookUpOffers(page, search)) setDue({ popup: 'mocked' });
  }

  async function requestPermission() {
    const answer = await Permission.requestPermission(PERMISSION_TYPE.location);
    dispatch(setIsLocationGranted(answer === GRANTED));
    if (answer === GRANTED) await locate();
    // A blocked permission is no longer asked for by the system, so the user is sent to the app's
    // settings.
    if (answer === BLOCKED) await openAppSettings();
  }

  function activate() {
    if (page === 'package') Analytic.onLboActivateRoduzPackage();
    else Analytic.onLboRoduzActivate();
    requestPermission().catch(logFailure);
  }

  const begin = useEffectEvent(async (isGranted: boolean) => {
    dispatch(setIsLocationGranted(isGranted));
    // Lookups that start by themselves pass showLocationDialog as false; those that follow a press
    // leave it unset.
    if (isGranted) await locate({ showLocationDialog: false });
    else setDue({ popup: 'permission' });
  });
  useEffect(() => {
    if (!isOn || !enabled) return;
    Permission.checkPermission(PERMISSION_TYPE.location)
      .then(answer => begin(answer === GRANTED))
      .catch(logFailure);
  }, [isOn, enabled]);

  useLocationGrant(() => isOn && locate({ showLocationDialog: false }));

  const isInFront = useHasFocus();
  const isPopupUp = useAppSelector(state => state.popup.isShow);
  // At first due and told are both undefined, hence equal, and there is nothing to tell.
  const isTimeToTell = due !== told && isInFront && !isBusy && !isPopupUp;
  const tell = useEffectEvent(() =>
    ask(
      async dispatch => {
        // Marked as told before the popup is prepared: isTimeToTell turns false at once, and
        // closing the popup does not bring the same one back.
        setTold(due);
        if (due?.popup === 'mocked') dispatch(mockedPopup());
        else await dispatch(askForLocation(page, activate));
      },
      { onFail: doNothing },
    ),
  );
  useEffect(() => {
    if (isTimeToTell) tell();
  }, [isTimeToTell]);

  const { currentLocation, permission, isLost } = useAppSelector(state => state.lbo);
  return {
    isOn,
    card: {
      currentLocation,
      cityName: currentLocation.city,
      isLocationGranted: permission.location,
      isGpsEnabled: permission.gps,
      isLost,
      onPressActivateLocation: activate,
      // The wrapper keeps the press event from reaching locate as its search argument.
      onPressActivateGps: () => locate(),
    },
  };
}

export type LocationOffers = ReturnType<typeof useLocationOffers>;
