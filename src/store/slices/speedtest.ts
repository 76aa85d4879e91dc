import { createSlice } from '../createSlice';
import type { OpenRecord } from '../shapes';

type SpeedtestState = {
  step1: string;
  step2: string;
  result: OpenRecord[];
};

const initial: SpeedtestState = { step1: '', step2: '', result: [] };

const slice = createSlice(initial, { onLogout: 'keep' });
export default slice;

export const setSpeedTestCms = slice.mergeAll('SET_SPEEDTEST_CMS');
