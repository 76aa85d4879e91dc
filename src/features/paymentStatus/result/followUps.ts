import { Analytic } from '@/analytics/Analytic';
import { dynatrace } from '@/analytics/dynatrace';
import { insider } from '@/analytics/insider';
import { briefly, logFailure, showPopup } from '@/components';
import { loadSurvey, type PaymentSurvey } from '@/features/help/survey/actions';
import { readRewardPromo } from '@/features/loyalty/rewards/promo';
import { hasBeenGrantedSim, isOrderOfGrantedSim } from '@/features/orders/simRequestStatus';
import { type PaymentPopup } from '@/features/payment/popups';
import { getEwalletList } from '@/features/payment/wallets/actions';
import { isSwitchOn } from '@/features/settings/switches';
import { openOfferVideo } from '@/features/stamps/offerwall/rewardedVideo';
import { asyncStore } from '@/libraries';
import { doNothing } from '@/store/shapes';
import type { OrderDetail } from '@/store/slices/order';
import type { ProfileState } from '@/store/slices/profile';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import { CREDIT } from '@/utils/constants/orders';
import {
  getStatusBssOrderId,
  getStatusIsRenewal,
  getStatusOrderGift,
  getStatusRequestGift,
  isPackageOrAddonOrder,
  isRecipient,
} from '@/utils/orderStatus';
import { getInsiderOrderId, getPaymentConfirmationGift, setInsiderOrderId } from '@/utils/storage';
import { clearDataOrder, navigateToLinkPayment } from './exits';
import { choosePage, isAnyGift } from './pageChoice';
import { offerRewardPromo } from './rewardPromo';

const SURVEY_DELAY = 1000;

const linkInvitationPopup: PaymentPopup = {
  type: 'pencil',
  title: 'linkPayment.popup.onboarding.title',
  desc: 'linkPayment.popup.onboarding.description',
  leftButtonTitle: 'linkPayment.popup.onboarding.button.setting',
  onPressLeft: navigateToLinkPayment,
  rightButtonTitle: 'linkPayment.popup.onboarding.button.later',
  onPressRight: doNothing,
};

const paymentTypeOf = (order: OrderDetail) => order.payment_type?.toLowerCase() ?? '';

function reportGift(order: OrderDetail, profile: ProfileState) {
  const line = order.items.at(0);
  const gift = {
    order_id: order.order_id,
    sender_id: profile.id,
    total_price: order.payment_amount,
    plan_id: (line?.plan_type === CREDIT ? line.plan_price : line?.plan_id) ?? '0',
  };
  if (getStatusRequestGift(order)) Analytic.onLoadSuccessPaymentRequestGift(gift);
  if (!getStatusOrderGift(order)) return;
  if (isRecipient(order, profile)) return Analytic.onLoadReceiveGiftSuccessScreen();
  insider.onLoadSucessSendGift({ senderId: profile.id, orderId: order.order_id });
  Analytic.onLoadSendGiftSuccess(gift);
}

export type FollowUpView = { isOtpInvitationOpen: boolean; survey: PaymentSurvey | null };

interface Page {
  isFocus(): boolean;
  hasSheet(): boolean;
  show(change: Partial<FollowUpView>): void;
  /** Dispatches without the pipeline's error popup. */
  quietly<Result>(step: Thunk<Result>): Promise<Result>;
}

type Deed = 'marketing' | 'purchase' | 'gift' | 'video' | 'promo' | 'otp' | 'survey' | 'link';

/** What a paid order sets off: each at most once on a page, and only while that is in view. None rejects. */
export function createFollowUps({ isFocus, hasSheet, show, quietly }: Page) {
  const done = new Set<Deed>();
  let surveyTimer: ReturnType<typeof setTimeout> | undefined;
  const profile = () => store.getState().profile;

  // Claimed before the first wait, since fetches overlap.
  async function once(deed: Deed, work: () => unknown) {
    if (!isFocus() || done.has(deed)) return;
    done.add(deed);
    try {
      await work();
    } catch (failure) {
      logFailure(failure);
    }
  }

  /** For a deed that has waited: once the page is out of view, it is left to the next focus. */
  const isPutOff = (deed: Deed) => !isFocus() && done.delete(deed);

  /** An offer that comes over something else would take its place under the finger. */
  const mayOffer = (deed: Deed) => !isPutOff(deed) && !hasSheet() && !store.getState().popup.isShow;

  /** Once no popup lies over the page any more. */
  function askForSurvey(order: OrderDetail) {
    clearTimeout(surveyTimer);
    if (!isFocus()) return;
    surveyTimer = setTimeout(() => {
      if (store.getState().popup.isShow) return askForSurvey(order);
      if (!isSwitchOn(store.getState().setting.featureStatus, 'NET_PROMOTOR_SCORE')) return;
      void once('survey', async () => show({ survey: await quietly(loadSurvey(order.id)) }));
    }, SURVEY_DELAY);
  }

  /** No other page draws the invitation, which comes only once. */
  function isOnRenewPage(order: OrderDetail) {
    const isSimRequest = isOrderOfGrantedSim(store.getState(), order.order_id);
    return choosePage(order, profile(), { isSimRequest, isReportedPaid: false }).page === 'renew';
  }

  const inviteToOtp = (order: OrderDetail) =>
    once('otp', async () => {
      const wasInvited = await asyncStore.get('otpStatus');
      if (isPutOff('otp')) return;
      if (wasInvited || !isOnRenewPage(order)) return askForSurvey(order);
      if (!profile().otpSetting) {
        Analytic.onLoadPopUpActivationSMSOTP();
        show({ isOtpInvitationOpen: true });
      }
      await asyncStore.set('otpStatus', 'opened');
    });

  const inviteToLink = (order: OrderDetail) =>
    once('link', async () => {
      if (isAnyGift(order) || hasBeenGrantedSim(store.getState()) || (await getPaymentConfirmationGift())) return;
      const wallets = (await quietly(briefly(getEwalletList()))) ?? {};
      const isLinkable =
        Object.hasOwn(wallets, paymentTypeOf(order)) && !Object.values(wallets).some(({ verified }) => verified);
      if (isLinkable && profile().isActivated && mayOffer('link')) {
        store.dispatch(showPopup(linkInvitationPopup));
      }
    });

  /** True when the order was bought for a reward: no other next step follows then. */
  async function leadBackToReward(order: OrderDetail) {
    if (!getStatusIsRenewal({ profile: profile(), orderDetail: order }) || !isPackageOrAddonOrder(order)) return false;
    const promo = await readRewardPromo();
    if (getStatusBssOrderId(order)) await once('promo', () => store.dispatch(offerRewardPromo(promo)));
    return promo.packageId !== undefined;
  }

  function initRewardedVideo() {
    if (!profile().isActivated || !isSwitchOn(store.getState().setting.featureStatus, 'ZOZE_REWARDED_VIDEO')) return;
    void once('video', () => openOfferVideo({ mayInvite: () => mayOffer('video') }));
  }

  async function closeOrder(order: OrderDetail) {
    if (!isFocus()) return;
    void once('gift', () => reportGift(order, profile()));
    await store.dispatch(clearDataOrder(order));
  }

  return {
    askForSurvey,
    stop: () => clearTimeout(surveyTimer),

    reportToMarketing: ({ id }: OrderDetail) =>
      once('marketing', async () => {
        if ((await getInsiderOrderId()) === String(id)) return;
        await setInsiderOrderId(String(id));
        if (profile().isActivated) insider.onPurchaseVodazo();
        else insider.purchaseRoduz();
      }),

    afterPaidFetch(order: OrderDetail) {
      initRewardedVideo();
      if (isFocus()) dynatrace.userSuccessPayment();
      return closeOrder(order);
    },

    async afterProvisioning(order: OrderDetail) {
      if (await leadBackToReward(order)) return;
      if (paymentTypeOf(order) === 'pulsa') return inviteToOtp(order);
      await inviteToLink(order);
      askForSurvey(order);
    },

    /** Answers whether the countdown is done with. */
    async afterPaidCheck(order: OrderDetail) {
      void once('purchase', () =>
        Analytic.onDidMountPaymentConfirmationPage({
          profile: profile(),
          orderDetail: order,
          paymentType: paymentTypeOf(order),
        }),
      );
      await closeOrder(order);
      if (await leadBackToReward(order)) return false;
      askForSurvey(order);
      return true;
    },
  };
}
