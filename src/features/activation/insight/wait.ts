import { Analytic } from '@/analytics/Analytic';
import { insider } from '@/analytics/insider';
import { isRecord } from '@/api/answers';
import { markSession } from '@/api/staleRequests';
import { showPopup } from '@/components';
import { getProfile } from '@/features/account/actions';
import { showRoduzLegacyErrorPopup, type LegacyErrorType } from '@/features/auth/legacyErrorPopup';
import { leaveAccount } from '@/features/auth/signOut';
import { transformTicketItem, type ServerTicket } from '@/features/tickets/records';
import { AppRouteNavigate } from '@/navigation/reference';
import { clearTemporaryIdentity, INSIGHT, setInsightType, type InsightType } from '@/store/slices/insight';
import { clearPopUp } from '@/store/slices/popup';
import { setOfflineNoticeStatus } from '@/store/slices/setting';
import { setTicketDetail } from '@/store/slices/ticket';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import { inSilence } from '@/store/visits';
import { ACC_PAID, ACC_PENDING_ACTIVATION, HEADER_X_API_KEY } from '@/utils/constants';
import { clearMultipleDataFromLocalStorage } from '@/utils/storage';
import { getIsTrue, handleAsync } from '@/utils/values';
import { postReRegistration } from '../actions';
import { identityRefusedPopup } from '../popups';
import { findSimOrder } from './joinOrder';
import { insightTypeOf, isActivationOpen, offersActivation } from './rule';
import { openInsightChat, resetToDashboard } from './steps';

const BUDGET = 300_000;
const PAUSE = 5000;
const LATE_PAUSES = { shortest: 30_000, longest: BUDGET };
const TIME_TO_ARRIVE = 30_000;

export type Notice = LegacyErrorType | 'identity-refused';

export type WaitStatus = {
  endsAt?: number;
  /** With what a legacy wait has ended without an activation. Its card stays. */
  endedWith?: Notice;
  /** The registration seems never to have arrived. The wait goes on, for a server that is slow to tell. */
  canRegisterAgain?: boolean;
  /** The count has run out, but the network may still be at it. */
  isLate?: boolean;
};

const refusals = new Map<string, Notice>([
  ['300002', 'identity-refused'],
  ['ERRLG005', 'expired-token'],
  ['ERRLG023', 'expired-token'],
  ['ERRLG021', 'ktp-error'],
  ['ERRLG025', 'failed-sim'],
  ['ERRLG030', 'failed-activation'],
  ['ERRLG031', 'expired-sim'],
  ['ERRLG036', 'check-ticket-status'],
]);

const setType = (type: InsightType) => store.dispatch(setInsightType(type));

function reportCompletion(previous: InsightType, type: InsightType) {
  const { isActivated, id } = store.getState().profile;
  if (!isActivationOpen(previous) || type !== INSIGHT.DEFAULT || !isActivated) return;
  void Analytic.CompleteRegistration();
  void insider.activateSimCard(id);
}

function noteActiveLine() {
  if (getIsTrue(store.getState().order.detail?.is_lbo)) void Analytic.ActivateSimCardLBO();
  store.dispatch(setOfflineNoticeStatus(true));
  setType(INSIGHT.DEFAULT);
}

function showLegacySuccess() {
  void handleAsync(clearMultipleDataFromLocalStorage(['accountStatus']));
  store.dispatch(setOfflineNoticeStatus(true));
  store.dispatch(clearTemporaryIdentity());
  setType(INSIGHT.SUCCESS_ACTIVATION_RODUZ_LEGACY);
}

const leaveToOnboarding = () => handleAsync(store.dispatch(leaveAccount()));

export function openIdentityForm() {
  // Whoever backs out of the form needs a card that leads into it again.
  setType(INSIGHT.IDENTITY_REGISTRATION);
  AppRouteNavigate('IDENTITYREGISTRATION', { isSetTemporaryIdentity: true });
}

export function openChat() {
  setType(INSIGHT.FAILED_SIM_RODUZ_LEGACY);
  void store.dispatch(openInsightChat('10'));
}

export function openTicket() {
  setType(INSIGHT.PENDING_ACTIVATION_RODUZ_LEGACY);
  AppRouteNavigate('TICKETDETAIL', { isFromActivationRoduzLegacy: true });
}

/** Only the order tells so. A card that is about an activation under way stays. */
const hasPickupLapsed: Thunk<boolean> = async (dispatch, getState) => {
  if (!offersActivation(getState().insight.type)) return false;
  const [order] = await handleAsync(dispatch(findSimOrder()));
  return !!order && !offersActivation(insightTypeOf(getState(), order));
};

/**
 * Follows the insight type and waits for the line to become active. Unlike the kit's polling it goes on under other
 * screens; only its popups and the way to the active line's home page wait for the focus.
 */
export function createActivationWait(onStatus: (status: WaitStatus) => void) {
  let status: WaitStatus = {};
  let run: { hasSessionEnded: () => boolean } | undefined;
  let nextRound: ReturnType<typeof setTimeout> | undefined;
  let timeUp: ReturnType<typeof setTimeout> | undefined;
  let unsubscribe: (() => void) | undefined;
  let hasFocus = false;
  let due: Notice | undefined;
  let isActive = false;
  /** From which the card was made. A wait begins without one. */
  let accountStatus: string | undefined;
  let onlyPaidSince: number | undefined;

  const publish = (next: WaitStatus) => onStatus((status = next));
  const hasTimeLeft = () => status.endsAt === undefined || Date.now() < status.endsAt;

  /** It grows: who has waited for an hour gains nothing from every half a minute, and a return to the app asks at once. */
  function pause() {
    if (hasTimeLeft()) return PAUSE;
    const lateness = Date.now() - Number(status.endsAt);
    return Math.min(Math.max(lateness, LATE_PAUSES.shortest), LATE_PAUSES.longest);
  }

  function halt() {
    run = undefined;
    clearTimeout(nextRound);
    clearTimeout(timeUp);
  }

  function startCount(onTimeUp?: () => void) {
    if (status.endsAt !== undefined) return;
    publish({ endsAt: Date.now() + BUDGET });
    if (onTimeUp) timeUp = setTimeout(onTimeUp, BUDGET);
  }

  function begin(round: () => Promise<void>, delay = 0) {
    halt();
    run = { hasSessionEnded: markSession() };
    due = undefined;
    accountStatus = undefined;
    onlyPaidSince = undefined;
    publish({});
    if (delay) nextRound = setTimeout(round, delay);
    else void round();
  }

  /** Resolves with nothing when the wait was ended or replaced meanwhile. */
  async function ask<Answer>(request: Thunk<Answer>) {
    const own = run;
    const isCurrent = () => run === own && own?.hasSessionEnded() === false;
    if (!isCurrent()) return undefined;
    // A round that fails is followed by another, so there is nothing to tell.
    const [answer, failure] = await handleAsync(store.dispatch(inSilence(request)));
    return isCurrent() ? { answer, failure } : undefined;
  }

  function noteStatus(answered: string) {
    accountStatus = answered;
    if (!store.getState().insight.registration.isUnanswered) return;
    onlyPaidSince = accountStatus === ACC_PAID ? (onlyPaidSince ?? Date.now()) : undefined;
    const canRegisterAgain = onlyPaidSince !== undefined && Date.now() - onlyPaidSince >= TIME_TO_ARRIVE;
    if (canRegisterAgain !== (status.canRegisterAgain ?? false)) publish({ ...status, canRegisterAgain });
  }

  /** The server may tell of a refusal by the account's status alone. */
  function endCount() {
    const isLate = accountStatus === undefined || accountStatus === ACC_PENDING_ACTIVATION;
    if (!isLate) halt();
    publish({ ...status, isLate });
    setType(INSIGHT.FAILED_ACTIVATION);
  }

  async function pollProfile() {
    const outcome = await ask(getProfile());
    if (!outcome) return;
    if (outcome.answer?.isActivated) {
      halt();
      noteActiveLine();
      isActive = true;
      if (hasFocus) resetToDashboard();
      return;
    }
    startCount(endCount);
    if (outcome.answer) noteStatus(outcome.answer.accountStatus);
    // Only here, after a look: all timers of a phone that has slept for hours are due at once.
    if (!hasTimeLeft()) endCount();
    if (run) nextRound = setTimeout(pollProfile, pause());
  }

  async function reRegister() {
    if (!hasTimeLeft()) return endWith('refresh-activation');
    startCount();
    const body = { service_id: store.getState().profile.phone };
    const sent = await ask(postReRegistration({ headers: { 'x-api-key': HEADER_X_API_KEY }, body }));
    if (!sent) return;

    if (sent.answer) {
      const fetched = await ask(getProfile());
      if (!fetched) return;
      accountStatus = fetched.answer?.accountStatus;
      if (fetched.answer?.isActivated) {
        halt();
        return showLegacySuccess();
      }
    } else if (isRecord(sent.failure)) {
      const { result_code: code, data } = sent.failure;
      const notice = refusals.get(String(code));
      if (notice === 'check-ticket-status' && isRecord(data))
        store.dispatch(
          setTicketDetail(transformTicketItem(data as ServerTicket, store.getState().profile.languagePreference)),
        );
      if (notice) return endWith(notice);
    }
    nextRound = setTimeout(reRegister, PAUSE);
  }

  const waysOut: Partial<Record<Notice, () => unknown>> = {
    'refresh-activation': () => begin(reRegister),
    'expired-token': leaveToOnboarding,
    'ktp-error': openIdentityForm,
    'failed-sim': openChat,
    'check-ticket-status': openTicket,
  };

  function showDue() {
    const notice = due;
    if (!notice || !hasFocus) return;
    const wayOut = waysOut[notice];
    // A popup that leads on is the card's only button, so it comes back with the focus.
    if (!wayOut) due = undefined;
    if (notice === 'identity-refused') return void store.dispatch(identityRefusedPopup());
    showRoduzLegacyErrorPopup({
      type: notice,
      reqSetPopUp: popup => store.dispatch(showPopup(popup)),
      onPressLeft: wayOut,
      onPressClose: wayOut,
    });
  }

  function endWith(notice: Notice) {
    halt();
    publish({ endsAt: Date.now(), endedWith: notice });
    due = notice;
    showDue();
  }

  function startFor(type: InsightType) {
    if (type === INSIGHT.PENDING_ACTIVATION) begin(pollProfile);
    if (type === INSIGHT.PENDING_ACTIVATION_RODUZ_LEGACY) begin(reRegister, PAUSE);
  }

  function follow(previous: InsightType, type: InsightType) {
    reportCompletion(previous, type);
    if (type === INSIGHT.CHECK_TICKET_DETAIL_RODUZ_LEGACY) return endWith('check-ticket-status');
    if (type === INSIGHT.FAILED_SIM_RODUZ_LEGACY) {
      if (previous !== INSIGHT.PENDING_ACTIVATION_RODUZ_LEGACY) endWith('failed-sim');
      return;
    }
    if (previous === INSIGHT.CHECK_TICKET_DETAIL_RODUZ_LEGACY && type === INSIGHT.PENDING_ACTIVATION_RODUZ_LEGACY)
      return;
    due = undefined;
    startFor(type);
  }

  /** The pauses of a late activation are long, and the phone may have been without a connection. */
  function lookAgain() {
    if (!run || !status.isLate) return;
    clearTimeout(nextRound);
    run = { ...run };
    void pollProfile();
  }

  return {
    open() {
      let known = store.getState().insight;
      unsubscribe = store.subscribe(() => {
        const previous = known;
        known = store.getState().insight;
        if (known.type !== previous.type) follow(previous.type, known.type);
        else if (known.registration !== previous.registration) startFor(known.type);
      });
    },

    /** The type outlives a screen, so a start can find it pending already and change nothing. */
    resume() {
      if (run) return;
      const { insight, profile } = store.getState();
      accountStatus = profile.accountStatus;
      startFor(insight.type);
    },

    lookAgain,

    /** Resolves with whether the account calls for another card. A running wait finds that out by itself. */
    findNews: (): Thunk<boolean> => async dispatch => {
      if (run) return false;
      const known = accountStatus;
      const profile = await dispatch(getProfile());
      if (run) return false;
      accountStatus = profile.accountStatus;
      const hasNewStatus = known === undefined ? profile.isActivated : accountStatus !== known;
      const isNews = hasNewStatus || (await dispatch(hasPickupLapsed));
      // The refusal that this return has brought back is out of date.
      if (isNews && status.endedWith) dispatch(clearPopUp());
      return isNews;
    },

    setFocus(isFocused: boolean) {
      hasFocus = isFocused;
      if (!hasFocus) return;
      if (isActive) return resetToDashboard();
      showDue();
      lookAgain();
    },

    /** Before a link that is tapped on another screen, which may be for an active line only. */
    async goHomeIfActive() {
      if (isActive) resetToDashboard();
    },

    close() {
      unsubscribe?.();
      due = undefined;
      halt();
    },
  };
}
