/*
 * Works out which services the subscription menu offers. Switches and entry points in the settings
 * admit renewal and Netflix, while YouTube Premium depends on an address that youtubePage obtains
 * beforehand and the caller passes in. The menu itself is a plain function of its arguments and
 * loads nothing.
 */
import type { CardProfileMenuItemProps } from '@/features/profile/views/CardProfileMenuItem';
import { findYoutubePremium } from '@/features/settings/actions';
import { isSwitchOn } from '@/features/settings/switches';
import type { RootState, Thunk } from '@/store/types';
import { NETFLIX, YOUTUBE_PREMIUM } from '@/utils/constants';

type Entry = Pick<CardProfileMenuItemProps, 'title' | 'iconLeft' | 'navDestination' | 'params'> & { isNew?: boolean };

/**
 * Prefers the address already in the settings and dispatches the lookup only when there is none.
 * The state is read when the thunk runs, not when it is created.
 */
export const youtubePage = (): Thunk<string> => async (dispatch, getState) => {
  const { featureStatus, youtubePremiumUrl } = getState().setting;
  if (!isSwitchOn(featureStatus, 'YOUTUBE_PREMIUM_SUBSCRIPTION')) return '';
  return youtubePremiumUrl || dispatch(findYoutubePremium());
};

/** The page of YouTube Premium has to be looked up first. */
export function subscriptionMenu({ featureStatus, globalConfigs }: RootState['setting'], youtubeUrl = '') {
  // Labels may be missing from the settings, in which case isNew stays undefined and the row
  // counts as not new.
  const labels = globalConfigs.labelNewProfileEntryPoints;
  // A service that is not offered leaves false or undefined in its place. The order here is the
  // order on the screen.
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
    youtubeUrl !== '' && {
      title: 'button.profile.youtubePremium',
      iconLeft: 'kv-youtube-premium',
      navDestination: 'SUBSCRIPTIONSWEBVIEW',
      params: { type: YOUTUBE_PREMIUM, url: youtubeUrl },
      isNew: labels?.youtubePremium,
    },
  ];
  // Drops the gaps, so callers get real entries only and can rely on the length to find the last
  // row.
  return entries.filter(entry => !!entry);
}
