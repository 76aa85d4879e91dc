import { dataOf } from '@/api/answers';
import { API } from '@/api/API';
import { markSession } from '@/api/staleRequests';
import type { ApiResponseBody } from '@/api/types';
import {
  setContentTnCKelvoSpace,
  setProfileVanilla,
  type ForumProfile,
  type SpaceInfoSet,
} from '@/store/slices/kelvospace';
import { setDefaultPopup } from '@/store/slices/popup';
import { setIsJoinVanillaStatus } from '@/store/slices/profile';
import type { Thunk } from '@/store/types';
import {
  transformKelvoSpaceInfo,
  transformProfileVanilla,
  type ServerForumProfile,
  type ServerSpaceInfo,
} from './records';

const showingFailure =
  <Result>(step: Thunk<Result>): Thunk<Result> =>
  async dispatch => {
    const hasSessionEnded = markSession();
    try {
      return await dispatch(step);
    } catch (failure) {
      if (!hasSessionEnded()) dispatch(setDefaultPopup());
      throw failure;
    }
  };

export const getContentTnCKelvoSpace = (): Thunk<SpaceInfoSet['tnc']> => async dispatch => {
  const terms = dataOf(await API.getTnCKelvoSpace<ApiResponseBody<ServerSpaceInfo[]>>());
  const byType = Object.fromEntries(terms.map(transformKelvoSpaceInfo).map(info => [info.type, info]));
  dispatch(setContentTnCKelvoSpace(byType));
  return byType;
};

/** Asking is what makes the user a member, so it comes after the terms. */
export const getProfileVanilla = () =>
  showingFailure<ForumProfile>(async dispatch => {
    const profile = transformProfileVanilla(dataOf(await API.getProfileVanilla<ApiResponseBody<ServerForumProfile>>()));
    dispatch(setIsJoinVanillaStatus(true));
    dispatch(setProfileVanilla(profile));
    return profile;
  });

export const getUrlLoginVanilla = () =>
  showingFailure<string>(async () => dataOf(await API.getUrlLoginVanilla<ApiResponseBody<string>>()));
