import { isServersOwn } from '@/api/failures';
import { underCover } from '@/api/underCover';
import { BRIEF_WAIT, offeringRetry, showPopup } from '@/components';
import { getProfile } from '@/features/account/actions';
import { fetchOrderDetail } from '@/features/orders/actions';
import {
  getReferralContent,
  postValidateReferralBenefit,
  type ReferralBenefit,
} from '@/features/loyalty/referralActions';
import { AppGoBack, AppRouteNavigate, AppRouteReplace } from '@/navigation/reference';
import { setProfile } from '@/store/slices/profile';
import { clearReferralCode, dropReferralCode, setReferral } from '@/store/slices/referral';
import { doNothing } from '@/store/shapes';
import { store } from '@/store/store';
import type { RootState, Thunk } from '@/store/types';
import { complainTo } from '@/store/visits';
import { ACC_PENDING_PAYMENT } from '@/utils/constants';
import { hasPaidForSim } from '@/utils/orderStatus';
import { selectAcceptedReferral } from './invitation';
import { generateReferralCode, getReferralHistory } from './sharerActions';

const PER_PAGE = 10;

const loadOwnCode = (): Thunk => async dispatch => {
  try {
    await dispatch(getProfile());
    const code = await dispatch(generateReferralCode({ body: {} }));
    if (typeof code === 'string') dispatch(setProfile({ referralCode: code }));
  } catch (failure) {
    // The page itself tells of a lost line.
    if (isServersOwn(failure))
      dispatch(showPopup({ cause: 'referral code', failure, type: 'unknown', onPressLeft: AppGoBack }));
    throw failure;
  }
};

export const initReferralContent = (): Thunk<unknown> => (dispatch, getState) => {
  const { referral, profile } = getState();
  return Promise.all([
    !referral.cmsContent && dispatch(getReferralContent()),
    !profile.referralCode && dispatch(underCover(loadOwnCode())),
  ]);
};

export const loadHistoryPage =
  (page: number): Thunk<{ isLast: boolean }> =>
  async (dispatch, getState) => {
    const list = page === 1 ? [] : getState().referral.historyList;
    const refusal = await dispatch(getReferralHistory({ params: { per_page: PER_PAGE, page }, list }));
    if (refusal) throw refusal;
    const { historyList, lastPage } = getState().referral;
    return { isLast: page >= lastPage || historyList.length === list.length };
  };

const isStranger = ({ profile }: RootState) => Number(profile.id) === 0;

const showLandingFailure =
  ({ reason, retry }: { reason?: string; retry?: () => unknown }): Thunk =>
  async (dispatch, getState, visit) => {
    const leave = () => AppRouteNavigate(isStranger(getState()) ? 'ONBOARDING' : 'DASHBOARDIJOIN');
    const popup = showPopup({
      cause: 'landing page of a referral code',
      type: 'unknown',
      ...(reason && { title: 'popup.title.referralError', desc: reason, translate: false }),
      onPressLeft: leave,
      ...(retry && { ...offeringRetry(retry), rightButtonTitle: 'button.back', onPressRight: leave }),
    });
    // Without the invitation the page itself offers another try.
    if (retry) complainTo(visit, () => dispatch(popup));
    else dispatch(popup);
  };

const checkCode =
  (referral_code: string): Thunk<ReferralBenefit> =>
  async (dispatch, getState) => {
    // The next invitation has a check of its own.
    const isPending = () => getState().referral.code === referral_code;
    const benefit = await dispatch(postValidateReferralBenefit({ body: { referral_code } }));
    if (!isPending()) return benefit;
    const content = await dispatch(getReferralContent({ params: { benefit_type: benefit.benefit_type } }));
    if (typeof content !== 'string' && content?.is_expired === '1') dispatch(dropReferralCode(referral_code));
    else if (isPending()) dispatch(setReferral({ acceptedCode: referral_code, claimedCode: referral_code }));
    return benefit;
  };

/** Resolves with the code's benefit, or with nothing once it has told the newcomer why not. */
export const validateReferralCode =
  (retry: () => unknown): Thunk<ReferralBenefit | void> =>
  async (dispatch, getState) => {
    const { code } = getState().referral;
    if (!code) return dispatch(showLandingFailure({ reason: 'Invalid Referral Code' }));

    if (!getState().referral.cmsContent) {
      // The check brings the text that fits the code.
      await dispatch(underCover(getReferralContent({ timeout: BRIEF_WAIT })));
    }
    // Past the screen's dispatch: a code that is refused after the user has left must not reach their order either.
    const check = () => store.dispatch(checkCode(code));
    let benefit;
    try {
      benefit = await dispatch(getState().referral.cmsContent ? check : underCover(check));
    } catch (failure) {
      const reason = (failure as { message?: string } | undefined)?.message;
      const isRefused = !getState().referral.code;
      return dispatch(showLandingFailure(isRefused ? { reason } : { retry }));
    }
    if (!getState().referral.cmsContent) await dispatch(showLandingFailure({ retry }));
    return benefit;
  };

/**
 * For the packages. Takes up the bonus that was promised in an earlier run of the app, and checks a code of which nobody
 * knows yet whether it is good. Without an answer the code stays, and may still bring the bonus.
 */
export const takeUpInvitation = (): Thunk => async (dispatch, getState) => {
  const { referral } = getState();
  const code = referral.code || referral.claimedCode;
  if (!code) return;
  // The page promises the bonus also to whoever has left the invitation without claiming it.
  dispatch(setReferral({ code, claimedCode: code }));
  if (selectAcceptedReferral(getState())) return;

  await dispatch(checkCode(code)).catch(doNothing);
  if (referral.claimedCode !== code || getState().referral.claimedCode) return;
  const popup = showPopup({ title: 'popup.title.referralError', desc: 'popup.desc.referralVoid' });
  // Past the visit: whoever has gone on to the next pages orders without the bonus too. Who has left reads nothing.
  void dispatch(async () => store.dispatch(popup));
};

export const claimBonus = (): Thunk => async (dispatch, getState, visit) => {
  if (!isStranger(getState())) await dispatch(underCover(getProfile())).catch(() => {});
  if (!visit.isHere()) return;
  const { profile, referral, order } = getState();
  const { code } = referral;
  if (hasPaidForSim(profile)) {
    dispatch(clearReferralCode());
    // The home page beneath has loaded the order, which may have brought this very bonus.
    if (code && order.detail?.referral_code === code) return AppGoBack();
    return void dispatch(
      showPopup({ title: 'popup.title.referralError', desc: 'popup.desc.referralFirstOrder', onPressLeft: AppGoBack }),
    );
  }

  if (code) dispatch(setReferral({ claimedCode: code }));
  if (profile.accountStatus !== ACC_PENDING_PAYMENT) return AppRouteReplace('CHOOSEPACKAGE');
  const waiting = code && (await dispatch(underCover(fetchOrderDetail({ headers: { order_type: '' } }))));
  // The order may have come by this code.
  if (!waiting || waiting.referral_code === code) return AppGoBack();
  dispatch(
    showPopup({
      type: 'reminder',
      title: 'popup.title.referralKept',
      desc: 'popup.desc.referralKept',
      onPressLeft: AppGoBack,
    }),
  );
};
