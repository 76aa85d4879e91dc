export { getStatusAccountExpired as validateExpiredOrder } from '@/utils/orderStatus';

export const getStatusDraftOrderPickup = (draft: { pickup: unknown }) => draft.pickup !== null;

export const getStatusDraftOrderDelivery = (draft: { delivery: unknown }) => draft.delivery !== null;

export const getStatusOrderVodazo = (draft: { phone: unknown }) => draft.phone === null;
