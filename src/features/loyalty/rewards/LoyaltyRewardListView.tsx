import { View } from 'react-native';
import {
  Color,
  Image,
  Loaded,
  Lost,
  METRICS,
  moderateScale,
  NavBar,
  ScrollView,
  sheet,
  Skeleton,
  Text,
  useInsets,
  type LoadState,
} from '@/components';
import { CardRequestLocation } from '@/features/nearby/views/CardRequestLocation';
import type { Language } from '@/languages/types';
import type { RewardBrand, RewardCategoryGroup, RewardItem } from '@/store/rewardRecords';
import type { LoyaltyProfile } from '@/store/slices/loyalty';
import { formatTime } from '@/utils/time';
import { CardPointLoyalty } from '../views/CardPointLoyalty';
import { CardPromoReward } from '../views/CardPromoReward';
import { HeaderListReward } from '../views/HeaderListReward';
import { HeaderSectionLoyalty } from '../views/HeaderSectionLoyalty';
import { sectionsOf } from './rules';
import { BrandShelf, CARD_GAP, HeadingSkeleton, RewardShelf, RewardSkeleton } from './shelves';

type Press = () => unknown;

type Props = {
  /** The rewards' load. */
  load: LoadState;
  language: Language;
  loyalty: LoyaltyProfile | null;
  coins: number | null;
  onRetryCoins?: () => unknown;
  groups: RewardCategoryGroup[];
  brands: RewardBrand[];
  nearby: RewardItem[];
  nearbyLoad: LoadState;
  city: string;
  onPressReward: (reward: RewardItem, isLBO?: boolean) => unknown;
  onPressBrand: (brand: RewardBrand) => unknown;
  onPressCategory: (categoryId: RewardItem['categoryId'], categoryName: string) => unknown;
} & Record<'isLocationGranted' | 'isLoading' | 'isLoadingBrand' | 'refreshing', boolean> &
  Record<'onBack' | 'onRefresh' | 'onPressHistory' | 'onPressLevel', Press> &
  Record<'onPressAllBrands' | 'onPressAllNearby' | 'onActivateLocation', Press>;

const MOST_NEARBY = 3;

function Promo({ groups, language, isLoading, onPressReward }: Props) {
  const { promo } = sectionsOf(groups, language);
  if (!isLoading && !promo) return null;
  return (
    <View testID="PromoSection">
      {isLoading ? <HeadingSkeleton /> : <HeaderSectionLoyalty title="loyalty.title.promo" showAction={false} />}
      <View style={styles.stack}>
        {isLoading ? (
          <Skeleton width="100%" height={moderateScale(104)} radius={12} />
        ) : (
          <CardPromoReward data={promo} language={language} onPress={onPressReward} />
        )}
      </View>
    </View>
  );
}

function Nearby({ nearby, nearbyLoad, language, isLocationGranted, ...props }: Props) {
  const hasNone = nearby.length === 0;
  if (isLocationGranted && hasNone && !nearbyLoad.isLoading && !nearbyLoad.isLost) return null;
  return (
    <View testID="NearbySection">
      <HeaderSectionLoyalty
        isLBO
        title="perkora.text.onlyIn"
        isDetected={isLocationGranted && !hasNone}
        currentLocation={props.city}
        showAction={nearby.length > MOST_NEARBY}
        onPress={props.onPressAllNearby}
      />
      <View style={styles.stack}>
        {isLocationGranted ? (
          <Loaded load={nearbyLoad} placeholder={<Skeleton width="100%" height={moderateScale(104)} radius={12} />}>
            {nearby.slice(0, MOST_NEARBY).map((reward, at) => (
              <CardPromoReward key={at} isLBO data={reward} language={language} onPress={props.onPressReward} />
            ))}
          </Loaded>
        ) : (
          <CardRequestLocation onPress={props.onActivateLocation} />
        )}
      </View>
    </View>
  );
}

function Brands({ brands, isLoadingBrand, refreshing, onPressAllBrands, onPressBrand }: Props) {
  if (brands.length === 0 && (refreshing || !isLoadingBrand)) return null;
  if (isLoadingBrand) {
    return (
      <View>
        <HeadingSkeleton />
        <View style={[styles.waiting, styles.waitingBrands]}>
          {[0, 1, 2, 3, 4].map(at => (
            <Skeleton key={at} width={moderateScale(56)} height={moderateScale(56)} radius={12} />
          ))}
        </View>
      </View>
    );
  }
  return (
    <View testID="BrandSection">
      <HeaderSectionLoyalty
        title="loyalty.title.selectedBrand"
        titleSeeAll="button.seeDetail"
        onPress={onPressAllBrands}
      />
      <BrandShelf brands={brands} onPress={onPressBrand} />
    </View>
  );
}

function Categories({ groups, language, load, isLoading, onPressCategory, onPressReward }: Props) {
  const { shelves, hasCategories } = sectionsOf(groups, language);
  if (load.isLost) return <Lost onRetry={load.reload} />;
  if (isLoading) {
    return (
      <View>
        <HeadingSkeleton />
        <View style={styles.waiting}>
          <RewardSkeleton />
          <RewardSkeleton />
        </View>
      </View>
    );
  }
  if (!hasCategories) {
    return (
      <View testID="NoRewards" style={styles.none}>
        <Image source="img-reward" imgWidth={moderateScale(160)} />
        <Text center color={Color.grey75} text="loyalty.desc.emptyListReward" />
      </View>
    );
  }
  return shelves.map(({ categoryId, name, rewards }, at) => (
    <View key={at} testID={`Category${categoryId}`}>
      <HeaderSectionLoyalty translate={false} title={name} onPress={() => onPressCategory(categoryId, name)} />
      <RewardShelf rewards={rewards} language={language} onPress={reward => onPressReward(reward)} />
    </View>
  ));
}

export function LoyaltyRewardListView(props: Props) {
  const { loyalty, language } = props;
  const paddingBottom = useInsets().bottom + METRICS.gutter.s;
  return (
    <View style={styles.page}>
      <NavBar white title="loyalty.header.reward" onPressLeft={props.onBack} style={styles.blue} />
      <ScrollView testID="RewardCatalogue" refreshing={props.refreshing} onRefresh={props.onRefresh}>
        <View style={[styles.blue, styles.header]}>
          <HeaderListReward
            kcoin={props.coins}
            onRetryCoins={props.onRetryCoins}
            time={formatTime(loyalty?.expiredPoin, 'DD MMM YYYY', language, 'DD/MM/YYYY')}
            onPressKcoinHistory={props.onPressHistory}
          />
        </View>
        <View style={styles.level}>
          <CardPointLoyalty
            image={loyalty?.imageLevel}
            title={loyalty?.title[language]}
            isLoading={props.isLoading}
            onPress={props.onPressLevel}
          />
        </View>
        <View style={[styles.sections, { paddingBottom }]}>
          <Promo {...props} />
          <Nearby {...props} />
          <Brands {...props} />
          <Categories {...props} />
        </View>
      </ScrollView>
    </View>
  );
}

const { xs, s, m, l } = METRICS.gutter;
const OVERLAP = moderateScale(36);
const padded = { gap: CARD_GAP, paddingHorizontal: s, paddingVertical: xs };

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.grey15 },
  blue: { backgroundColor: Color.skyBlue125 },
  header: { paddingBottom: OVERLAP, borderBottomLeftRadius: m, borderBottomRightRadius: m },
  level: { margin: s, marginTop: -OVERLAP },
  sections: { gap: xs },
  stack: padded,
  waiting: { ...padded, flexDirection: 'row', overflow: 'hidden' },
  // As high as with names of two lines.
  waitingBrands: { gap: m, paddingBottom: l + xs },
  none: { alignItems: 'center', gap: s, padding: l },
});
