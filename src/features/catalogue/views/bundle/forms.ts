import type { BundleItem } from '@/store/catalogueRecords';
import type { LoyaltyProfile } from '@/store/slices/loyalty';

export type BundleOptions = {
  /** In the renew shop, where packages are gathered in a basket. */
  vOdazo?: boolean;
  isSelected?: boolean;
  isLast?: boolean;
  isLarge?: boolean;
  loyalty?: LoyaltyProfile | null;
  loyaltyTieringStatus?: boolean;
};

export type FormProps = BundleOptions & { data: BundleItem; quota: string; validity: string; onPress: () => unknown };

export const nameOf = ({ id, isTiering }: BundleItem, prefix: string) => `${isTiering ? 'Buttontearing' : prefix}${id}`;
