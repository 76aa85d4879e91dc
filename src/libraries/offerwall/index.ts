import { NativeModules } from 'react-native';

interface PartnerAccount {
  init(partnerKey: string, sdkKey: string): Promise<unknown>;
  /** Rejects with "Not Authorized" while nobody is registered. */
  getUser(): Promise<unknown>;
  registerUser(id: string): Promise<unknown>;
  registerFcmKey(pushToken: string): Promise<unknown>;
  checkAdConsent(): Promise<unknown>;
}

interface PartnerModule extends PartnerAccount {
  getOffers(): Promise<string>;
  getOfferVideo(): Promise<string>;
  openOfferWallContent(): Promise<unknown>;
  openRewardedVideo(): Promise<boolean | undefined>;
  updateUserProfile(name: string, birthDate: string, gender: number, email: string): Promise<unknown>;
}

export type Offers = { offerWall?: unknown[] };

type PartnerProfile = { name: string; birthDate: string; gender?: number; email: string };

const findPartner = (): PartnerModule | undefined => NativeModules.KvMobileappPabbl;

function partner(): PartnerModule {
  const linked = findPartner();
  if (!linked) throw new Error('The native offerwall package is not linked');
  return linked;
}

export const hasOfferwall = () => Boolean(findPartner());

export const offerwallAccount = (): PartnerAccount => partner();

export const updateUserProfile = async ({ name, birthDate, gender, email }: PartnerProfile) =>
  partner().updateUserProfile(name, birthDate, gender ?? -1, email);

export const getOffers = async (): Promise<Offers> => JSON.parse(await partner().getOffers());

export const getVideoOffer = async (): Promise<unknown> => JSON.parse(await partner().getOfferVideo());

export const openOfferWallContent = async () => void (await partner().openOfferWallContent());

/** True only when the video was watched to its end. Rejects when none can be shown. */
export const openRewardedVideo = async () => Boolean(await partner().openRewardedVideo());
