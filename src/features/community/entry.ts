import { underCover } from '@/api/underCover';
import { AppRouteNavigate } from '@/navigation/reference';
import { doNothing } from '@/store/shapes';
import { setSocmedBinding } from '@/store/slices/setting';
import type { Thunk } from '@/store/types';
import { getContentTnCKelvoSpace, getProfileVanilla } from './actions';
import { selectForumAddress } from './forumAddress';

export type Entry = { next: 'binding' | 'terms' } | { next: 'forum'; address: string };

const navigateToEditProfile = (provider: string) =>
  AppRouteNavigate('EDITPROFILE', { requestSocmedBindingProvider: provider, onRequestSocmedBinding: true });

export const askForEmail = (onCloseModal: () => unknown = doNothing, content = 'kelvospace') =>
  setSocmedBinding({ isShowModal: true, content, onPress: navigateToEditProfile, onCloseModal });

export const initDataKelvoSpace = (thread: string): Thunk<Entry> =>
  underCover(async dispatch => {
    await dispatch(getProfileVanilla());
    return { next: 'forum', address: await dispatch(selectForumAddress({ url: thread, isFromLink: true })) };
  });

/** The forum knows its members by their e-mail address, and admits them once they have accepted its terms. */
export const checkIsJoinVanilla =
  (thread: string): Thunk<Entry> =>
  async (dispatch, getState) => {
    if (!getState().profile.email) {
      dispatch(askForEmail());
      return { next: 'binding' };
    }
    if (getState().profile.isJoinVanilla) return dispatch(initDataKelvoSpace(thread));
    await dispatch(underCover(getContentTnCKelvoSpace()));
    return { next: 'terms' };
  };
