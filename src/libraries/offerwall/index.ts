import { NativeModules } from 'react-native';

interface PartnerAccount {
  init(partnerKey: string, sdkKey: string): Promise<unknown>;
  /** Rejects with "Not Authorized" while nobody is registered. */
  getUser(): Promise<unknown>;
  registerUser(id: string): Promise<unknown>;
  registerFcmKey(pushToken: string): Promise<unknown>;
}

interface PartnerModule extends PartnerAccount {
  getOffers(): Promise<string>;
  openRewardedVideo(): Promise<boolean | undefined>;
}

function partner(): PartnerModule {
  const linked: PartnerModule | undefined = NativeModules.KvMobileappPabbl;
  if (!linked) throw new Error('The native offerwall package is not linked');
  return linked;
}

export const offerwallAccount = (): PartnerAccount => partner();

export const getOffers = async (): Promise<{ offerWall?: unknown[] }> => JSON.parse(await partner().getOffers());

/** True only when the video was watched to its end. Rejects when none can be shown. */
export const openRewardedVideo = async () => Boolean(await partner().openRewardedVideo());
