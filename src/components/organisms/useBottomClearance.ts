import { useContext } from 'react';
import { UnderBarsContext, useInsets } from '@/components/controls/useInsets';
import { moderateScale } from '@/components/theme';
import { checkIphoneX } from '@/utils/device';

/** The room to leave above the window's lower edge: the system's bar, and at least `notched` on a notched iPhone. */
export function useBottomClearance(notched: number) {
  const { bottom } = useInsets();
  const isUnderBars = useContext(UnderBarsContext);
  return isUnderBars && checkIphoneX() ? Math.max(bottom, moderateScale(notched)) : bottom;
}
