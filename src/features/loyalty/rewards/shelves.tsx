import { View } from 'react-native';
import { Color, List, METRICS, moderateScale, scaledSize, sheet, Skeleton, width } from '@/components';
import type { Language } from '@/languages/types';
import type { RewardBrand, RewardItem } from '@/store/rewardRecords';
import { brandPicture } from '../pictures';
import { CardBrand } from '../views/CardBrand';
import { CardLoyaltyReward, REWARD_CARD } from '../views/CardLoyaltyReward';

const { xs, s } = METRICS.gutter;

export const CARD_GAP = moderateScale(12);

/** Two to a row on every screen, which the card's own width would not allow. */
export const gridCard = { width: Math.floor((width - 2 * s - CARD_GAP) / 2) };

type RewardsProps = { rewards: RewardItem[]; language: Language; onPress: (reward: RewardItem) => unknown };

export function RewardShelf({ rewards, language, onPress }: RewardsProps) {
  return (
    <List
      {...strip}
      data={rewards}
      keyExtractor={(reward, at) => `${reward.packageId}-${at}`}
      renderItem={({ item }) => <CardLoyaltyReward data={item} language={language} onPress={onPress} />}
    />
  );
}

type BrandsProps = { brands: RewardBrand[]; isBrandList?: boolean; onPress: (brand: RewardBrand) => unknown };

export function BrandShelf({ brands, isBrandList, onPress }: BrandsProps) {
  return (
    <List
      {...strip}
      data={brands}
      keyExtractor={(brand, at) => `${brand.slug}-${at}`}
      renderItem={({ item }) => (
        <CardBrand
          data={item}
          urlImage={brandPicture(item.logo)}
          isBrandList={isBrandList}
          onPress={() => onPress(item)}
        />
      )}
    />
  );
}

export function RewardSkeleton() {
  return (
    <View testID="RewardSkeleton" style={[styles.reward, gridCard]}>
      <Skeleton width="100%" height={moderateScale(104)} radius={10} />
      <View style={styles.lines}>
        <Skeleton {...scaledSize(42, 10)} />
        <Skeleton {...scaledSize(96, 10)} />
        <Skeleton {...scaledSize(64, 10)} />
        <View style={styles.price}>
          <Skeleton {...scaledSize(16, 16)} />
          <Skeleton {...scaledSize(20, 16)} />
        </View>
      </View>
    </View>
  );
}

export function BrandSkeleton() {
  return (
    <View style={styles.brand}>
      <Skeleton {...scaledSize(64, 64)} radius={20} />
      <Skeleton {...scaledSize(62, 8)} />
    </View>
  );
}

export function HeadingSkeleton() {
  return <Skeleton {...scaledSize(120, 20)} style={styles.heading} />;
}

const ground = { borderRadius: moderateScale(12), backgroundColor: Color.white };

const styles = sheet({
  strip: { flexGrow: 0 },
  cards: { gap: CARD_GAP, paddingHorizontal: s, paddingVertical: xs },
  reward: { ...ground, height: REWARD_CARD.height },
  lines: { flex: 1, gap: xs, padding: CARD_GAP },
  price: { flexDirection: 'row', gap: xs, marginTop: 'auto' },
  brand: { ...ground, ...scaledSize(96, 104), alignItems: 'center', justifyContent: 'space-evenly' },
  heading: { marginHorizontal: s, marginVertical: xs },
});

const strip = {
  horizontal: true,
  showsHorizontalScrollIndicator: false,
  style: styles.strip,
  contentContainerStyle: styles.cards,
};
