import { METRICS, moderateScale, sheet } from '@/components';

export const CARD_GAP = moderateScale(10);

const JOIN_PROMO = { width: moderateScale(273), marginLeft: moderateScale(2) };
/** From one of a newcomer's promo cards to the next. */
export const JOIN_PROMO_PITCH = JOIN_PROMO.width + JOIN_PROMO.marginLeft + CARD_GAP;

/** After a promo card. The last one leaves room to scroll it clear of the edge. */
export const afterPromo = (isLast?: boolean) => (isLast ? moderateScale(50) : CARD_GAP);
export const afterPredefined = (isLast?: boolean) => (isLast ? METRICS.gutter.m : CARD_GAP);

/** What a card and its placeholder share, so that nothing jumps when the record arrives. */
export const layout = sheet({
  promo: { width: moderateScale(260), minHeight: moderateScale(190) },
  joinPromo: {
    ...JOIN_PROMO,
    minHeight: moderateScale(190),
    marginBottom: METRICS.gutter.s,
  },
  promoContent: { padding: METRICS.gutter.s, paddingTop: moderateScale(30), paddingBottom: moderateScale(12) },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: METRICS.gutter.xs,
    marginTop: 'auto',
    paddingTop: METRICS.gutter.xxxs,
  },
  row: { flexDirection: 'row' },
  besidePicture: { flex: 1, padding: moderateScale(12), paddingLeft: METRICS.gutter.xxxs },
});
