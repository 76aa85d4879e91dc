/*
 * Turns a product record and facts about its viewer into the texts and rows of the detail page.
 * `mappingDataProductDetail` is the way in: it works out quota and validity once, picks a
 * description, and hands both texts to `mappingPackageValue`, which puts them into the record's
 * own rows or into default ones. `mappingSelectedTier` decides whether the viewer's loyalty
 * profile adds an extra, and can also be called alone for a badge. The records are read but not
 * changed.
 */
import { Color, type PictureSource } from '@/components';
import { transformText } from '@/languages/languageHelper';
import type { Language } from '@/languages/types';
import type { BundleItem, PackageDetailEntry } from '@/store/catalogueRecords';
import type { Bilingual } from '@/store/shapes';
import type { LoyaltyProfile } from '@/store/slices/loyalty';
import {
  AUTORENEWAL_PACKAGE,
  NONTELCO,
  PACKAGE_VALUE_LOYALTY,
  PACKAGE_VALUE_QUOTA,
  PACKAGE_VALUE_VALIDITY,
  PREDEFINED_PACKAGE,
  RECOMMENDATION_PACKAGE,
} from '@/utils/constants/orders';
import { convertToHTML, isTagHTML } from '@/utils/html';
import { getValuePercentage } from '@/utils/numbers';
import { quotaText, validityText } from '../displayTexts';

export type TierBadge = {
  title: string;
  percent: string | null;
  extraData: string;
  isShowTier: boolean;
  imagePerkora: string;
  imageExtraKuota: string;
  color: string;
};

export type PackageValueRow = {
  type: string;
  /**
   * Copied from the record but not used for sorting here: rows keep the order of the list they
   * come from.
   */
  order: number;
  value: string;
  label: string;
  /** The icon's key names a content icon. */
  isIconLocal: boolean;
  icon?: PictureSource;
  color?: string;
};

export type ProductDetailSummary = {
  quota: string;
  validity: string;
  description: string;
  details: PackageValueRow[];
  isSubscription: boolean;
};

type DescribedProduct = Partial<BundleItem> & { autorenewalDescription?: Bilingual };

type Viewer = { type?: string; lang?: Language; loyalty?: LoyaltyProfile | null; loyaltyTieringStatus?: boolean };

/**
 * A kind that isn't listed, such as a gift, gets no tier whatever the viewer's level.
 */
const TIERED_KINDS = [PREDEFINED_PACKAGE, AUTORENEWAL_PACKAGE, RECOMMENDATION_PACKAGE, NONTELCO];
/**
 * Lowest level at which the loyalty row appears. A direct call of `mappingSelectedTier` has a
 * minimum of 0 unless it passes its own.
 */
const LOYALTY_ROW_LEVEL = 2;

/**
 * One object shared by all callers without a tier, so it must not be modified.
 */
const noTier: TierBadge = {
  title: '',
  percent: '',
  extraData: '',
  isShowTier: false,
  imagePerkora: '',
  imageExtraKuota: '',
  color: Color.skyBlue100,
};

export const validityLabel: Bilingual = { id: 'Masa Aktif Kuota', en: 'Quota Active Period' };

/**
 * Used when a record brings no rows. The loyalty entry has neither label nor icon, because the
 * viewer's tier supplies them.
 */
const defaultRows: Partial<PackageDetailEntry>[] = [
  { type: PACKAGE_VALUE_QUOTA, order: 1, icon: 'kv-data', isIconLocal: true, label: { id: 'Kuota', en: 'Quota' } },
  { type: PACKAGE_VALUE_VALIDITY, order: 2, icon: 'kv-validity', isIconLocal: true, label: validityLabel },
  { type: PACKAGE_VALUE_LOYALTY, order: 3 },
];

export function mappingSelectedTier(request: Viewer & { isShowTier?: boolean; lvlMinimum?: number }): TierBadge {
  const { type = '', lang = 'id', loyalty, loyaltyTieringStatus, isShowTier = true, lvlMinimum = 0 } = request;
  const extraData = loyalty?.benefit.extra_kuota?.title;
  const applies = TIERED_KINDS.includes(type) && loyaltyTieringStatus && isShowTier;
  // The order matters: `extraData` is read from `loyalty`, so testing it first rules out a missing
  // profile before `loyalty.level` is touched. A missing level counts as 0, which passes a minimum
  // of 0 but not one of 2.
  if (!applies || !extraData || (loyalty.level || 0) < lvlMinimum) return noTier;

  // An extra titled `Ekstra 20%` gives a `percent` of `20%`. A title missing in the chosen
  // language falls back to the Indonesian one.
  return {
    title: loyalty.title[lang] || loyalty.title.id || '',
    percent: getValuePercentage(extraData),
    extraData,
    isShowTier: true,
    imagePerkora: loyalty.imagePerkora ?? '',
    imageExtraKuota: loyalty.imageExtraKuota,
    color: loyalty.bgColorProfile || noTier.color,
  };
}

function toRow(entry: Partial<PackageDetailEntry>, lang: Language): PackageValueRow {
  const { type = '', order = 1, value = '', isIconLocal = false, icon } = entry;
  // Remote icons go by address, and `img-help` stands in when the entry names none. Local icons
  // are looked up by key instead.
  const remote = icon ? { uri: icon } : 'img-help';
  return {
    type,
    order,
    value,
    label: entry.label?.[lang] ?? '',
    isIconLocal,
    icon: isIconLocal ? { key: icon } : remote,
  };
}

type ValuesRequest = Viewer & {
  quota: string;
  validity: string;
  data?: Partial<PackageDetailEntry>[];
  isShowTier?: boolean;
};

export function mappingPackageValue({ quota, validity, data = [], ...viewer }: ValuesRequest): PackageValueRow[] {
  const tier = mappingSelectedTier({ ...viewer, lvlMinimum: LOYALTY_ROW_LEVEL });

  // `flatMap` lets a row drop out: an object adds itself, an empty array adds nothing. With the
  // default rows and tiering on, a member at level 1 gets two rows and one at level 2 gets three.
  return (data.length > 0 ? data : defaultRows).flatMap(entry => {
    const row = toRow(entry, viewer.lang ?? 'id');
    if (row.type === PACKAGE_VALUE_QUOTA) return { ...row, value: quota };
    if (row.type === PACKAGE_VALUE_VALIDITY) return { ...row, value: validity };
    if (row.type !== PACKAGE_VALUE_LOYALTY) return row;
    return tier.isShowTier
      ? {
          ...row,
          icon: tier.imagePerkora ? { key: tier.imagePerkora } : undefined,
          label: tier.title,
          value: tier.extraData,
        }
      : [];
  });
}

function getDescription(product: DescribedProduct, lang: Language, isSubscription: boolean) {
  // `||` treats an empty text like a missing one, so the search moves on to the subscription's own
  // description and then to the short texts below.
  const main = product.packageDescription?.[lang] || (isSubscription ? product.autorenewalDescription?.[lang] : '');
  if (main) return isTagHTML(main) ? main : convertToHTML(main);

  const short = product.adDesc || product.desc;
  return short ? `<p><b>${transformText('title.information', lang)}</b></p><ul><li>${short}</li>\n</ul>` : '';
}

export function mappingDataProductDetail(request: Viewer & { data?: DescribedProduct }): ProductDetailSummary {
  const { data = {}, ...viewer } = request;
  const { lang = 'id' } = viewer;
  const quota = quotaText(data);
  const validity = validityText(data, lang);
  const isSubscription = viewer.type === AUTORENEWAL_PACKAGE;
  // The explicit `false` is needed: an undefined `isShowTier` would take the default `true` in
  // `mappingSelectedTier` and show the loyalty row for a product without tiering.
  const rows = { data: data.packageDetailList, isShowTier: data.isTiering ?? false };

  return {
    quota,
    validity,
    isSubscription,
    description: getDescription(data, lang, isSubscription),
    details: mappingPackageValue({ ...viewer, ...rows, quota, validity }),
  };
}
