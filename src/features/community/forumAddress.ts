import { underCover } from '@/api/underCover';
import { CONST } from '@/config/CONST';
import { setSelectedUrl } from '@/store/slices/kelvospace';
import type { Thunk } from '@/store/types';
import { isOnHostOf, isWebAddress } from '@/utils/addresses';
import { getUrlLoginVanilla } from './actions';

/** Anybody can write a link, so its target counts only on the forum's own host. */
export type ForumTarget = { url?: string | null; isFromLink?: boolean };

export function forumAddress(loginAddress: string, { url, isFromLink }: ForumTarget = {}) {
  if (!url || (isFromLink && !isOnHostOf(url, CONST.url.forum))) return loginAddress;
  return `${loginAddress}&target=${url.replace(/[&#]/g, encodeURIComponent)}`;
}

/** Answers the address that logs the user into the forum and leads on to the target. */
export const selectForumAddress = (target?: ForumTarget): Thunk<string> =>
  underCover(async dispatch => {
    const address = forumAddress(await dispatch(getUrlLoginVanilla()), target);
    if (!isWebAddress(address)) throw new Error('The forum has no web address');
    dispatch(setSelectedUrl(address));
    return address;
  });

/** Takes the sign-on token out of a forum address. The target is its last part, and stays as it was escaped. */
export function splitSignOn(address: string) {
  const [login, ...rest] = address.split('&target=');
  const target = rest.join('&target=');
  const [base] = address.split('&jwt=');
  return { uri: target ? `${base}&target=${target}` : base, token: /[?&]jwt=([^&#]*)/.exec(login)?.[1] ?? '' };
}
