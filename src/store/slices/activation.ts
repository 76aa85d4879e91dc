import { createSlice } from '../createSlice';

const slice = createSlice({ nik: '', nokk: '', msisdn: '', serialNumber: '' }, { onLogout: 'reset' });
export default slice;

export const setActivationNik = slice.set('SET_ACTIVATION_NIK', 'nik');
export const setActivationNokk = slice.set('SET_ACTIVATION_NOKK', 'nokk');
export const setActivationMsisdn = slice.set('SET_ACTIVATION_MSISDN', 'msisdn');
export const setActivationSerialNumber = slice.set('SET_ACTIVATION_SERIAL_NUMBER', 'serialNumber');
