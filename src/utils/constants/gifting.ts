export const SEND_GIFT = 'Send';
export const REQUEST_GIFT = 'Request';

export const MAX_REQ_PER_DAY = 'maximumRequestPerDay';
export const MAX_REQ_TO_THIS_NUM = 'maximumRequestedToThisNum';
export const ALREADY_REQ_TO_THIS_NUM = 'alreadyRequestToThisNum';

export const PAID_ORDER_REQUEST_GIFT = 'paid';
export const OPEN_ORDER_REQUEST_GIFT = 'open';
export const EXPIRED_ORDER_REQUEST_GIFT = 'expired';
export const PENDING_ORDER_REQUEST_GIFT = 'pending';
export const REJECTED_ORDER_REQUEST_GIFT = 'reject';
export const SUCCESS_RECEIVE_GIFT = 'receive_gift';
export const SUCCESS_SEND_GIFT = 'success_send_gift';
export const SUCCESS_REQUEST_GIFT = 'success_request_gift';
export const SUCCESS_REQUEST_GIFT_PAID = 'success_request_gift_paid';
