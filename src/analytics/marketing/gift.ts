/*
 * Reports a sent gift, renaming the caller's camel case ids to snake case parameters.
 */
import { taggedFrom } from './rows';

export const insiderGift = {
  onLoadSucessSendGift: taggedFrom('sendgift_success', { sender_id: 'senderId', order_id: 'orderId' }),
};
