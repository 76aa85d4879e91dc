import type { ReactNode } from 'react';
import { DetailPage, Divider, Subscription, ValueRows } from '../detail/blocks';
import { Description } from '../detail/Description';
import { FooterProductDetail } from '../detail/FooterProductDetail';

export function ProductDetail({ children }: { children?: ReactNode }) {
  return <DetailPage>{children}</DetailPage>;
}

ProductDetail.Values = ValueRows;
ProductDetail.Divider = Divider;
ProductDetail.Subscription = Subscription;
ProductDetail.Description = Description;
ProductDetail.Footer = FooterProductDetail;
