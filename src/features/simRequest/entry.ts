import { underCover } from '@/api/underCover';
import { bindInEditor } from '@/features/account/bindInEditor';
import { AppRouteNavigate } from '@/navigation/reference';
import { setSocmedBinding } from '@/store/slices/setting';
import type { Thunk } from '@/store/types';
import { STATUS_WAITING_FOR_CODE } from '@/utils/constants';
import { requireSimRequestStatus } from './actions';

/** The request's code goes out by e-mail, so whoever has none is asked for one. */
export const checkEmail = (): Thunk<boolean> => async (dispatch, getState) => {
  if (getState().profile.email) return true;
  dispatch(setSocmedBinding({ isShowModal: true, content: 'requestsim', onPress: bindInEditor }));
  return false;
};

/** The SIM card's row of the profile and of the help centre. Rejects when the request's status cannot be read. */
export const openSimCardEntry = (): Thunk => async (dispatch, getState, visit) => {
  const { isActivated, accountStatus } = getState().profile;
  if (!(await dispatch(checkEmail()))) return;
  // A link has opened the page of the request over this one.
  if (!visit.isHere()) return;
  if (!isActivated && accountStatus === 'paid') return AppRouteNavigate('SIMCARDPREACTIVE');

  const status = await dispatch(underCover(requireSimRequestStatus()));
  const page = status === STATUS_WAITING_FOR_CODE ? 'OTPREQUESTSIM' : 'STATUSREQUEST';
  if (visit.isHere()) AppRouteNavigate(page);
};
