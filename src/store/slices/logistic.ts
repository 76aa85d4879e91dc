import { createSlice } from '../createSlice';
import type { OpenRecord } from '../shapes';

type LogisticState = {
  data: Record<string, OpenRecord>;
};

const initial: LogisticState = { data: {} };

const slice = createSlice(initial, { onLogout: 'reset' });
export default slice;

export const setLogisticList = slice.set('SET_LOGISTIC_LIST', 'data');
