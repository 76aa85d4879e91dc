import { useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import {
  Color,
  Loaded,
  Lost,
  METRICS,
  NavBar,
  Panel,
  ScrollView,
  sheet,
  Text,
  useNavBarSize,
  useSettled,
  type LoadState,
} from '@/components';
import { hasNothingLeft } from '@/features/catalogue/flashSale/stock';
import { splitBundleItems } from '@/features/catalogue/lists';
import { getValidityFilterOptions, getValidtionOptionsByPackageValidity } from '@/features/catalogue/validityFilter';
import { CardCampaignFlashSale } from '@/features/catalogue/views/CardCampaignFlashSale';
import { StickyFilter } from '@/features/catalogue/views/StickyFilter';
import { areOffersAwaited } from '@/features/nearby/offerSection';
import { CardBundleLBO } from '@/features/nearby/views/CardBundleLBO';
import type { BundleItem } from '@/store/catalogueRecords';
import { useAppSelector, useLanguage } from '@/store/hooks';
import type { FlashSaleBanner } from '@/store/slices/flashsale';
import { VALIDITY_ALL } from '@/utils/constants/orders';
import { isEmpty } from '@/utils/values';
import type { LocationOffers } from '../locationOffers';
import { BundlePredefinedRoduz } from '../views/BundlePredefinedRoduz';
import { BundlePromoRoduz } from '../views/BundlePromoRoduz';
import { CardBundleRoduzBYO } from '../views/CardBundleRoduzBYO';

interface Props {
  sale?: FlashSaleBanner;
  offers: LocationOffers;
  lists: LoadState;
  own: LoadState;
  hasReferral: boolean;
  goBack: () => unknown;
  onSelect: (item: BundleItem) => unknown;
  onSelectLbo: (item: BundleItem) => unknown;
  modalUpdatePackage: () => unknown;
  navigateToFlashSalePage: () => unknown;
  /** What lies over the list. */
  children?: ReactNode;
}

const BAR_FADE = [20, 40];

function OfferSection({ offers, onSelectLbo }: Pick<Props, 'offers' | 'onSelectLbo'>) {
  const lbo = useAppSelector(state => state.lbo);
  return (
    <View style={styles.section}>
      <CardBundleLBO
        {...offers.card}
        isDashboard
        isAwaited={areOffersAwaited(lbo, lbo.packageList)}
        campaignList={lbo.packageList}
        bannerConfig={lbo.bannerConfig.roduzPackage}
        onPress={onSelectLbo}
      />
    </View>
  );
}

export function ViewChoosePackages(props: Props) {
  const { sale, offers, lists, own, onSelect } = props;
  const language = useLanguage();
  const bar = useNavBarSize();
  const { promoBundle, predefinedBundle, BYOBundle } = splitBundleItems(
    useAppSelector(state => state.products.bundleData),
  );
  const isMissing = lists.isLost && (promoBundle.length === 0 || predefinedBundle.length === 0);
  const hasOwn = !own.isLoading && !own.isEmpty && !isEmpty(BYOBundle);
  const isSettled = useSettled(!own.isLoading);
  const saleItems = useAppSelector(state => state.flashsale.packageDataFS);
  const listFilter = getValidtionOptionsByPackageValidity(getValidityFilterOptions(), predefinedBundle);
  const [validity, setValidity] = useState<string>(VALIDITY_ALL);
  const [isUnfolded, setUnfolded] = useState(false);

  const [offset] = useState(() => new Animated.Value(0));
  const [heights, setHeights] = useState({ above: Infinity, header: 0 });
  const [isBarOpaque, setBarOpaque] = useState(false);
  const [areChipsHidden, setChipsHidden] = useState(false);

  function onScroll({ nativeEvent: { contentOffset } }: NativeSyntheticEvent<NativeScrollEvent>) {
    offset.setValue(contentOffset.y);
    setBarOpaque(contentOffset.y > (BAR_FADE[0] + BAR_FADE[1]) / 2);
    setChipsHidden(contentOffset.y > heights.above + heights.header - bar.height);
  }

  function onPressFilter(type: string) {
    setValidity(type);
    Analytic.onSelectCatalogueRoduz(type);
  }

  return (
    <View testID="screen-ChoosePackages" style={styles.page}>
      <ScrollView
        testID="JoinPackages"
        bounces={false}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        contentContainerStyle={[styles.content, props.hasReferral && styles.overReferral]}
      >
        <View onLayout={({ nativeEvent: { layout } }) => setHeights(known => ({ ...known, above: layout.height }))}>
          <BundlePromoRoduz
            promoBundle={promoBundle}
            isLoading={lists.isLoading}
            activeLanguage={language}
            onSelect={onSelect}
          />
          {isMissing && (
            <Panel style={styles.section}>
              <Lost onRetry={lists.reload} />
            </Panel>
          )}
          {sale && !isEmpty(saleItems) && (
            <View style={styles.section}>
              <CardCampaignFlashSale
                dataFlashSale={sale}
                isSoldOut={hasNothingLeft(saleItems)}
                onPress={props.navigateToFlashSalePage}
              />
            </View>
          )}
          {offers.isOn && <OfferSection offers={offers} onSelectLbo={props.onSelectLbo} />}
          {(hasOwn || own.isLost) && (
            <>
              <Text lg bold role="heading" text="title.selectBundleAddOn.byo" style={styles.heading} />
              <Loaded load={own}>
                <CardBundleRoduzBYO data={BYOBundle} onPress={props.modalUpdatePackage} />
              </Loaded>
            </>
          )}
        </View>
        {(lists.isLoading || predefinedBundle.length > 0) && (
          <BundlePredefinedRoduz
            predefinedBundle={predefinedBundle}
            listFilterPackages={listFilter}
            validity={validity}
            activeLanguage={language}
            isLoading={predefinedBundle.length === 0 || !isSettled}
            isShowAllPackagePredefined={isUnfolded}
            setIsShowAllPackagePredefined={setUnfolded}
            onHeaderHeight={header => setHeights(known => ({ ...known, header }))}
            onPressFilter={onPressFilter}
            onSelect={onSelect}
          />
        )}
      </ScrollView>

      <View style={styles.header}>
        <Animated.View
          style={[
            StyleSheet.absoluteFill,
            styles.bar,
            { opacity: offset.interpolate({ inputRange: BAR_FADE, outputRange: [0, 1], extrapolate: 'clamp' }) },
          ]}
        />
        <NavBar white={!isBarOpaque} title="roduz.choosePackages.navbar" onPressLeft={props.goBack} />
        {isUnfolded && areChipsHidden && (
          <View testID="StickyValidity" style={styles.chips}>
            <StickyFilter isVodazo={false} listFilter={listFilter} typeChip={validity} onPressFilter={onPressFilter} />
          </View>
        )}
      </View>
      {props.children}
    </View>
  );
}

const { xs, s, m, l, xl } = METRICS.gutter;

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.grey15 },
  content: { paddingBottom: l },
  overReferral: { paddingBottom: l + xl + m },
  section: { marginTop: s, marginHorizontal: m },
  heading: { marginTop: m, marginBottom: xs, marginHorizontal: m },
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  bar: { backgroundColor: Color.white, borderBottomWidth: 1, borderBottomColor: Color.grey25 },
  chips: { paddingHorizontal: m, paddingBottom: xs },
});
