/*
 * Asks for offers on Android only. A rejected request is logged and turned into undefined, so
 * callers get the same empty result in both cases.
 */
import { logFailure } from '@/components';
import { getOffers, getVideoOffer, isAndroid, type Offers } from '@/libraries';

const onAndroid = async <Answer>(ask: () => Promise<Answer>) =>
  isAndroid ? ask().catch(failure => void logFailure(failure)) : undefined;

/** Nothing on iOS or after a failure. */
export const getOfferData = () => onAndroid(getOffers);

export const getOfferVideo = () => onAndroid(getVideoOffer);

export const hasOffers = (offers?: Offers) => Boolean(offers?.offerWall?.length);
