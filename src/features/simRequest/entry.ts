import { underCover } from '@/api/underCover';
import { bindInEditor } from '@/features/account/bindInEditor';
import { AppRouteNavigate } from '@/navigation/reference';
import { setSocmedBinding } from '@/store/slices/setting';
import type { Thunk } from '@/store/types';
import { STATUS_READY_TO_PICKUP, STATUS_TICKET_NOT_CREATED, STATUS_WAITING_FOR_CODE } from '@/utils/constants';
import { requireSimRequestStatus } from './actions';

/** The SIM card's row of the profile and of the help centre. Rejects when the request's status cannot be read. */
export const openSimCardEntry = (): Thunk => async (dispatch, getState, visit) => {
  const { email, isActivated, accountStatus } = getState().profile;
  // The request's code goes out by e-mail.
  if (!email)
    return void dispatch(setSocmedBinding({ isShowModal: true, content: 'requestsim', onPress: bindInEditor }));
  // A link has opened the page of the request over this one.
  if (!visit.isHere()) return;
  if (!isActivated && accountStatus === 'paid') return AppRouteNavigate('SIMCARDPREACTIVE');

  const status = await dispatch(underCover(requireSimRequestStatus()));
  if (status < STATUS_TICKET_NOT_CREATED || status > STATUS_READY_TO_PICKUP) return;
  const page = status === STATUS_WAITING_FOR_CODE ? 'OTPREQUESTSIM' : 'STATUSREQUEST';
  if (visit.isHere()) AppRouteNavigate(page);
};
