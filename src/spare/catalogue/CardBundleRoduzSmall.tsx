/*
 * Fits a bundle record into the compact package card, filling the gaps when fields or the whole
 * record are absent.
 */
import { memo } from 'react';
import { CompactPackage } from '@/features/catalogue/views/parts/CompactPackage';
import { transformText } from '@/languages/languageHelper';
import type { BundleItem } from '@/store/catalogueRecords';
import { useLanguage } from '@/store/hooks';

type Props = { data?: Partial<BundleItem>; quota?: string; displayValidity?: string };

export const CardBundleRoduzSmall = memo(function SmallBundle({
  data,
  quota = '1 Gb',
  displayValidity = '1 Day',
}: Props) {
  // An empty adDesc also gives way to the validity text, which without a displayValidity is built
  // from "1 Day".
  const language = useLanguage();
  return (
    <CompactPackage
      name={`RoduzPackageBtn${data?.id ?? ''}`}
      title={data?.title}
      quota={quota}
      blurb={data?.adDesc || transformText('text.validityWithoutDays', language, { validity: displayValidity })}
      price={data?.price}
    />
  );
});
