import { CONST } from '@/config/CONST';
import { createSlice } from '../createSlice';
import { doNothing, type Bilingual } from '../shapes';

export type Journey = 'roduz' | 'vodazo';

/** The switches that are set apart for the join (`roduz`) and the renew (`vodazo`) journey. */
export type JourneySwitchName =
  | 'FLASHSALE'
  | 'LBO_CAMPAIGN'
  | 'LBO_REWARD'
  | 'CATALOGUE_PACKAGE'
  | 'CATALOGUE_TOPPING'
  | 'CATALOGUE_PULSA'
  | 'VOUCHER'
  | 'VOUCHER_PROFILE';

export type FlagSwitchName =
  | 'GUEST_MODE'
  | 'LOGIN_GOOGLE'
  | 'LOGIN_FACEBOOK'
  | 'LOGIN_APPLE'
  | 'LOGIN_KELVO_MSISDN'
  | 'REGISTER_MSISDN'
  | 'UNBIND_APPLE'
  | 'UNBIND_GOOGLE'
  | 'UNBIND_MOBILE'
  | 'UNBIND_FACEBOOK'
  | 'USER_CONSENT'
  | 'LBO_ACTIVATION_JOURNEY'
  | 'VOUCHER_GIFTING'
  | 'GIFTING'
  | 'BANNER_GIFTING'
  | 'CREDIT_TRANSFER_SOLVARA'
  | 'AUTORENEWAL'
  | 'LINK_PAYMENT'
  | 'ESB_OTP_PURCHASE'
  | 'NET_PROMOTOR_SCORE'
  | 'PRODUCT_RECOMMENDATION'
  | 'LOYALTY_TIERING'
  | 'KELVO_LOYALTY'
  | 'REWARD_MERCHANT'
  | 'KSTAMP_MISSION'
  | 'KSTAMP_REDEEM'
  | 'KTAINMENT_SHORTCUT'
  | 'MINI_GAMES'
  | 'MIXTAPE'
  | 'PODCAST'
  | 'DISCOVER'
  | 'KELVO_SPACE'
  | 'ZOZE_MISSION'
  | 'ZOZE_REWARDED_VIDEO'
  | 'POPUP_SOSMED_ACCOUNT_LINKING'
  | 'NONTELCO_PURCHASE'
  | 'NETFLIX_SUBSCRIPTION'
  | 'YOUTUBE_PREMIUM_SUBSCRIPTION'
  | 'REQUEST_NEW_SIMCARD'
  | 'REQUEST_NEW_SIMCARD_ACTIVE_USER'
  | 'FORCE_UPDATE_NIKNOKK'
  | 'PICKUP_ALFAMART'
  | 'PICKUP_PARALLEL_LOAD'
  | 'SPEED_TEST'
  | 'LIVECHAT_SPEEDTEST';

export type JourneyFlags = Partial<Record<Journey, boolean>>;

export type FeatureSwitch<Entry = boolean | JourneyFlags> = {
  title?: string;
  android?: Entry;
  ios?: Entry;
  web?: Entry;
  middleware?: Entry;
};

export type FeatureStatus = Partial<
  Record<FlagSwitchName, FeatureSwitch<boolean>> & Record<JourneySwitchName, FeatureSwitch<JourneyFlags>>
>;

export type EntryPoints = Record<
  | 'zAvez'
  | 'updates'
  | 'selectPackage'
  | 'selectTopping'
  | 'profile'
  | 'autorenewal'
  | 'netflix'
  | 'youtubePremium'
  | 'physicalVoucher',
  boolean
>;

export type GlobalConfigs = {
  autorenewalEntryPoints: EntryPoints;
  physicalVoucherEntryPoints: EntryPoints;
  flashsaleEntryPoints: EntryPoints;
  labelNewProfileEntryPoints: EntryPoints;
  autorenewalBannerIntroTitle?: string;
  autorenewalBannerIntroDescription?: string;
  autorenewalBannerIntroImage?: string;
  autorenewalEntryPointBannerTitle?: string;
  autorenewalEntryPointBannerImage?: string;
  autorenewalUspList: { img: { uri: string }; description: string; translate: boolean }[];
};

export type PackageSetting = Partial<Record<'title_a' | 'title_b' | 'title_c' | 'banner', string>>;

export type StatusMessage = { title: Bilingual; desc: Bilingual };

export type ChangelogEntry = { title: string; desc: string; cta?: string | null; image_illustration?: string | null };

export type AppVersion = StatusMessage & {
  version: string;
  build?: string | number | null;
  isForceUpdate?: boolean | number;
  isSoftUpdate?: boolean | number;
  changelog: Bilingual<ChangelogEntry>;
};

/** What the home pages are told at their start. */
export type StartSetting = 'switches' | 'simRequest' | 'entryPoints' | 'pages' | 'greetings' | 'invitation';

/** What the splash has had answered. The home page that it opens takes this in place of asking again. */
export type StartAnswers = { status?: { latest?: AppVersion }; hasSwitches?: boolean };

export type PartialMaintenanceContent = {
  name: string;
  image: string;
  title_id: string;
  title_en: string;
  desc_id: string;
  desc_en: string;
  faq_id?: string;
  faq_text?: string;
};

export type PartialMaintenancePopup = {
  visible: boolean;
  title: string | null;
  desc: string | null;
  /** An address or a picture's key. */
  image: string | { uri: string } | null;
  onPress: () => unknown;
};

export type SocmedBinding = {
  content: string;
  isShowModal: boolean;
  onPress: (provider: string) => unknown;
  onCloseModal: () => unknown;
};

export type SettingState = {
  appState: string;
  buildCode: string;
  skipVersion: string;
  nextVersion: string;
  inAppUpdateStatus: number;
  youtubePremiumUrl: string;
  appVersionCode: string;
  applicationName: string;
  maintenanceCode: string;
  isConnected: boolean;
  isOnboardingEnabled: boolean;
  isOfflineNoticeAllowToShow: boolean;
  isMaintenance: boolean;
  isForceUpdate: boolean;
  isOptionalUpdate: boolean;
  isRefreshErrorCode: boolean;
  isNewUpdateAvailable: boolean;
  isShowPopupSuspendReqSim: boolean;
  changelog: Partial<Bilingual<ChangelogEntry>>;
  badWords: string[];
  giftEndMinBalance: number;
  featureStatus: FeatureStatus;
  globalConfigs: Partial<GlobalConfigs>;
  packageSetting: PackageSetting;
  updateMessage: StatusMessage | null;
  maintenanceMessage: StatusMessage | null;
  partialMaintenance: boolean;
  partialMaintenanceContent: PartialMaintenanceContent[];
  partialMaintenancePopup: PartialMaintenancePopup;
  /** When the server last told of maintenance, or of none. */
  statusKnownSince: number;
  socmedBinding: SocmedBinding;
  startAnswers: StartAnswers;
  /** Asked for in vain. */
  lostSettings: StartSetting[];
};

const initial: SettingState = {
  appState: 'active',
  buildCode: '',
  skipVersion: '',
  nextVersion: '',
  inAppUpdateStatus: 1,
  youtubePremiumUrl: '',
  appVersionCode: CONST.appVersionCode,
  applicationName: CONST.applicationName,
  maintenanceCode: '200',
  isConnected: true,
  isOnboardingEnabled: true,
  isOfflineNoticeAllowToShow: true,
  isMaintenance: false,
  isForceUpdate: false,
  isOptionalUpdate: false,
  isRefreshErrorCode: false,
  isNewUpdateAvailable: false,
  isShowPopupSuspendReqSim: false,
  changelog: {},
  badWords: [],
  giftEndMinBalance: 0,
  featureStatus: {},
  globalConfigs: {},
  packageSetting: {},
  updateMessage: null,
  maintenanceMessage: null,
  partialMaintenance: false,
  partialMaintenanceContent: [],
  partialMaintenancePopup: { visible: false, title: null, desc: null, image: null, onPress: doNothing },
  statusKnownSince: 0,
  socmedBinding: { content: '', isShowModal: false, onPress: doNothing, onCloseModal: doNothing },
  startAnswers: {},
  lostSettings: [],
};

const slice = createSlice(initial, {
  // These two are the phone's, and nothing sets them again before the next start or change of network.
  onLogout: ({ skipVersion, isConnected }) => ({ ...initial, skipVersion, isConnected }),
});
export default slice;

/** Whether they have ever come. There may be none in the answer. */
export const hasSwitches = ({ featureStatus }: SettingState) => featureStatus !== initial.featureStatus;

export const setSocmedBinding = slice.on<Partial<SocmedBinding>>('SET_SOCMED_BINDING', (state, prompt) => ({
  ...state,
  socmedBinding: prompt.isShowModal === false ? initial.socmedBinding : { ...state.socmedBinding, ...prompt },
}));
export const setForceUpdateStatus = slice.on<boolean>('SET_FORCE_UPDATE_STATUS', (state, isForceUpdate) => ({
  ...state,
  isForceUpdate,
  isOptionalUpdate: false,
}));
export const setOptionalUpdate = slice.on<boolean>('SET_OPTIONAL_UPDATE_STATUS', (state, isOptionalUpdate) => ({
  ...state,
  isOptionalUpdate,
  isForceUpdate: false,
}));
/** What the splash was told before maintenance may have changed by its end. */
export const setMaintenanceStatus = slice.on<boolean>('SET_MAINTENANCE_STATUS', (state, isMaintenance) => ({
  ...state,
  isMaintenance,
  startAnswers: isMaintenance ? initial.startAnswers : state.startAnswers,
}));
export const setPartialMaintenancePopup = slice.merge('SET_PARTIAL_MAINTENANCE_POPUP', 'partialMaintenancePopup');
export const markSetting = slice.on<{ name: StartSetting; isLost: boolean }>(
  'MARK_SETTING',
  (state, { name, isLost }) => ({
    ...state,
    lostSettings: [...state.lostSettings.filter(lost => lost !== name), ...(isLost ? [name] : [])],
  }),
);
/** A guest's are built in. The next page asks for the user's own, since not every login leads to a page that does. */
export const clearGuestEntryPoints = slice.onSignal('CLEAR_GUEST_ENTRY_POINTS', state =>
  state.globalConfigs === initial.globalConfigs
    ? state
    : {
        ...state,
        globalConfigs: initial.globalConfigs,
        lostSettings: [...new Set([...state.lostSettings, 'entryPoints', 'pages'] as const)],
      },
);
export const setStartAnswers = slice.merge('SET_START_ANSWERS', 'startAnswers');
export const setFeatureStatus = slice.set('SET_FEATURE_STATUS', 'featureStatus');
export const setYoutubePremiumUrl = slice.set('SET_YOUTUBE_PREMIUM_URL', 'youtubePremiumUrl');
export const setGlobalConfigs = slice.set('SET_GLOBAL_CONFIGS', 'globalConfigs');
export const setIsConnected = slice.set('SET_IS_CONNECTED', 'isConnected');
export const setPackageSetting = slice.set('SET_PACKAGE_SETTING', 'packageSetting');
export const setOnboardingState = slice.set('SETTING_ONBOARDING_STATE', 'isOnboardingEnabled');
export const setUpdateMessage = slice.set('SET_UPDATE_MESSAGE', 'updateMessage');
export const setMaintenanceMessage = slice.set('SET_MAINTENANCE_MESSAGE', 'maintenanceMessage');
export const setOfflineNoticeStatus = slice.set('SET_OFFLINE_NOTICE_STATUS', 'isOfflineNoticeAllowToShow');
export const setBadWords = slice.set('SET_BAD_WORDS', 'badWords');
export const setNextVersion = slice.set('SET_NEXT_VERSION', 'nextVersion');
export const setSkipVersion = slice.set('SET_SKIP_VERSION', 'skipVersion');
export const setAppState = slice.set('SET_APP_STATE', 'appState');
export const setChangelog = slice.set('SET_CHANGELOG', 'changelog');
export const setBuildcode = slice.set('SET_BUILDCODE', 'buildCode');
export const setInAppUpdateStatus = slice.set('SET_IN_APP_UPDATE_STATUS', 'inAppUpdateStatus');
export const setNewUpdateAvaliable = slice.set('SET_NEW_UPDATE_AVAILABLE', 'isNewUpdateAvailable');
export const setIsShowPopupSuspendReqSim = slice.set('SET_IS_SHOW_POPUP_SUSPEND_REQSIM', 'isShowPopupSuspendReqSim');
export const setRefreshError = slice.set('SET_REFRESH_ERROR', 'isRefreshErrorCode');
export const setPartialMaintenance = slice.set('SET_PARTIAL_MAINTENANCE', 'partialMaintenance');
export const setMaintenanceCode = slice.set('SET_MAINTENANCE_CODE', 'maintenanceCode');
export const setStatusKnownSince = slice.set('SET_STATUS_KNOWN_SINCE', 'statusKnownSince');
export const setPartialMaintenanceContent = slice.set('SET_PARTIAL_MAINTENANCE_CONTENT', 'partialMaintenanceContent');
export const setGiftEndMinBalance = slice.set('SET_GIFT_END_MIN_BALANCE', 'giftEndMinBalance');
