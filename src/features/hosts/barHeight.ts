import { moderateScale, useNavBarSize } from '@/components';

export const PROFILE_ROW_HEIGHT = moderateScale(68);
export const TAB_STRIP_HEIGHT = moderateScale(44);

/** The bar lies over the top of the tabs and has no ground of its own: a tab begins this far down. */
export const useDashboardBarHeight = () => useNavBarSize().paddingTop + PROFILE_ROW_HEIGHT + TAB_STRIP_HEIGHT;
