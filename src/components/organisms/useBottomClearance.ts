import { useInsets } from '@/components/controls/useInsets';
import { moderateScale } from '@/components/theme';
import { checkIphoneX } from '@/utils/device';

/** The room to leave above the window's lower edge: the system's bar, and at least `notched` on a notched iPhone. */
export const useBottomClearance = (notched: number) =>
  Math.max(useInsets().bottom, checkIphoneX() ? moderateScale(notched) : 0);
