import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  ButtonShareV2,
  Color,
  FONTS,
  Image,
  METRICS,
  moderateScale,
  Pressable,
  sheet,
  Text,
  useSpokenName,
  width,
} from '@/components';
import type { Language } from '@/languages/types';
import type { NonTelcoItem } from '@/store/nonTelcoRecords';
import type { LoyaltyProfile } from '@/store/slices/loyalty';
import { NONTELCO } from '@/utils/constants/orders';
import { mappingSelectedTier } from '../detail/productValues';
import { quotaText, validityText } from '../displayTexts';
import { Card } from '../views/parts/Card';
import { SelectMark } from '../views/parts/marks';
import { Price, StruckPrice } from '../views/parts/Price';
import { QuotaLine } from '../views/parts/QuotaLine';
import { CornerTags } from '../views/parts/ribbons';
import { TierPill } from '../views/parts/TierPill';
import { isSoldOut } from './variants';

type Props<Item> = {
  data: Item;
  isDetail?: boolean;
  language?: Language;
  loyalty?: LoyaltyProfile | null;
  loyaltyTieringStatus?: boolean;
  isSelected?: boolean;
  /** The cart holds one item of goods at most: only that one keeps its button. */
  isSinglePurchase?: boolean;
  isCardOnKtainment?: boolean;
  isShowShare?: boolean;
  onPressShare?: () => unknown;
  onPressAddToCart?: (item: Item) => unknown;
  onPressCardNonTelco?: (item: Item) => unknown;
};

type Goods = Partial<NonTelcoItem>;

function Heading({ data, onShare }: { data: Goods; onShare?: () => unknown }) {
  const name = `NonTelcoPakcage${data.id ?? ''}`;
  return (
    <View testID={name} accessibilityLabel={useSpokenName(name)} style={styles.heading}>
      <Image source="img-product-package-bg-large" style={StyleSheet.absoluteFill} />
      <View style={styles.headingWords}>
        <Text translate={false} md bold>
          {data.title}
        </Text>
        <QuotaLine quota={`+ ${quotaText(data)}`} size={FONTS.size.XXL} />
      </View>
      {onShare && <ButtonShareV2 onPress={() => onShare()} />}
    </View>
  );
}

function GoodsCard<Item extends Goods>(props: Props<Item>) {
  const { data, language, loyalty, loyaltyTieringStatus, isSelected, isSinglePurchase, isCardOnKtainment } = props;
  if (props.isDetail) return <Heading data={data} onShare={props.isShowShare ? props.onPressShare : undefined} />;

  const isGone = data.merchandiseData !== undefined && isSoldOut(data.merchandiseData);
  const hasButton = !isCardOnKtainment && !isGone && (!isSinglePurchase || isSelected);
  const tier = mappingSelectedTier({ type: NONTELCO, loyalty, loyaltyTieringStatus, isShowTier: !!data.isTiering });

  // The button lies over the card, not in it, so that a screen reader reaches both.
  return (
    <View style={styles.cell}>
      <Card
        name={`NonTelcoCard${data.id}`}
        onPress={() => props.onPressCardNonTelco?.(data)}
        disabled={isGone}
        isSelected={hasButton && isSelected}
        style={styles.card}
      >
        <View style={styles.picture}>
          <Image source="img-pattern-nontelco" style={StyleSheet.absoluteFill} />
          <Image source={{ uri: data.merchandiseData?.imageUrl }} grayscale={isGone} style={StyleSheet.absoluteFill} />
          {isGone && (
            <View style={styles.soldOut}>
              <Text translate={false} bold center color={Color.white}>
                {language === 'id' ? 'HABIS' : 'SOLD OUT'}
              </Text>
            </View>
          )}
          <View style={styles.tier}>
            <TierPill tier={tier} height={21} />
          </View>
        </View>
        <View style={styles.words}>
          <Text translate={false} bold numberOfLines={2} style={styles.title}>
            {data.title}
          </Text>
          <QuotaLine
            quota={`+${quotaText(data)}`}
            validity={validityText(data, language ?? 'id')}
            size={FONTS.size.S}
            validitySize={FONTS.size.XXS}
            color={isGone ? Color.grey75 : Color.skyBlue125}
          />
          <View style={styles.prices}>
            {!!data.fakePrice && <StruckPrice value={data.fakePrice} />}
            <Price value={data.price} size={FONTS.size.S} />
          </View>
        </View>
        <CornerTags tags={[data.ribbon]} />
      </Card>
      {hasButton && (
        <Pressable
          name={`NonTelcoAdd${data.id}`}
          spoken={isSelected ? 'cart.remove' : 'button.addItem'}
          onPress={() => props.onPressAddToCart?.(data)}
          style={styles.add}
        >
          <SelectMark size={30} isSelected={isSelected} />
        </Pressable>
      )}
    </View>
  );
}

export const CardNonTelco = memo(GoodsCard) as typeof GoodsCard;

const { xs, m, s } = METRICS.gutter;
const LINE = moderateScale(17);
const BADGE = moderateScale(68);

const styles = sheet({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: xs,
    paddingHorizontal: m,
    paddingVertical: s,
    backgroundColor: Color.white,
  },
  headingWords: { flex: 1, gap: moderateScale(2) },
  cell: { width: width / 2 - moderateScale(32) },
  card: { flexGrow: 1, minHeight: moderateScale(261) },
  picture: { alignItems: 'center', justifyContent: 'center', height: moderateScale(156) },
  soldOut: {
    justifyContent: 'center',
    width: BADGE,
    height: BADGE,
    padding: xs,
    borderRadius: BADGE / 2,
    backgroundColor: Color.transparentGrey80,
  },
  tier: { position: 'absolute', left: xs, bottom: xs },
  words: { flexGrow: 1, gap: moderateScale(3), padding: xs },
  title: { minHeight: 2 * LINE, lineHeight: LINE },
  prices: { justifyContent: 'flex-end', minHeight: moderateScale(33), marginTop: 'auto' },
  add: { position: 'absolute', right: xs, bottom: xs, zIndex: 1 },
});
