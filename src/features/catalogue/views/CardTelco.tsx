import { StyleSheet, View } from 'react-native';
import {
  Button,
  Color,
  FONTS,
  Icon,
  Image,
  METRICS,
  moderateScale,
  Number as Amount,
  Pressable,
  Ribbon,
  sheet,
  Text,
  width,
} from '@/components';
import type { Language } from '@/languages/types';
import type { BundleItem, PackageTag } from '@/store/catalogueRecords';
import type { LoyaltyProfile } from '@/store/slices/loyalty';
import { PREDEFINED_PACKAGE, RECOMMENDATION_PACKAGE } from '@/utils/constants/orders';
import { mappingSelectedTier } from '../detail/productValues';
import { TierChip } from './TierChip';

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

const nameOf = ({ data, variant }: PartProps) =>
  `${data.isTiering ? 'Buttontearing' : (namePrefixes[variant] ?? 'VodazoPackageBtn')}${data.id ?? ''}`;

function Ribbons({ tags = [] }: { tags?: (PackageTag | undefined)[] }) {
  const titled = tags.filter(tag => tag?.title);
  return (
    <View style={styles.ribbons}>
      {titled.map((tag, index) => (
        <Ribbon
          key={index}
          isV2
          isFirst={index === 0}
          isLast={index === titled.length - 1}
          titleRibbon={tag?.title}
          colorRibbon={tag?.color || Color.freshOrange100}
        />
      ))}
    </View>
  );
}

function QuotaRow({ data, variant, quota = '1 Gb', displayValidity = '1 Day', isSummary, ...viewer }: PartProps) {
  const { lang, loyalty, loyaltyTieringStatus } = viewer;
  const isShowTier = data.isTiering ?? false;
  const tier = mappingSelectedTier({ type: variant, lang, loyalty, loyaltyTieringStatus, isShowTier });
  const height = moderateScale(isSummary ? 21 : 24);

  return (
    <View style={[styles.quotaRow, !isSummary && styles.wrapping, { minHeight: height }]}>
      <Text translate={false} bold h3={!isSummary} numberOfLines={1}>
        {quota}
      </Text>
      <TierChip tier={tier} height={height} />
      <View style={styles.validity}>
        <View style={styles.rule} />
        <Text translate={false} color={Color.grey100}>
          {displayValidity}
        </Text>
      </View>
    </View>
  );
}

function Offer({ data, variant, isSelected, isHideSeeDetail, onPress, onPressDetail }: PartProps) {
  return (
    <View style={styles.offer}>
      <View style={styles.terms}>
        <View style={styles.prices}>
          <Amount currency bold value={data.price} />
          {Math.trunc(data.fakePrice ?? 0) > 0 && <Amount currency value={data.fakePrice} style={styles.oldPrice} />}
        </View>
        {!isHideSeeDetail && (
          <Pressable testID={`SeeDetail${data.id}`} onPress={() => onPressDetail?.()} style={styles.link}>
            <Text caption lg underline color={Color.grey100} text="button.seeDetail" />
          </Pressable>
        )}
      </View>
      {variant === RECOMMENDATION_PACKAGE && (
        <Button small name={`BuyPackage${data.id}`} title="button.buy" onPress={() => onPress?.()} style={styles.buy} />
      )}
      {variant === PREDEFINED_PACKAGE && (
        <Pressable
          name={`SelectPackage${data.id}`}
          aria-pressed={!!isSelected}
          onPress={() => onPress?.()}
          style={[styles.toggle, isSelected && styles.selected]}
        >
          <Icon name={isSelected ? 'kv-check' : 'kv-plus'} color={isSelected ? Color.white : Color.skyBlue125} />
        </Pressable>
      )}
    </View>
  );
}

export function CardTelco({ data = {}, variant = PREDEFINED_PACKAGE, ...others }: CardTelcoProps) {
  const { isDetail, isLast, onPress } = others;
  const isSummary = isDetail && others.isSummary;
  const props = { ...others, data, variant, isSummary };
  const isRecommended = variant === RECOMMENDATION_PACKAGE;
  const isCompact = isRecommended || others.isHorizontal;
  const hasVisual = !isCompact && !isSummary && !!data.img;
  const gap = isLast ? gutter.m : gutter.xs;
  const inList = [styles.listed, isCompact ? [styles.compact, { marginRight: gap }] : { marginBottom: gap }];

  return (
    // No button itself, since it holds buttons.
    <Pressable
      name={nameOf(props)}
      role="group"
      hitSlop={0}
      accessible={!isDetail && !isRecommended && variant !== PREDEFINED_PACKAGE}
      disabled={!onPress && isDetail}
      onPress={() => onPress?.()}
      style={!isDetail && inList}
    >
      <View style={[styles.face, isDetail ? styles.detail : styles.listedFace, isSummary && styles.summary]}>
        <Image source="img-product-package-bg-large" style={StyleSheet.absoluteFill} />
        {hasVisual && <Image source={{ uri: data.img }} resizeMode="contain" style={styles.visual} />}
        {!isSummary && <Ribbons tags={isRecommended ? data.packageTags : [data.ribbon]} />}
        <View style={isSummary ? styles.line : [styles.heading, hasVisual && styles.besideVisual]}>
          <Text translate={false} bold md={!isSummary} numberOfLines={isDetail && !isSummary ? 2 : 1}>
            {data.title ?? others.title}
          </Text>
          <QuotaRow {...props} />
        </View>
        {!isDetail && <Offer {...props} />}
      </View>
    </Pressable>
  );
}

const { gutter } = METRICS;
const row = { flexDirection: 'row', alignItems: 'center' } as const;
const TOGGLE = moderateScale(36);

const styles = sheet({
  listed: { borderRadius: gutter.xs, backgroundColor: Color.white, ...METRICS.dynamicShadow(2) },
  compact: { width: width - moderateScale(105) },
  face: { overflow: 'hidden', backgroundColor: Color.white },
  listedFace: {
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: moderateScale(12),
    minHeight: moderateScale(132),
    padding: gutter.s,
    paddingTop: moderateScale(22),
    borderRadius: gutter.xs,
  },
  detail: {
    justifyContent: 'center',
    minHeight: DETAIL_HEIGHT,
    paddingHorizontal: gutter.m,
    paddingVertical: gutter.xs,
  },
  summary: { minHeight: SUMMARY_HEIGHT },
  visual: { position: 'absolute', top: 0, right: 0, bottom: 0, width: moderateScale(140) },
  ribbons: { ...row, position: 'absolute', top: 0, right: 0 },
  heading: { gap: gutter.xxxs },
  besideVisual: { marginRight: moderateScale(115) },
  line: { ...row, justifyContent: 'space-between', gap: gutter.xs },
  quotaRow: { ...row, columnGap: gutter.xs },
  wrapping: { flexWrap: 'wrap' },
  validity: { ...row, gap: gutter.xs },
  rule: { width: 1, height: gutter.s, backgroundColor: Color.grey50 },
  offer: { ...row, alignItems: 'flex-end', gap: gutter.xs },
  terms: { flex: 1, gap: gutter.xxxs },
  prices: { ...row, flexWrap: 'wrap', columnGap: gutter.xs },
  oldPrice: { fontSize: FONTS.size.XXS, color: Color.grey75, textDecorationLine: 'line-through' },
  link: { alignSelf: 'flex-start' },
  buy: { height: TOGGLE, paddingHorizontal: moderateScale(20) },
  toggle: {
    width: TOGGLE,
    height: TOGGLE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: TOGGLE / 2,
    borderWidth: 1,
    borderColor: Color.skyBlue50,
    backgroundColor: Color.skyBlue25,
  },
  selected: { borderColor: Color.skyBlue100, backgroundColor: Color.skyBlue100 },
});
