/*
 * Lays out the detail of a package: its card, the value rows, a subscription mark when the summary
 * asks for one, then the description. An empty description leaves a divider in its place, and
 * `onPressCollapse` reaches only the description block.
 */
import { CardTelco, type CardTelcoProps } from '../views/CardTelco';
import { ProductDetail } from '../views/ProductDetail';
import type { ProductDetailSummary } from './productValues';

type Props = { card: CardTelcoProps; summary: ProductDetailSummary; onPressCollapse: () => unknown };

export function PackageContent({ card, summary, onPressCollapse }: Props) {
  return (
    <ProductDetail>
      <CardTelco {...card} isDetail />
      <ProductDetail.Values details={summary.details} />
      {summary.isSubscription && <ProductDetail.Subscription />}
      {summary.description ? (
        <ProductDetail.Description bottomSpace={0} onPressCollapse={onPressCollapse}>
          {summary.description}
        </ProductDetail.Description>
      ) : (
        <ProductDetail.Divider />
      )}
    </ProductDetail>
  );
}
