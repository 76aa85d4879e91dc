import { NativeModules } from 'react-native';

interface PartnerModule {
  getOffers(): Promise<string>;
  openRewardedVideo(): Promise<boolean | undefined>;
}

function partner(): PartnerModule {
  const linked: PartnerModule | undefined = NativeModules.KvMobileappPabbl;
  if (!linked) throw new Error('The native offerwall package is not linked');
  return linked;
}

export const getOffers = async (): Promise<{ offerWall?: unknown[] }> => JSON.parse(await partner().getOffers());

/** True only when the video was watched to its end. Rejects when none can be shown. */
export const openRewardedVideo = async () => Boolean(await partner().openRewardedVideo());
