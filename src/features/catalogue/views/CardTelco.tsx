import { View } from 'react-native';
import { Color, FONTS, Image, METRICS, moderateScale, Pressable, sheet, Text, width } from '@/components';
import type { Language } from '@/languages/types';
import type { BundleItem } from '@/store/catalogueRecords';
import type { LoyaltyProfile } from '@/store/slices/loyalty';
import {
  AUTORENEWAL_PACKAGE,
  PREDEFINED_PACKAGE,
  RECOMMENDATION_PACKAGE,
  REQUEST_GIFT_PACKAGE,
  SEND_GIFT_PACKAGE,
} from '@/utils/constants/orders';
import { mappingSelectedTier } from '../detail/productValues';
import { Card } from './parts/Card';
import { PillMark, SelectMark } from './parts/marks';
import { Price } from './parts/Price';
import { QuotaLine } from './parts/QuotaLine';
import { CornerTags } from './parts/ribbons';
import { TierPill } from './parts/TierPill';

export type CardTelcoProps = {
  data?: Partial<BundleItem>;
  variant?: string;
  quota?: string | number;
  displayValidity?: string;
  title?: string;
  lang?: Language;
  loyalty?: LoyaltyProfile | null;
  loyaltyTieringStatus?: boolean;
  isSelected?: boolean;
  isLast?: boolean;
  isHorizontal?: boolean;
  isDetail?: boolean;
  isSummary?: boolean;
  isHideSeeDetail?: boolean;
  onPress?: () => unknown;
  onPressDetail?: () => unknown;
};

type PartProps = CardTelcoProps & { data: Partial<BundleItem>; variant: string };

export const DETAIL_HEIGHT = moderateScale(117);
export const SUMMARY_HEIGHT = moderateScale(56);

const namePrefixes: Record<string, string | undefined> = {
  SEND_GIFT_PACKAGE: 'ChooseDataGift',
  REQUEST_GIFT_PACKAGE: 'ChooseDataGift',
  AUTORENEWAL_PACKAGE: 'AutorenewalPackageBtn',
  RECOMMENDATION_PACKAGE: 'VodazoRecommendationPackageBtn',
};

function nameOf({ data, variant }: PartProps) {
  const isGift = variant === SEND_GIFT_PACKAGE || variant === REQUEST_GIFT_PACKAGE;
  return `${data.isTiering && !isGift ? 'Buttontearing' : (namePrefixes[variant] ?? 'VodazoPackageBtn')}${data.id ?? ''}`;
}

function Quota({ data, variant, quota = '1 Gb', displayValidity = '1 Day', isSummary, ...viewer }: PartProps) {
  const { lang, loyalty, loyaltyTieringStatus } = viewer;
  const isShowTier = data.isTiering ?? false;
  const tier = mappingSelectedTier({ type: variant, lang, loyalty, loyaltyTieringStatus, isShowTier });

  return (
    <QuotaLine
      quota={String(quota)}
      validity={displayValidity}
      size={isSummary ? FONTS.size.M : FONTS.size.XXL}
      validitySize={isSummary ? FONTS.size.XS : FONTS.size.S}
      badge={<TierPill tier={tier} height={isSummary ? 21 : 24} />}
    />
  );
}

function Offer({
  data,
  variant,
  isSelected,
  isHideSeeDetail,
  onPressDetail,
  hasVisual,
}: PartProps & { hasVisual: boolean }) {
  return (
    <View style={styles.offer}>
      <View style={[styles.terms, hasVisual && styles.termsBesideVisual]}>
        <Price value={data.price} former={data.fakePrice} />
        {!isHideSeeDetail && (
          <Pressable role="link" testID={`SeeDetail${data.id}`} onPress={() => onPressDetail?.()}>
            <Text caption lg underline color={Color.grey100} text="button.seeDetail" />
          </Pressable>
        )}
      </View>
      {variant === RECOMMENDATION_PACKAGE && <PillMark title="button.buy" />}
      {variant === PREDEFINED_PACKAGE && <SelectMark isSelected={isSelected} size={36} />}
    </View>
  );
}

export function CardTelco({ data = {}, variant = PREDEFINED_PACKAGE, ...others }: CardTelcoProps) {
  const { isDetail, isLast } = others;
  const isSummary = isDetail && others.isSummary;
  const props = { ...others, data, variant, isSummary };
  const isRecommended = variant === RECOMMENDATION_PACKAGE;
  const hasOwnTags = isRecommended || (variant === AUTORENEWAL_PACKAGE && data.packageTags);
  const isCompact = isRecommended || others.isHorizontal;
  const hasVisual = !isCompact && !isSummary && !!data.img;
  const hasPlus = !isDetail && variant === PREDEFINED_PACKAGE;
  const gap = isLast ? gutter.m : gutter.xs;
  const hasDetail = !isDetail && !others.isHideSeeDetail;
  const inList = isCompact ? [styles.compact, { marginRight: gap }] : { marginBottom: gap };

  return (
    <Card
      isPatterned
      name={nameOf(props)}
      onPress={others.onPress}
      inner={hasDetail && { spoken: 'button.seeDetail', onPress: () => others.onPressDetail?.() }}
      isSelected={variant === PREDEFINED_PACKAGE ? others.isSelected : undefined}
      radius={isDetail ? 0 : gutter.xs}
      style={isDetail ? styles.flat : inList}
      contentStyle={[isDetail ? styles.detail : styles.listed, isSummary && styles.summary]}
    >
      {hasVisual && (
        <Image source={{ uri: data.img }} resizeMode="contain" style={[styles.visual, hasPlus && styles.besidePlus]} />
      )}
      {!isSummary && <CornerTags tags={hasOwnTags ? data.packageTags : [data.ribbon]} />}
      <View style={isSummary ? styles.line : [styles.heading, hasVisual && styles.besideVisual]}>
        <Text translate={false} bold md={!isSummary} numberOfLines={isDetail && !isSummary ? 2 : 1}>
          {data.title ?? others.title}
        </Text>
        <Quota {...props} />
      </View>
      {!isDetail && <Offer {...props} hasVisual={hasVisual} />}
    </Card>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  compact: { width: width - moderateScale(105) },
  flat: { elevation: 0, shadowOpacity: 0, boxShadow: 'none' },
  listed: {
    justifyContent: 'space-between',
    gap: gutter.xs,
    minHeight: moderateScale(132),
    padding: gutter.s,
    paddingTop: moderateScale(22),
  },
  detail: {
    justifyContent: 'center',
    minHeight: DETAIL_HEIGHT,
    paddingHorizontal: gutter.m,
    paddingVertical: gutter.xs,
  },
  summary: { minHeight: SUMMARY_HEIGHT },
  visual: { position: 'absolute', top: 0, right: 0, bottom: 0, width: moderateScale(140) },
  besidePlus: { right: moderateScale(52), width: moderateScale(84) },
  heading: { gap: moderateScale(2) },
  besideVisual: { marginRight: moderateScale(115) },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: gutter.xs },
  offer: { flexDirection: 'row', alignItems: 'flex-end', gap: gutter.xs },
  terms: { flex: 1, alignItems: 'flex-start', gap: gutter.xxxs },
  termsBesideVisual: { marginRight: moderateScale(68) },
});
