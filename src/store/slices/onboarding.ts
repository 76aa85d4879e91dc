import { createSlice } from '../createSlice';
import type { OpenRecord } from '../shapes';

const slice = createSlice<{ list: OpenRecord[] }>({ list: [] }, { onLogout: 'keep' });
export default slice;

export const setOnboardingData = slice.set('SET_ONBOARDING_DATA', 'list');
