/*
 * Holds the onboarding pages, an empty list until setOnboardingData stores them; each page carries
 * its own order number, and logout is set to keep the list.
 */
import { createSlice } from '../createSlice';
import type { Bilingual } from '../shapes';

export type OnboardingItem = {
  order: number;
  image: string;
  images: Bilingual;
  bgColor: string;
  title: Bilingual;
  desc: Bilingual;
  button: Record<'userNew' | 'userReturn' | 'exchangeCode', Bilingual>;
  links: { exchangeCodeUrl: string; tnc: Bilingual; privacy: Bilingual };
};

const slice = createSlice<{ list: OnboardingItem[] }>({ list: [] }, { onLogout: 'keep' });
export default slice;

export const setOnboardingData = slice.set('SET_ONBOARDING_DATA', 'list');
