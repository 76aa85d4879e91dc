import type { ProfileRecord } from '@/store/slices/profile';
import type { RootState } from '@/store/types';
import { STATUS_ON_DELIVERY, STATUS_READY_TO_PICKUP, STATUS_TICKET_APPROVED } from '@/utils/constants';
import { getStatusRequestSimActiveUser } from '@/utils/orderStatus';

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

/** An active line has other orders, too, while its new card is on its way. One that is not named is the card's. */
const mayBeCards = ({ profile }: Known, order_id?: string | null) =>
  !profile?.isActivated || !order_id || getStatusRequestSimActiveUser({ order_id });

export const isOrderOfNewSim = (known: Known, order_id?: string | null) =>
  hasOrderedNewSim(known) && mayBeCards(known, order_id);

export const isOrderOfGrantedSim = (known: Known, order_id?: string | null) =>
  hasBeenGrantedSim(known) && mayBeCards(known, order_id);

/** Until the new card works, the line can neither buy nor redeem. */
export const isLineSuspended = (known: Known) => Boolean(known.profile?.isActivated) && isGranted(known);
