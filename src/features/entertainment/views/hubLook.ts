import { METRICS, moderateScale, sheet } from '@/components';

const { xs, s, m } = METRICS.gutter;

export const HUB_MARGIN = s;
/** From a card's edge to its content. */
export const HUB_INSET = m;

export const HUB_RADIUS = moderateScale(16);

export const hubLook = sheet({
  /** A row that scrolls out to the edges of its card. */
  row: { flexGrow: 0, marginHorizontal: -HUB_INSET },
  rowContent: { gap: xs, paddingHorizontal: HUB_INSET },
  tile: { width: Math.floor((METRICS.window.width - 2 * m - 2 * xs) / 3) },
});
