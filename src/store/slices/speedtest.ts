import { createSlice } from '../createSlice';

type SpeedtestState = {
  /** Markup. */
  step1: string;
  step2: string;
  result: unknown[];
};

const initial: SpeedtestState = { step1: '', step2: '', result: [] };

const slice = createSlice(initial, { onLogout: 'keep' });
export default slice;

export const setSpeedTestCms = slice.mergeAll('SET_SPEEDTEST_CMS');
