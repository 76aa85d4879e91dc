import { startAdjust, stopAdjust, trackAdjustAppOpen } from '@/analytics/attribution/adjust';
import { appsFlyerTracker } from '@/analytics/attribution/appsFlyerTracker';
import { endDynatraceSession, startDynatrace } from '@/analytics/dynatrace';
import { analyticUserProperties } from '@/analytics/events/userProperties';
import { startInsider } from '@/analytics/marketing/service';
import { CONST } from '@/config/CONST';
import { wipeLateNumbers } from '@/features/activation/identity/keptNumbers';
import {
  checkNotificatonPermission,
  initLocalNotifications,
  initNotificationListeners,
  initNotificationListenersClose,
  openMessage,
} from '@/features/notifications/pushMessages';
import { fetchAndActivateConfig } from '@/features/settings/remoteConfigHelper';
import { keepClaim } from '@/features/stamps/referral/claim';
import { onAppStateChange } from '@/libraries/appState';
import { onConnectionChange, type Connection } from '@/libraries/connection';
import { onInstallStatus } from '@/libraries/inAppUpdate';
import { getLaunchLink, onIncomingLink } from '@/libraries/links';
import { disableLog } from '@/libraries/log';
import { lockToPortrait } from '@/libraries/orientation';
import { deleteAllPhotos } from '@/libraries/photoFiles';
import { isAndroid } from '@/libraries/platform';
import { setDeeplinkUrl } from '@/store/slices/deeplink';
import { setAppState, setForceUpdateStatus, setInAppUpdateStatus, setIsConnected } from '@/store/slices/setting';
import { store } from '@/store/store';
import { mixtapeInitPlayer } from '@/utils/mixtapePlayerHelper';
import { closeInAppBrowser } from '@/utils/webPages';
import { runSteps, type Step } from './runSteps';
import { keepScriptUpToDate } from './scriptUpdates';

export interface Root {
  /** The launch link has been read, so the first screen may look for it. */
  onReady(): void;
  onConnection(connection: Connection): void;
  loadUserConsent(): Promise<unknown>;
}

function receiveLink(url: string | null) {
  if (!url) return;
  // A link can come from a page in the in-app browser, which would go on covering the app.
  void closeInAppBrowser();
  store.dispatch(setDeeplinkUrl(url));
}

const removal = (subscription: { remove(): void }) => () => subscription.remove();

const preparations: Record<string, Step<Root>> = {
  scriptUpdates: () => CONST.isEnableCodepush && keepScriptUpToDate(),
  startAdjust() {
    startAdjust();
    return stopAdjust;
  },
  initLocalNotifications,
};

const mountSteps: Record<string, Step<Root>> = {
  lockToPortrait,
  initPlayer: mixtapeInitPlayer,
  initInsider: () => startInsider(openMessage),
  startDynatrace() {
    void startDynatrace();
    return endDynatraceSession;
  },
  // `Analytic` holds the events of every page, which no start has to wait for.
  onLogAppOpen: analyticUserProperties.onLogAppOpen,
  disableLog,
  // An app that was killed over a camera or the document form has left identity papers behind.
  deleteAllPhotos,
  wipeLateNumbers,
  fetchAndActivateConfig,
  keepClaim,
  initiateAdjust: trackAdjustAppOpen,
  initDeeplinkInitUrl: root => getLaunchLink().then(receiveLink).finally(root.onReady),
  initAppStateListener: () => removal(onAppStateChange(state => store.dispatch(setAppState(state)))),
  initConnectionListener: root =>
    onConnectionChange(connection => {
      if (connection.isConnected !== null) store.dispatch(setIsConnected(connection.isConnected));
      root.onConnection(connection);
    }),
  initDeepLinkingListener: () => removal(onIncomingLink(({ url }) => receiveLink(url))),
  initInAppUpdateListener: () =>
    isAndroid && removal(onInstallStatus(status => status && store.dispatch(setInAppUpdateStatus(status)))),
  initNotificationListeners,
  checkNotificatonPermission,
  initNotificationListenersClose,
  initUserConsent: root => root.loadUserConsent(),
  initiateAppsflyer: () => appsFlyerTracker.init(),
};

/** Answers the function that undoes it, for when the phone tears the app's view down and keeps its script. */
export function mountRoot(root: Root) {
  const undoSteps = runSteps({ ...preparations, ...mountSteps }, root);
  return () => {
    // This clears the optional update as well.
    store.dispatch(setForceUpdateStatus(false));
    undoSteps();
  };
}
