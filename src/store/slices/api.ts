import { createSlice } from '../createSlice';

const slice = createSlice({ endpoint: '' }, { onLogout: 'keep' });
export default slice;

export const setApiEndpoint = slice.set('SET_API_ENDPOINT', 'endpoint');
