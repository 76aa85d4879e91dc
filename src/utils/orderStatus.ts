import { ACC_ACTIVATED, ACC_PAID, ACC_PENDING_ACTIVATION, ACC_PENDING_PAYMENT } from './constants/account';
import { REQUEST_GIFT } from './constants/gifting';
import { ADDON, ALFATREX, BOOTH, CREDIT, INDOMARET, MONTHVERSARY, PACKAGE } from './constants/orders';
import {
  PAYMENT_FAILED,
  PAYMENT_JENIUS,
  PAYMENT_OFFLINE,
  PAYMENT_PENDING,
  PAYMENT_SUCCESS,
  PAYMENT_STATUS,
} from './constants/payment';
import { dayjs } from './time';
import { isEmpty } from './values';

// The server says "none" with null. An absent field says nothing, and the tests below keep the two apart.
type Detail = Partial<
  Record<`is_${'autorenewal' | 'flash_sale' | 'gifting' | 'adjust_event'}` | 'voucher', unknown> &
    Record<
      'msisdn' | 'bss_order_id' | 'shipping_type' | `payment_${'type' | 'status' | 'description'}`,
      string | null
    > & {
      order_id: string;
      countdown: number;
      items: { plan_type: string }[];
      payment: { payment_type: string }[];
      gift: { gift_type?: string } | null;
      order_shipping: { status?: string | null; pickup_date?: string | null };
    }
> | null;
type Profile = { accountStatus?: string | null } | null;
type WithOrderId = { orderId?: string; order_id?: string } | null;

const lower = (text?: string | null) => text?.toLowerCase() ?? '';

const isSet = (flag: unknown) => !isEmpty(flag);

const hasStatus = (profile: Profile | undefined, ...statuses: string[]) =>
  statuses.includes(profile?.accountStatus ?? '');

export const getStatusGuestMode = (profile?: Profile) => hasStatus(profile, 'guest');

export const getStatusActiveUser = (profile?: Profile) => hasStatus(profile, ACC_ACTIVATED);

export const getStatusForRequestSim = (profile?: Profile) => hasStatus(profile, 'pending', ACC_ACTIVATED);

export const getStatusAccountExpired = (profile?: Profile) => hasStatus(profile, 'expired_order', 'expired_number');

/** The card of the first order is on its way, or in use. */
export const hasPaidForSim = (profile: Profile) => hasStatus(profile, ACC_PAID, ACC_PENDING_ACTIVATION, ACC_ACTIVATED);

/** A referral bonus goes into a first order, so it is too late once that order is placed. */
export const isAllowToOpenReferral = (profile: Profile) =>
  !hasStatus(profile, ACC_PAID, ACC_ACTIVATED, ACC_PENDING_PAYMENT);

/** A join order carries the chosen number; the server sends null for an order on the active one. */
export const getStatusRoduz = (detail?: { msisdn?: unknown } | null) => Boolean(detail) && detail?.msisdn !== null;

export const getStatusIsRenewal = ({ profile, orderDetail }: { profile?: Profile; orderDetail?: Detail }) =>
  orderDetail?.msisdn === null || getStatusActiveUser(profile);

export const getStatusAutoRenewal = (detail?: Detail) => isSet(detail?.is_autorenewal);

export const getOrderFlashSale = (detail?: Detail) => isSet(detail?.is_flash_sale);

const idContains = (order: WithOrderId | undefined, mark: string) =>
  [order?.orderId, order?.order_id].some(id => id?.includes(mark));

export const getStatusOrderGift = (order?: WithOrderId) => idContains(order, 'GF-');

export const getStatusRequestGiftById = (order?: WithOrderId) => idContains(order, 'RG-');

export const getStatusRequestGift = (detail?: Detail) => detail?.gift?.gift_type === REQUEST_GIFT;

/** Whether the gift, or the gift that was asked for, is this user's. */
export const isRecipient = (
  order: { gift?: { b_party_msisdn?: string | null } | null } | null,
  { phone }: { phone?: string | null },
) => Boolean(phone) && order?.gift?.b_party_msisdn === phone;

export const getStatusOrderDetailGift = (detail?: Detail) => isSet(detail?.is_gifting);

export const getStatusRequestSimActiveUser = (detail?: Detail) => lower(detail?.order_id).includes('ca-');

export const getStatusBssOrderId = (detail?: Detail) =>
  Boolean(detail) && detail?.bss_order_id !== null && detail?.bss_order_id !== '';

export const getStatusAdjustEvent = (detail?: Detail) => detail?.is_adjust_event === 1;

export const getStatusCountdownAvailable = (detail?: Detail) => Number(detail?.countdown) > 0;

export const getStatusOrderVoucherPayment = (detail?: Detail) => !isEmpty(detail?.voucher);

const hasItemOf = (detail: Detail | undefined, ...types: string[]) =>
  detail?.items?.some(item => types.includes(lower(item.plan_type))) ?? false;

export const isCreditOnOrder = (detail?: Detail) => hasItemOf(detail, CREDIT);

export const isPackageOrAddonOrder = (detail?: Detail) => hasItemOf(detail, PACKAGE, ADDON);

const firstItemType = (detail?: Detail) => lower(detail?.items?.[0]?.plan_type);

export const getStatusVoucherReferral = (detail?: Detail) =>
  [firstItemType(detail), lower(detail?.payment_type)].some(type => type.includes('referral'));

export const getStatusIsRewardMonthversary = (detail?: Detail) => firstItemType(detail).includes(MONTHVERSARY);

export const getOrderPaymentType = (detail?: Detail) => lower(detail?.payment?.at(-1)?.payment_type);

export const isCalledPaid = (detail?: Detail) => detail?.payment_status === PAYMENT_STATUS.paid;

export const isCalledPending = (detail?: Detail) => detail?.payment_status === PAYMENT_STATUS.pending;

/** By the server itself. An order that has no status yet may pass for failed too. */
export const isCalledFailed = (detail?: Detail) => detail?.payment_status === PAYMENT_STATUS.failed;

export const getStatusPaymentSuccess = (detail?: Detail) =>
  isCalledPaid(detail) && lower(detail?.payment_description).includes(PAYMENT_SUCCESS);

export const getStatusPendingPayment = (detail?: Detail) =>
  isCalledPending(detail) && lower(detail?.payment_description).includes(PAYMENT_PENDING);

export const getStatusPendingDanaPayment = (detail?: Detail) =>
  isCalledPending(detail) && detail?.payment_type === 'Dana';

export function getStatusPaymentFailed(detail?: Detail) {
  if (isCalledFailed(detail)) return detail?.payment_description === PAYMENT_FAILED;
  const hasNoOutcome = isCalledPending(detail) && detail?.payment_description === null;
  return hasNoOutcome && getOrderPaymentType(detail) !== PAYMENT_JENIUS;
}

/** The bare status of a payment by DANA that waits reads "failed" too. */
export const hasPaymentEndedUnpaid = (detail?: Detail) =>
  getStatusPaymentFailed(detail) && !getStatusPendingDanaPayment(detail);

export const getStatusIsPaymentOffline = (detail?: Detail) => getOrderPaymentType(detail) === PAYMENT_OFFLINE;

export const getStatusPaidEcommerce = (detail?: Detail) => detail?.shipping_type === 'ecommerce';

export const getStatusPickupBooth = (detail?: Detail) => lower(detail?.shipping_type).includes(BOOTH);

export const getStatusPickUpIndomaret = (detail?: Detail) => detail?.shipping_type?.split('-')[0] === INDOMARET;

export const getStatusPickUpAlfamart = (detail?: Detail) => detail?.shipping_type === ALFATREX;

export function getStatusPendingCourier(detail?: Detail) {
  const isPickup = [getStatusPickupBooth, getStatusPickUpIndomaret, getStatusPickUpAlfamart].some(is => is(detail));
  if (!detail?.order_shipping || isPickup) return false;
  return !['sla', 'delivered'].includes(lower(detail.order_shipping.status));
}

const alfamart = { isChain: getStatusPickUpAlfamart, collected: 'POD', lapsed: ['D20', 'P10'], window: 3 };
const indomaret = { isChain: getStatusPickUpIndomaret, collected: 'DOP', lapsed: ['RTS'], window: 10 };

const hasLapsed = ({ isChain, lapsed }: typeof alfamart, detail?: Detail) =>
  isChain(detail) && lapsed.includes(detail?.order_shipping?.status ?? '');

function isWaiting(chain: typeof alfamart, detail?: Detail) {
  const shipping = detail?.order_shipping;
  if (!chain.isChain(detail) || shipping?.status === chain.collected || hasLapsed(chain, detail)) return false;
  const date = shipping?.pickup_date?.match(/^(\d{4})-(\d{2})-(\d{2})/);
  if (!date) return false;
  // A calendar day of the phone, not a moment in Jakarta.
  const day = dayjs(new Date(Number(date[1]), Number(date[2]) - 1, Number(date[3])));
  return day.diff(dayjs().startOf('day'), 'day') <= chain.window;
}

export const getStatusPendingPickupAlfamart = (detail?: Detail) => isWaiting(alfamart, detail);

export const getStatusExpiredPickupAlfamart = (detail?: Detail) => hasLapsed(alfamart, detail);

export const getStatusPendingPickupIndomaret = (detail?: Detail) => isWaiting(indomaret, detail);

export const getStatusExpiredPickupIndomaret = (detail?: Detail) => hasLapsed(indomaret, detail);
