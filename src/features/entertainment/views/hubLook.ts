import { METRICS, moderateScale, sheet } from '@/components';

const { s, m } = METRICS.gutter;

export const HUB_MARGIN = s;
/** From a card's edge to its content. */
export const HUB_INSET = m;

/** The inner width of a card of the hub. */
export const WIDTH_SECTION = METRICS.window.width - 2 * HUB_MARGIN - 2 * HUB_INSET;

export const HUB_RADIUS = moderateScale(16);

const GAP = moderateScale(12);

export const hubLook = sheet({
  /** A row that scrolls out to the edges of its card. */
  row: { flexGrow: 0, marginHorizontal: -HUB_INSET },
  rowContent: { gap: GAP, paddingHorizontal: HUB_INSET },
  tile: { width: Math.floor((WIDTH_SECTION - 2 * GAP) / 3) },
});
