import { getGoogleAdId, setAdjustTracker } from './attribution/adjust';
import { onErrorResponseAPI } from './errorEvent';
import { analyticAccount } from './events/account';
import { analyticActivation } from './events/activation';
import { analyticAuthOtp } from './events/authOtp';
import { analyticAutoRenewal } from './events/autoRenewal';
import { analyticCampaign } from './events/campaign';
import { analyticChangeSim } from './events/changeSim';
import { analyticCheckout } from './events/checkout';
import { analyticChooseNumber } from './events/chooseNumber';
import { analyticCommunity } from './events/community';
import { analyticDashboardHeader } from './events/dashboardHeader';
import { analyticDashboardTabs } from './events/dashboardTabs';
import { analyticDelivery } from './events/delivery';
import { analyticDiscover } from './events/discover';
import { analyticErrorHttp } from './events/errorHttp';
import { analyticFeedback } from './events/feedback';
import { analyticFlashSale } from './events/flashSale';
import { analyticGift } from './events/gift';
import { analyticGuestMode } from './events/guestMode';
import { analyticHelp } from './events/help';
import { analyticInstantPayment } from './events/instantPayment';
import { analyticKStamp } from './events/kStamp';
import { analyticLbo } from './events/lbo';
import { analyticLbp } from './events/lbp';
import { analyticLiveChat } from './events/liveChat';
import { analyticLoyalty } from './events/loyalty';
import { analyticMiniGames } from './events/miniGames';
import { analyticMixtape } from './events/mixtape';
import { analyticMovie } from './events/movie';
import { analyticNetworkCheck } from './events/networkCheck';
import { analyticNetworkMonitoring } from './events/networkMonitoring';
import { analyticPodcast } from './events/podcast';
import { analyticProfile } from './events/profile';
import { analyticPromoCode } from './events/promoCode';
import { analyticPurchase } from './events/purchase';
import { analyticRating } from './events/rating';
import { analyticReferral } from './events/referral';
import { analyticRoduz } from './events/roduz';
import { analyticSmsOtp } from './events/smsOtp';
import { analyticStreaming } from './events/streaming';
import { analyticSurvey } from './events/survey';
import { analyticTransaction } from './events/transaction';
import { analyticTransactionHelp } from './events/transactionHelp';
import { analyticUnregistration } from './events/unregistration';
import { analyticUserProperties } from './events/userProperties';
import { analyticVideo } from './events/video';
import { analyticVodazo } from './events/vodazo';
import { analyticWelcome } from './events/welcome';
import { setCurrentScreen } from './firebaseAnalytics';
import { initFirebase } from './firebaseUser';

export const Analytic = {
  ...analyticSmsOtp,
  ...analyticHelp,
  ...analyticLbp,
  ...analyticAuthOtp,
  ...analyticGift,
  ...analyticVideo,
  ...analyticRoduz,
  ...analyticVodazo,
  ...analyticUnregistration,
  ...analyticChooseNumber,
  ...analyticRating,
  ...analyticSurvey,
  ...analyticAccount,
  ...analyticInstantPayment,
  ...analyticDashboardTabs,
  ...analyticMixtape,
  ...analyticMovie,
  ...analyticPromoCode,
  ...analyticLoyalty,
  ...analyticProfile,
  ...analyticPodcast,
  ...analyticTransaction,
  ...analyticDelivery,
  ...analyticReferral,
  ...analyticCommunity,
  ...analyticLiveChat,
  ...analyticFeedback,
  ...analyticCampaign,
  ...analyticPurchase,
  ...analyticDiscover,
  ...analyticGuestMode,
  ...analyticFlashSale,
  ...analyticDashboardHeader,
  ...analyticMiniGames,
  ...analyticErrorHttp,
  ...analyticStreaming,
  ...analyticWelcome,
  ...analyticActivation,
  ...analyticCheckout,
  ...analyticChangeSim,
  ...analyticTransactionHelp,
  ...analyticNetworkMonitoring,
  ...analyticNetworkCheck,
  ...analyticLbo,
  ...analyticUserProperties,
  ...analyticAutoRenewal,
  ...analyticKStamp,
  initFirebase,
  getGoogleAdId,
  setAdjustTracker,
  onErrorResponseAPI,
  setCurrentScreen,
} as const;
