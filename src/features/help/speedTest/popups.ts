/*
 * Describes the popup for each trouble of a speed test, and the event to report when that trouble
 * is shown. An entry is a function that builds the popup from the ways out it uses, and its
 * presses report first and act second. Retesting, chatting and leaving are supplied by the caller;
 * only the app settings are opened from here.
 */
import { Analytic } from '@/analytics/Analytic';
import { logFailure, type TitledPopup } from '@/components';
import { openAppSettings } from '@/libraries';

/**
 * Each popup names just the ways out it needs, so one caller can pass the same full set to all of
 * them.
 */
interface WaysOut {
  retest: () => unknown;
  chat: () => unknown;
  leave: () => unknown;
}

/** What can go wrong, each with its popup. One whose left button has no way out only closes. */
export const popups = {
  permission: (): TitledPopup => ({
    title: 'speedTest.errorPermissionTitle',
    desc: 'speedTest.errorPermissionDesc',
    withIconClose: true,
    leftButtonTitle: 'speedTest.errorPermissionBtn',
    onPressLeft() {
      Analytic.onTryAgainPermission();
      // Nothing waits for a press handler, so a rejection has to be caught here; it is only
      // logged.
      openAppSettings().catch(logFailure);
    },
  }),

  failed: ({ retest, chat }: WaysOut): TitledPopup => ({
    title: 'speedTest.errorTitle',
    desc: 'speedTest.errorDesc',
    leftButtonTitle: 'speedTest.errorBtn',
    onPressLeft() {
      Analytic.onTryAgainSpeedtest();
      retest();
    },
    rightButtonTitle: 'speedTest.errorBtnChat',
    onPressRight() {
      Analytic.onChatGeneralError();
      chat();
    },
  }),

  'other-operator': ({ chat }: WaysOut): TitledPopup => ({
    title: 'speedTest.errorCarrierTitle',
    desc: 'speedTest.errorCarrierDesc',
    leftButtonTitle: 'speedTest.errorBtn',
    // Unlike the same button in failed, this one does not retest. It reports the press and the
    // popup closes, which leaves the user on the page to start again.
    onPressLeft: () => Analytic.onTryAgainErrorNonKelvo(),
    rightButtonTitle: 'speedTest.errorBtnChat',
    onPressRight() {
      Analytic.onChatMioraErrorNonKelvo();
      chat();
    },
  }),

  'no-provider': ({ leave, chat }: WaysOut): TitledPopup => ({
    title: 'speedTest.errorCarrierNullTitle',
    desc: 'speedTest.errorCarrierNullDesc',
    leftButtonTitle: 'speedTest.btnBack',
    onPressLeft() {
      Analytic.onBackToHelpErrorProviderNull();
      leave();
    },
    rightButtonTitle: 'speedTest.errorBtnChat',
    onPressRight() {
      Analytic.onChatMioraErrorProviderNull();
      chat();
    },
  }),

  wifi: ({ leave }: WaysOut): TitledPopup => ({
    title: 'speedTest.errorTitleWifi',
    desc: 'speedTest.errorDescWifi',
    leftButtonTitle: 'speedTest.errorBtnWifi',
    // Closes without a retest as well, since a new try makes sense only after the user has left
    // Wi-Fi.
    onPressLeft: () => Analytic.onTryAgainErrorWifi(),
    rightButtonTitle: 'speedTest.errorBtnBottomWifi',
    onPressRight() {
      Analytic.onBackToHelpErrorWifi();
      leave();
    },
  }),
};

/**
 * Derived from the keys above, so a popup that is added there does not compile until
 * troubleReports has an entry for it.
 */
export type Trouble = keyof typeof popups;

export const troubleReports: Record<Trouble, () => unknown> = {
  permission: () => Analytic.onLoadErrorPermission(),
  failed: () => Analytic.onLoadGeneralError(),
  'other-operator': () => Analytic.onOpenErrorNonKelvo(),
  'no-provider': () => Analytic.onErrorProviderNull(),
  wifi: () => Analytic.onLoadErrorWifi(),
};
