import { createSlice } from '../createSlice';
import type { TicketOrder } from './ticket';

export type DocumentPhoto = { uri: string };

export type SimRequestTicket = Record<'date' | 'time' | 'displayStatus', string> &
  Partial<Record<'desc' | 'status' | 'subject' | 'custName' | 'custPhone' | 'createdAt' | 'updatedAt', string>> & {
    id?: number | string;
    order: TicketOrder | null;
  };

/** A request that waits for its code has `countdown` and `description`, one in review its ticket, a rejected one `comment`. */
export type StatusRequestSIM = {
  status: number;
  data: Partial<SimRequestTicket & { countdown: number | null; description: string; comment: string }> | null;
};

type SimcardState = {
  nik: string;
  imgKTP: DocumentPhoto | null;
  imgSelfieWithKTP: DocumentPhoto | null;
  imgSIM: DocumentPhoto | null;
  statusRequestSIM: StatusRequestSIM;
};

const initial: SimcardState = {
  nik: '',
  imgKTP: null,
  imgSelfieWithKTP: null,
  imgSIM: null,
  statusRequestSIM: { status: 0, data: null },
};

const slice = createSlice(initial, { onLogout: 'keep', personal: 'all' });
export default slice;

export const setNoNIK = slice.set('SET_NO_KTP', 'nik');
export const setImageKTP = slice.set('SET_IMAGE_KTP', 'imgKTP');
export const setImageSelfieWithKTP = slice.set('SET_IMAGE_SELFIE_WITH_KTP', 'imgSelfieWithKTP');
export const setImageSIM = slice.set('SET_IMAGE_SIM', 'imgSIM');
export const setStatusRequestNewSim = slice.set('SET_STATUS_REQUEST_NEW_SIM', 'statusRequestSIM');
export const setResetChangesimStatus = slice.reset('RESET_STATUS_REQUEST');
