import { createSlice } from '../createSlice';

export type Monthversary = {
  isActive: boolean;
  interval: number;
  notifId: string | number | null;
  /** The values of the link that announced it. */
  params: Partial<Record<string, string>> | null;
};

export type CelebrationPopup = {
  desc: string | null;
  title: string | null;
  image: string | null;
  button: string | null;
  visible: boolean;
};

export type RatingContentItem = { type: string; image?: string | null } & Partial<
  Record<`${'title' | 'desc' | 'cta'}_${'id' | 'en'}`, string | null>
>;

const hiddenPopup: CelebrationPopup = { desc: null, title: null, image: null, button: null, visible: false };

type RatingState = {
  content: RatingContentItem[];
  monthversary: Monthversary;
  popupMonthversary: CelebrationPopup;
  popupBirthday: CelebrationPopup;
};

const initial: RatingState = {
  content: [],
  monthversary: { isActive: false, interval: 0, notifId: null, params: null },
  popupMonthversary: hiddenPopup,
  popupBirthday: hiddenPopup,
};

const slice = createSlice(initial, {
  onLogout: 'keep',
  personal: ['monthversary', 'popupMonthversary', 'popupBirthday'],
});
export default slice;

export const setRatingContent = slice.set('SET_RATING_CONTENT', 'content');
export const clearRatingContent = slice.clear('CLEAR_RATING_CONTENT', 'content');
export const setMonthversary = slice.merge('SET_MONTHVERSARY', 'monthversary');
export const clearMonthversary = slice.clear('CLEAR_MONTHVERSARY', 'monthversary');
export const setPopupMonthversary = slice.merge('SET_POPUP_MONTHVERSARY', 'popupMonthversary');
export const clearPopupMonthversary = slice.clear('CLEAR_POPUP_MONTHVERSARY', 'popupMonthversary');
export const setPopupBirthDay = slice.merge('SET_POPUP_BIRTHDAY', 'popupBirthday');
export const clearPopupBirthDay = slice.clear('CLEAR_POPUP_BIRTHDAY', 'popupBirthday');
