import type { Thunk } from '@/store/types';
import { getVersionFromStorage } from '@/utils/storage';
import { checkNewVersion } from '@/utils/versions';

/** Answers whether the news of this version are still to be told. */
export const getNewVersionChangelog = (): Thunk<boolean> => async (_, getState) => {
  const acknowledged = await getVersionFromStorage();
  const { setting, profile } = getState();
  const news = setting.changelog?.[profile.languagePreference];
  if (!news?.title && !news?.desc) return false;
  return !acknowledged || checkNewVersion(acknowledged, setting.buildCode);
};
