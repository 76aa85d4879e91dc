/*
 * Chooses how a bundle is drawn and works out the texts that the forms share. Until the data
 * arrives it shows a skeleton; after that `small` wins over `isV2`, and `isV2` over `type`. The
 * forms get one set of props, in which the press handler is already tied to the bundle.
 */
import { memo } from 'react';
import type { Language } from '@/languages/types';
import type { BundleItem } from '@/store/catalogueRecords';
import { BYO_PACKAGE, PREDEFINED_PACKAGE, PROMO_PACKAGE, RECOMMENDATION_PACKAGE } from '@/utils/constants/orders';
import { quotaText, validityText } from '../displayTexts';
import { BYOBundle } from './bundle/BYOBundle';
import { nameOf, type BundleOptions } from './bundle/forms';
import { Predefined } from './bundle/Predefined';
import { Promo } from './bundle/Promo';
import { CardBundleRoduzSkeleton } from './CardBundleRoduzSkeleton';
import { CardTelco } from './CardTelco';
import { CompactPackage } from './parts/CompactPackage';
import { hasArrived, type Awaiting } from './parts/records';

type Props = BundleOptions & {
  data?: Awaiting<BundleItem>;
  type?: string;
  small?: boolean;
  isV2?: boolean;
  isHorizontal?: boolean;
  isHideSeeDetail?: boolean;
  activeLanguage?: Language;
  onPress?: (item: BundleItem) => unknown;
  onPressDetail?: (item: BundleItem) => unknown;
};

export const CardBundle = memo(function CardBundle(props: Props) {
  const { data, type = '', small, isV2, activeLanguage = 'id', onPress, onPressDetail, ...options } = props;
  // The skeleton goes by `type` alone, even for small and V2 cards, and draws nothing for types
  // that it does not know.
  if (!hasArrived(data)) return <CardBundleRoduzSkeleton type={type} isLast={options.isLast} />;

  const quota = quotaText(data);
  const validity = validityText(data, activeLanguage);
  // The spread comes first, so the values worked out here win over options of the same name.
  const form = { ...options, data, quota, validity, onPress: () => onPress?.(data) };

  // Small and V2 cards are drawn for any type, so these two checks must stay ahead of those on
  // `type`.
  if (small) {
    const name = nameOf(data, 'VodazoSmallCardBtn');
    return <CompactPackage name={name} title={data.title} quota={quota} validity={validity} price={data.price} />;
  }
  if (isV2) {
    return (
      <CardTelco
        {...form}
        variant={type}
        displayValidity={validity}
        lang={activeLanguage}
        onPressDetail={() => onPressDetail?.(data)}
      />
    );
  }
  if (type === RECOMMENDATION_PACKAGE) return <Promo {...form} isRecommended />;
  if (type === PROMO_PACKAGE) return <Promo {...form} />;
  if (type === BYO_PACKAGE) return <BYOBundle {...form} />;
  if (type === PREDEFINED_PACKAGE) return <Predefined {...form} language={activeLanguage} />;
  // An unknown type, or the default empty one, shows nothing.
  return null;
});
