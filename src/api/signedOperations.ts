import { build } from '@/config/build';
import { endpoints, type OperationName } from './endpoints';
import type { RequestPayload } from './types';

interface Signing {
  sealsBody?: boolean;
  /** What the signature covers, where that is not the operation's own path. */
  exam?: (payload: RequestPayload) => string;
}

const signedOperations: { [Name in OperationName]?: Signing } = {
  getOTP: {},
  sendOTP: {},
  postEnrichment: { exam: () => build.ENDPOINT_ENRICHMENT_LOGIN },
  getLoyaltyProfile: {},
  getPhoneNumberData: {},
  customNumber: { exam: ({ path }) => `${build.ENDPOINT_CUSTOMNUMBER_CUSTOMISE}/${path}` },
  getLboCampaignRoduz: {},

  createOrder: { sealsBody: true },
  postCreateOrderPickup: { sealsBody: true },
  postGiftOrder: { sealsBody: true },
  postOrderRequestGift: { sealsBody: true, exam: () => build.ENDPOINT_GIFT_ORDER },
  createOrderNewSIM: { sealsBody: true },
  createOrderNewSIMPickUp: { sealsBody: true },
  createOrderNewSIMActiveUser: { sealsBody: true },
  createOrderNewSIMPickUpActiveUser: { sealsBody: true },
  registrationSim: { sealsBody: true },
  updateNikNokk: { sealsBody: true },
  unRegistrationSim: { sealsBody: true },
  referralRedeem: { sealsBody: true },
  redeemReward: { sealsBody: true },
  getLboCampaignVodazo: { sealsBody: true },
};

/** Asks for the signature that the server expects of this operation, so that no caller can forget it. */
export function withSigning(operation: OperationName, payload: RequestPayload): RequestPayload {
  const signing = signedOperations[operation];
  const { key } = endpoints[operation];
  if (!signing || !key) return payload;
  const exam = signing.exam?.(payload) ?? build[key];
  return { isCalculateHash: true, isCalculate: signing.sealsBody, exam, ...payload };
}
