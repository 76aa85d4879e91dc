/*
 * Picks the placeholder that stands in for a bundle card, with one form for predefined packages,
 * one for promos and nothing for other types.
 */
import { memo } from 'react';
import { moderateScale, sheet } from '@/components';
import { PREDEFINED_PACKAGE, PROMO_PACKAGE } from '@/utils/constants/orders';
import { afterPromo, layout } from './parts/layout';
import { PredefinedPlaceholder, PromoPlaceholder } from './parts/placeholders';

type Props = { type?: string; isLast?: boolean };

export const CardBundleRoduzSkeleton = memo(function CardBundleRoduzSkeleton({ type, isLast }: Props) {
  if (type === PREDEFINED_PACKAGE) return <PredefinedPlaceholder isLast={isLast} />;
  if (type !== PROMO_PACKAGE) return null;
  // The right margin depends on `isLast` and comes last in the array, so it overrides an earlier
  // one.
  return <PromoPlaceholder style={[layout.promo, styles.inset, { marginRight: afterPromo(isLast) }]} />;
});

const styles = sheet({
  inset: { marginLeft: moderateScale(5) },
});
