import { build } from '@/config/build';
import { showPopup, whilePageStays } from '@/components';
import { navigateToJoinKelvo } from '@/features/account/guestModeHelper';
import { isCiamCallback } from '@/features/auth/callback';
import { followCallback } from '@/features/auth/callbackLink';
import { awaitSwitches } from '@/features/startSettings/startSettings';
import { AppRoutePushStack } from '@/navigation/reference';
import { clearDeeplinkUrl } from '@/store/slices/deeplink';
import { setPopUpVariant } from '@/store/slices/nontelco';
import { clearPopUp } from '@/store/slices/popup';
import { closeProductDetail } from '@/store/slices/products';
import type { ProfileState } from '@/store/slices/profile';
import { store } from '@/store/store';
import type { AppDispatch } from '@/store/types';
import { withoutQuery } from '@/utils/addresses';
import {
  DL_ARTICLE_DETAIL,
  DL_AUTORENEWAL_PACKAGE,
  DL_KELVOSKOP,
  DL_MIXTAPE,
  DL_PODCAST_LANDING,
  DL_SLUG,
  DL_SLUG_AMPLIRO,
  DL_VODAZO_PACKAGE,
} from '@/utils/constants';
import { unescaped, type LinkParams } from '@/utils/links';
import { getBearerTokenFromLocalStorage } from '@/utils/storage';
import { linkBranches } from './branches';
import { paramsOfLink } from './linkParams';
import { openTopUpMessage } from './shopBranches';
import { handleDeeplinkSlug } from './slugLinks';
import type { DeeplinkOption, LinkPage } from './types';

export { isAccountStatusAllowedAutoSelecRODUZ } from './conditions';

export const isAmpliro = (link: string) => link.includes(DL_SLUG_AMPLIRO);

// The music shares these by their plain addresses.
const SHARED_PAGES = [DL_MIXTAPE, DL_PODCAST_LANDING];

/** What subscribers send to friends, who may have no line yet. */
const SHARED = new Set<string>([
  ...SHARED_PAGES,
  DL_ARTICLE_DETAIL,
  DL_AUTORENEWAL_PACKAGE,
  DL_KELVOSKOP,
  DL_VODAZO_PACKAGE,
]);

function unwrapped(link: string) {
  const host = build.DYNAMIC_LINK_HOST;
  if (!host) return link;
  const shared = SHARED_PAGES.find(type => withoutQuery(link) === `https://${host}/${type}`);
  if (shared) return `https://${host}/?type=${shared}`;
  const wrapped = link.split(`${host}/?link=`)[1];
  return wrapped ? unescaped(wrapped.split('&')[0]) : link;
}

function branchOn(page?: LinkPage, params?: LinkParams | null) {
  const branch = linkBranches.get(params?.type);
  return page && branch?.pages.includes(page) ? branch : undefined;
}

export const opensOn = (page: LinkPage, link: string) => Boolean(branchOn(page, paramsOfLink(unwrapped(link))));

function tellWhoMayOpen({ id, isActivated }: ProfileState) {
  if (Number(id) === 0) navigateToJoinKelvo();
  else if (!isActivated) {
    store.dispatch(showPopup({ type: 'guest', title: 'guestMode.popup.title', desc: 'guestMode.popup.noLine' }));
  }
}

async function follow(link: string, option: DeeplinkOption, dispatch: AppDispatch) {
  await dispatch(awaitSwitches());
  const { profile } = store.getState();
  const inner = unwrapped(link);
  const params = paramsOfLink(inner);
  // A page that a link's query names may have a path like these.
  const path = withoutQuery(inner);
  if (profile.isActivated && isAmpliro(path)) {
    return AppRoutePushStack([{ name: 'PROFILE' }, { name: 'REFERRALENTRY' }]);
  }
  const isOfSite = path.includes(DL_SLUG);
  if (profile.isActivated && isOfSite) return handleDeeplinkSlug({ link: inner, params, option, dispatch });

  if (!params) return isOfSite ? tellWhoMayOpen(profile) : undefined;
  const branch = branchOn(option.page, params);
  if (!branch) {
    // A query may carry a code, which has no place in a log.
    console.log(`${withoutQuery(link)} (${params.type}) is disabled, need to waitlist on ${option.page}`);
    if (isOfSite || SHARED.has(params.type)) tellWhoMayOpen(profile);
    return;
  }
  if (params.messageId) return openTopUpMessage(params);

  // A stored session whose profile could not be loaded tells nothing of where its user belongs.
  const hasSession = Number(profile.id) !== 0 && Boolean(await dispatch(getBearerTokenFromLocalStorage));
  await branch.open({ link: inner, params, option, profile, hasSession, dispatch });
}

/** Takes the pending link before its first wait, so that no link runs twice. Never rejects. */
export async function runDeeplink(link: string, option: DeeplinkOption = {}) {
  store.dispatch(clearDeeplinkUrl());
  store.dispatch(closeProductDetail());
  store.dispatch(setPopUpVariant({ isVisible: false }));
  if (isCiamCallback(link)) return store.dispatch(followCallback(link));
  // Its buttons belong to the page that it lies over, and would lead away from the link's.
  store.dispatch(clearPopUp());
  await whilePageStays(dispatch => follow(link, option, dispatch));
}
