import { moderateScale } from '@/components';
import { isAndroid } from '@/libraries';

export const noHeights = { SECTION_A: 0, LBO: 0, AUTORENEWAL: 0, BYOP: 0, FILTER: 0 };

export type PackageSection = keyof typeof noHeights;

/** The scroll offset at which the list's own filter row goes under the bar. */
export const stickyThreshold = ({ SECTION_A, LBO, AUTORENEWAL, BYOP, FILTER }: typeof noHeights) =>
  (SECTION_A + LBO + AUTORENEWAL + BYOP - 2 * FILTER || 100) + (isAndroid ? moderateScale(20) : 0);
