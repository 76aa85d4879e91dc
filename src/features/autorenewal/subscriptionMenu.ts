import type { CardProfileMenuItemProps } from '@/features/profile/views/CardProfileMenuItem';
import { getConfigYoutubePremium } from '@/features/settings/actions';
import { isSwitchOn } from '@/features/settings/switches';
import type { Thunk } from '@/store/types';
import { NETFLIX, YOUTUBE_PREMIUM } from '@/utils/constants';

type Entry = Pick<CardProfileMenuItemProps, 'title' | 'iconLeft' | 'navDestination' | 'params'> & { isNew?: boolean };

const youtubePage = (): Thunk<string> => async (dispatch, getState) => {
  const { featureStatus, youtubePremiumUrl } = getState().setting;
  if (!isSwitchOn(featureStatus, 'YOUTUBE_PREMIUM_SUBSCRIPTION')) return '';
  return youtubePremiumUrl || dispatch(getConfigYoutubePremium());
};

/** Never rejects. */
export const subscriptionMenu = (): Thunk<Entry[]> => async (dispatch, getState) => {
  const { featureStatus, globalConfigs } = getState().setting;
  const labels = globalConfigs.labelNewProfileEntryPoints;
  const url = await dispatch(youtubePage());
  const entries: (Entry | false | undefined)[] = [
    globalConfigs.autorenewalEntryPoints?.profile && {
      title: 'autorenewal.renewalSubscription',
      iconLeft: 'kv-data-calendar',
      navDestination: 'AUTORENEWALSUBSCRIPTIONS',
      isNew: labels?.autorenewal,
    },
    isSwitchOn(featureStatus, 'NETFLIX_SUBSCRIPTION') && {
      title: 'button.profile.netflix',
      iconLeft: 'kv-netflix',
      navDestination: 'SUBSCRIPTIONSWEBVIEW',
      params: { type: NETFLIX },
      isNew: labels?.netflix,
    },
    url !== '' && {
      title: 'button.profile.youtubePremium',
      iconLeft: 'kv-youtube-premium',
      navDestination: 'SUBSCRIPTIONSWEBVIEW',
      params: { type: YOUTUBE_PREMIUM, url },
      isNew: labels?.youtubePremium,
    },
  ];
  return entries.filter(entry => !!entry);
};
