import { build } from '@/config/build';

export const ILP_NONE = 'none';
export const ILP_RAMALAN = 'ramalan';
export const ILP_REGULER = 'regular';
export const ILP_WEBVIEW = 'webview';
export const ILP_EXTERNAL = 'external';
export const ILP_DEEPLINK = 'deeplink';
export const ILP_NEW_UPDATE = 'new_update';
export const ILP_PACKAGE_PROMO = 'package_promo';
export const ILP_TOPPING_PROMO = 'topping_promo';
export const ILP_PENDING_PAYMENT = 'pending_payment';
export const ILP_INCOMPLETE_NIKNOKK = 'incomplete_niknokk';
export const ILP_REFERRAL_BANNER = 'referral_banner';
export const ILP_LBP_BANNER = 'lbp_banner';
export const ILP_KTAINMENT_V2 = 'ktainment_v2';
export const ILP_GUEST_MODE = 'guest_mode';

export const DASHBOARD_TAB_UPDATES = 'updates';
export const DASHBOARD_TAB_USAGEPLAN = 'usage_plan';

export const KTAINMENT_TAB_SPACE = 'kelvo_space';
export const KTAINMENT_TAB_COMIC = 'kelvo_comic';
export const KTAINMENT_TAB_GAMES = 'kelvo_games';
export const KTAINMENT_TAB_MIXTAPE = 'kelvo_mixtape';
export const KTAINMENT_TAB_REWARDS = 'kelvo_rewards';
export const KTAINMENT_TAB_DISCOVER = 'kelvo_discover';
export const KTAINMENT_TAB_VIDEO = 'video';

export const DISCOVER_AUTHOR_QUESTRA = 'Questra';
export const DISCOVER_TYPE_QUESTRA = 'questra';
export const DISCOVER_TYPE_COMIC = 'comic';
export const DISCOVER_TYPE_ARTICLE = 'article';
export const DISCOVER_TYPE_TRENDING = 'article_trending';
export const DISCOVER_TYPE_ANAK_KELVO = 'article_anak_kelvo';

export const CARDING_TYPE_SMALL = 'small_carding';
export const CARDING_TYPE_LARGE = 'large_carding';

export const YOUTUBE_EMBED_URL = build.YOUTUBE_EMBED_URL;

export const WELCOME = 'welcome';
export const RESET = 'reset';
export const LEVELUP = 'levelup';

export const FILTER_BY_SPENT = 'spent';
export const FILTER_BY_EARNED = 'earned';

export const REWARD_DEFAULT = 'REWARD_DEFAULT';
export const REWARD_REDEEMED = 'REWARD_REDEEMED';
export const REWARD_MONTHVERSARY = 'REWARD_MONTHVERSARY';

export const ERROR_REDEEM_SPECIAL_EVENT = 'RWERR001';

export const SOON_REDEEM = 'SOON_REDEEM';
export const SUCCESS_REDEEM = 'SUCCESS_REDEEM';
export const FAILED_REDEEM = 'FAILED_REDEEM';
export const TRIGGER_SUBMIT_MISSION = 'trigger_submit_mission';

export const CATEGORY_MISSION_DISCOVER = 'discover';
export const CATEGORY_MISSION_GAMES = 'games';
export const CATEGORY_MISSION_MIXTAPE = 'mixtape';
export const CATEGORY_MISSION_SPACE = 'space';
export const APP_CODE_ARTICLE_READ = 'A01';
export const APP_CODE_COMIC_RATING = 'C01';
export const APP_CODE_COMIC_READ = 'C02';
export const APP_CODE_COMIC_LIKE = 'C03';
export const APP_CODE_GAME_PLAY = 'G01';
export const APP_CODE_MIXTAPE_A = 'M01';
export const APP_CODE_MIXTAPE_B = 'M02';
export const APP_CODE_PODCAST_TOP = 'M03';
export const APP_CODE_PODCAST_SELECTION = 'M04';
export const APP_CODE_SPACE_POPULER = 'S01';
export const APP_CODE_SPACE_TRENDING = 'S02';

export const TNPS_FREE_TEXT = 'free_text';
export const TNPS_RATING_SCALE = 'rating_scale';
export const TNPS_MULTIPLE_CHOICE = 'multiple_choice';
