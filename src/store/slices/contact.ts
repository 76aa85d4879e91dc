import { createSlice } from '../createSlice';

export type PhoneContact = { name: string; phone: string };

type ContactState = {
  list: Record<string, PhoneContact> | null;
  receiverRoduz: PhoneContact;
};

const initial: ContactState = { list: null, receiverRoduz: { name: '', phone: '' } };

const slice = createSlice(initial, { onLogout: 'reset' });
export default slice;

export const setContactList = slice.set('SET_CONTACT_LIST', 'list');
export const setRoduzContactReceiver = slice.set('SET_RODUZ_CONTACT_RECEIVER', 'receiverRoduz');
export const clearRoduzContactReceiver = () => setRoduzContactReceiver(initial.receiverRoduz);
