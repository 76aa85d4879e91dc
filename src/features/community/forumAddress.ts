import { CONST } from '@/config/CONST';
import { setSelectedUrl } from '@/store/slices/kelvospace';
import type { Thunk } from '@/store/types';
import { isOnHostOf } from '@/utils/addresses';
import { getUrlLoginVanilla } from './actions';

/** Anybody can write a link, so its target counts only on the forum's own host. */
export type ForumTarget = { url?: string | null; isFromLink?: boolean };

export function forumAddress(loginAddress: string, { url, isFromLink }: ForumTarget = {}) {
  if (!url || (isFromLink && !isOnHostOf(url, CONST.url.forum))) return loginAddress;
  return `${loginAddress}&target=${url.replace(/[&#]/g, encodeURIComponent)}`;
}

/** Answers the address that logs the user into the forum and leads on to the target. */
export const selectForumAddress =
  (target?: ForumTarget): Thunk<string> =>
  async dispatch => {
    const address = forumAddress(await dispatch(getUrlLoginVanilla()), target);
    dispatch(setSelectedUrl(address));
    return address;
  };
