import type { ProfileRecord } from '@/store/slices/profile';
import { store } from '@/store/store';
import { STATUS_ON_DELIVERY, STATUS_READY_TO_PICKUP, STATUS_TICKET_APPROVED } from '@/utils/constants';

type Profile = Partial<Pick<ProfileRecord, 'isActivated' | 'isOrderRequestSIM' | 'isRequestSIMSuccess'>> | null;

const GRANTED = [STATUS_TICKET_APPROVED, STATUS_ON_DELIVERY, STATUS_READY_TO_PICKUP];

export const isGrantedStatus = (status: number) => GRANTED.includes(Number(status));

const isGranted = () => isGrantedStatus(store.getState().simcard.statusRequestSIM.status);

// These read the store. A screen calls them inside its selector, or it would miss a change of the request's state.
export const getStatusOrderRequestSimCard = (profile?: Profile) =>
  profile?.isActivated ? isGranted() : Boolean(profile?.isOrderRequestSIM);

export const getStatusRequestSimCardSuccess = (profile?: Profile) =>
  profile?.isActivated ? isGranted() : Boolean(profile?.isRequestSIMSuccess);

export const getIsSuspendUserReqSim = () => store.getState().profile.isActivated && isGranted();
