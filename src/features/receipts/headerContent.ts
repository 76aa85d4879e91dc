/*
 * Maps the facts of an order to what its header shows, without drawing anything. `headerContent`
 * chooses by status and builds each result from small shared pieces: a band, a status word and a
 * label. Later spreads win over earlier ones, so their order counts. `HeaderPayment` reads the
 * result, where an undefined `failure` means that the amount is shown and an undefined `body` that
 * there is no lower row.
 */
import { Color, type PictureKey } from '@/components';
import type { TextKey } from '@/languages/types';
import {
  EXPIRED_ORDER_REQUEST_GIFT,
  REJECTED_ORDER_REQUEST_GIFT,
  REQUEST_GIFT,
  SUCCESS_RECEIVE_GIFT,
  SUCCESS_REQUEST_GIFT,
  SUCCESS_REQUEST_GIFT_PAID,
  SUCCESS_SEND_GIFT,
} from '@/utils/constants/gifting';
import { BOOTH, INDOMARET_HUB, INDOMARET_POINT } from '@/utils/constants/orders';
import {
  PAYMENT_FAILED,
  PAYMENT_INDOMARET_MAINTENANCE,
  PAYMENT_PENDING,
  PAYMENT_PROCESSING,
  PAYMENT_SUCCESS,
} from '@/utils/constants/payment';

export type HeaderFacts = {
  status?: string;
  /** Null for one that nobody knows. */
  totalAmount?: number | string | null;
  /** The message of an expired gift request. Any value also puts `bodyTitle` in the place of the usual failure line. */
  failedDesc?: TextKey | null;
  /**
   * Used only when `failedDesc` is given, and then in the place of the amount.
   */
  bodyTitle?: TextKey | '' | null;
  isRenew?: boolean;
  planType?: string | null;
  pickupType?: string | null;
  isMonthversary?: boolean;
  isRequestNewSim?: boolean;
  /** What somebody can do who has not paid, while no payment has arrived. */
  ifUnpaid?: 'orderAgain' | 'changeMethod';
};

export type HeaderBody = {
  picture: PictureKey;
  /** "deadline" shows the time to pay by, where the others greet the user and tell the message. */
  message: TextKey | 'deadline' | null;
  label: TextKey;
  word: TextKey;
  ink: string;
};

export type HeaderContent = {
  color: string;
  badge: PictureKey;
  title: TextKey;
  /** Stands in the place of the amount. */
  failure?: TextKey | '' | null;
  body?: HeaderBody;
};

/**
 * The bands hold colour and badge alone, so that each status can add its own title and body.
 */
const paidBand = { color: Color.skyBlue100, badge: 'img-payment-success' } as const;
const waitingBand = { color: Color.freshOrange100, badge: 'img-circle-pending-payment' } as const;
const failedBand = { color: Color.grey100, badge: 'img-circle-fail-payment' } as const;

// A shade darker than the bands, to be read on white.
const paid = { word: 'paymentConfirmation.status.success', ink: Color.skyBlue125 } as const;
const waiting = { word: 'paymentConfirmation.status.pending', ink: Color.freshOrange125 } as const;
const failed = { word: 'paymentConfirmation.status.failed', ink: Color.red } as const;

const ofPayment = { label: 'paymentConfirmation.text.paymentStatus' } as const;
const ofRequest = { label: 'paymentConfirmation.text.requestStatus' } as const;
/**
 * 'deadline' is a marker and not a text key: the header compares against it and prints the time
 * instead.
 */
const deadline = { ...ofPayment, picture: 'img-boy-with-bell', message: 'deadline' } as const;

/**
 * Tells a buyer who has paid what comes next. The first match wins, so a renewal gets its renewal
 * text even if a pickup type is set, and an order with no known pickup type is told that the SIM
 * will be sent.
 */
function whatFollows({ isMonthversary, isRenew, planType, pickupType }: HeaderFacts) {
  const notice = (message: TextKey, picture: PictureKey = 'img-boy-with-bell') => ({ message, picture });
  if (isMonthversary) return notice('paymentConfirmation.success.monthversary');
  if (isRenew) {
    // Limits the key to the three that exist: 'credit' gives `renewal.credit`, while null or any
    // other plan type gives `renewal.package`.
    const kind = planType === 'credit' || planType === 'goods' ? planType : 'package';
    return notice(`paymentConfirmation.success.renewal.${kind}`);
  }
  if (pickupType === INDOMARET_HUB || pickupType === INDOMARET_POINT)
    return notice('paymentConfirmation.text.pickupIndomaret', 'img-tall-boy-with-sim');
  if (pickupType === BOOTH) return notice('paymentConfirmation.text.pickupBooth', 'img-tall-boy-with-sim');
  return notice('paymentConfirmation.text.willSendSIM');
}

/**
 * The four gift successes differ only in picture and in the ending of two keys: 'Send' gives
 * `titleSend` and `bodyTitleSend`. A new kind therefore needs both texts.
 */
const gift = (kind: 'Send' | 'RequestPaid' | 'Receive' | 'Request', picture: PictureKey): HeaderContent => ({
  ...paidBand,
  title: `gift.statusPage.successPage.title${kind}`,
  body: { ...ofRequest, ...paid, picture, message: `gift.statusPage.successPage.bodyTitle${kind}` },
});

export function headerContent(facts: HeaderFacts): HeaderContent {
  const { status, totalAmount, failedDesc = null, bodyTitle = '', isRequestNewSim } = facts;
  // Computed for every status but returned only by those with a failed band, since a defined
  // `failure` would hide the amount. A missing `failedDesc` becomes null through its default and
  // leads to the usual line.
  const failure = failedDesc === null ? 'paymentConfirmation.failed.desc' : bodyTitle;
  // The total may be a number or a string, so it is converted first: '0' counts as free and
  // '25000' does not.
  const isFreeSim = isRequestNewSim && !Number(totalAmount);
  const paidTitle = isFreeSim ? 'paymentConfirmation.success.changeSim' : 'paymentConfirmation.success.title';
  // Shared by rejected and expired gift requests. `message` goes into the body, while `failure`
  // stands in the band, so both can show at once.
  const unanswered = (message: TextKey | null): HeaderContent => ({
    ...failedBand,
    title: 'paymentConfirmation.expired.title',
    failure,
    body: { ...ofRequest, ...failed, picture: 'img-payment-failed-small', message },
  });

  switch (status) {
    case PAYMENT_PENDING:
      return {
        ...waitingBand,
        title: 'paymentConfirmation.label.successCreateOrder',
        body: { ...deadline, ...waiting },
      };
    case PAYMENT_PROCESSING:
      // `ifUnpaid` changes both title and message, which must agree: 'orderAgain' gives the "not
      // arrived" title with `notArrived.orderAgain`, and without it both speak of processing.
      return {
        ...waitingBand,
        title: facts.ifUnpaid ? 'paymentConfirmation.notArrived.title' : 'paymentConfirmation.processing.title',
        body: {
          ...ofPayment,
          ...waiting,
          picture: 'img-boy-with-bell',
          message: facts.ifUnpaid
            ? `paymentConfirmation.notArrived.${facts.ifUnpaid}`
            : 'paymentConfirmation.processing.desc',
        },
      };
    case PAYMENT_SUCCESS:
      // `whatFollows` adds the picture and message that the other two pieces lack.
      return { ...paidBand, title: paidTitle, body: { ...ofPayment, ...paid, ...whatFollows(facts) } };
    case PAYMENT_FAILED:
      // No body here, so the header ends with the band and the page itself fills the rest.
      return { ...failedBand, title: 'paymentConfirmation.failed.title', failure };
    case PAYMENT_INDOMARET_MAINTENANCE:
      return {
        ...failedBand,
        title: 'paymentConfirmation.indomaretMaintenance.title',
        failure: 'paymentConfirmation.indomaretMaintenance.desc',
      };
    case SUCCESS_SEND_GIFT:
      return gift('Send', 'img-payment-gift-send');
    case SUCCESS_REQUEST_GIFT_PAID:
      return gift('RequestPaid', 'img-payment-gift-man');
    case SUCCESS_RECEIVE_GIFT:
      return gift('Receive', 'img-payment-gift-man');
    case SUCCESS_REQUEST_GIFT:
      return gift('Request', 'img-payment-gift-request');
    case REQUEST_GIFT:
      return {
        ...waitingBand,
        title: 'paymentConfirmation.label.requestGift',
        body: {
          ...ofRequest,
          ...waiting,
          picture: 'img-payment-gift-request',
          message: 'gift.statusPage.gotRequestGift.title',
        },
      };
    case REJECTED_ORDER_REQUEST_GIFT:
      // A rejection always has a message: the given one, or else the standard text.
      return unanswered(failedDesc ?? 'gift.statusPage.reject.user');
    case EXPIRED_ORDER_REQUEST_GIFT:
      // Unlike a rejection this has no standard text, so the message may be null.
      return unanswered(failedDesc);
    default:
      // `ink` has to follow the spread of `paid`, whose own ink would otherwise win.
      return { ...paidBand, title: paidTitle, body: { ...deadline, ...paid, ink: waiting.ink } };
  }
}
