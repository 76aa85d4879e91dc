import type { ProfileRecord } from '@/store/slices/profile';
import type { RootState } from '@/store/types';
import { STATUS_ON_DELIVERY, STATUS_READY_TO_PICKUP, STATUS_TICKET_APPROVED } from '@/utils/constants';

type Known = Pick<RootState, 'simcard'> & {
  profile?: Partial<Pick<ProfileRecord, 'isActivated' | 'isOrderRequestSIM' | 'isRequestSIMSuccess'>> | null;
};

const GRANTED = [STATUS_TICKET_APPROVED, STATUS_ON_DELIVERY, STATUS_READY_TO_PICKUP];

export const isGrantedStatus = (status: number) => GRANTED.includes(Number(status));

const isGranted = ({ simcard }: Known) => isGrantedStatus(simcard.statusRequestSIM.status);

export const hasOrderedNewSim = (known: Known) =>
  known.profile?.isActivated ? isGranted(known) : Boolean(known.profile?.isOrderRequestSIM);

export const hasBeenGrantedSim = (known: Known) =>
  known.profile?.isActivated ? isGranted(known) : Boolean(known.profile?.isRequestSIMSuccess);

/** Until the new card works, the line can neither buy nor redeem. */
export const isLineSuspended = (known: Known) => Boolean(known.profile?.isActivated) && isGranted(known);
