export { getAppState, onAppStateChange } from './appState';
export { pausePlayer, resetPlayer, setUpPlayer, trackPlayer } from './audio';
export {
  PlayerNotSetUp,
  type PlaybackState,
  type PlayerEvent,
  type Track,
  type TrackPlayer,
  type TrackProgress,
} from './audio/types';
export { usePlaybackState } from './audio/usePlaybackState';
export { exitApp, onBack } from './back';
export { Barcode } from './barcode';
export { readEventTitles, requestCalendarAccess, saveCalendarEvent } from './calendar';
export { Camera } from './camera';
export { type CameraHandle, type Photo, type PhotoOptions, type TextBlock, type WordBox } from './camera/types';
export { copyText } from './clipboard';
export { getConnection, onConnectionChange, type Connection } from './connection';
export { pickContact, readContacts, type DeviceContact } from './contacts';
export { clearCookies } from './cookies';
export { getApiLevel, getDeviceLanguage, getUniqueId } from './device';
export { unfocusable } from './focus';
export { isTablet } from './formFactor';
export { requestGalleryAccess, savePicture } from './gallery';
export { HttpStatusError } from './http';
export { isBrowserAvailable, openAuthSession } from './inAppBrowser';
export { checkStoreUpdate, installStoreUpdate, onInstallStatus, startStoreUpdate } from './inAppUpdate';
export { InstallStatus } from './inAppUpdate/types';
export { asyncStore } from './keyValue';
export { splashTime } from './launchScreen';
export { canOpenLink, getLaunchLink, onIncomingLink, openLink } from './links';
export {
  cancelAllNotifications,
  cancelNotification,
  clearBadge,
  createChannel,
  endRegistration,
  getDeliveredNotifications,
  getScheduledNotifications,
  onNotificationTap,
  showNotification,
  takeLaunchNotification,
  type LocalNotification,
} from './localNotifications';
export { StreetMap } from './map';
export { type MapPoint, type MapRegion } from './map/types';
export { useMouseDrag } from './mouseDrag';
export { hasNativeDriver } from './nativeDriver';
export { networkMeter } from './networkMeter';
export { type MeasuredStep, type MeterListener } from './networkMeter/types';
export {
  getOffers,
  getVideoOffer,
  hasOfferwall,
  offerwallAccount,
  openOfferWallContent,
  openRewardedVideo,
  type Offers,
} from './offerwall';
export { allowRotation, lockToPortrait } from './orientation';
export { checkAndroidPermission, requestCameraWithReason } from './permissions';
export { deleteAllPhotos, deletePhoto } from './photoFiles';
export { isAndroid, isIos, platformName } from './platform';
export { POSITION_FAILURE, PositionError } from './position/failures';
export { connectPush } from './push';
export { type PushMessage } from './push/types';
export { QrCode } from './qrCode';
export { useReducedMotion } from './reducedMotion';
export { connectRemoteConfig } from './remoteConfig';
export { type RemoteValues } from './remoteConfig/types';
export { share } from './share';
export { useSheetPointer } from './sheetPointer';
export { onSmsReceived, startSmsRetriever } from './smsRetriever';
export { loadSound, type Sound } from './sound';
export { requestStoreReview } from './storeReview';
export { showSystemAlert, showSystemDialog, showSystemMessage } from './systemMessage';
export { openAppSettings } from './systemSettings';
export { UrlScheme } from './urlScheme';
export { OneShotAnimation, VectorAnimation } from './vectorAnimation';
export { vibrate } from './vibration';
export { pictureOfView } from './viewPicture';
export { WebView, type WebViewHandle, type WebViewNavigation } from './webView';
