import type { ReactNode } from 'react';
import { View, type LayoutChangeEvent } from 'react-native';
import {
  Color,
  height,
  Image,
  Later,
  Loaded,
  METRICS,
  moderateScale,
  Panel,
  ScrollView,
  sheet,
  Text,
  Theme,
  useNavBarSize,
  usePictureFailure,
  type LoadState,
  type ScrollViewProps,
} from '@/components';
import { splitBundleItems } from '@/features/catalogue/lists';
import { getPackagesByValidity, getValidityFilterOptions } from '@/features/catalogue/validityFilter';
import { CardGiftDashboard } from '@/features/catalogue/views/CardGiftDashboard';
import { useSwitch } from '@/features/settings/switches';
import type { TextKey } from '@/languages/types';
import type { BundleItem, BundleMap } from '@/store/catalogueRecords';
import { useAppSelector } from '@/store/hooks';
import type { PackageSetting } from '@/store/slices/setting';
import { isEmpty } from '@/utils/values';
import { BYO_PACKAGE, PREDEFINED_PACKAGE, PROMO_PACKAGE } from '@/utils/constants/orders';
import { BasketRoom } from '../basket/BasketBar';
import { EntryPoints } from '../packages/EntryPoints';
import { LocationOffers, SaleEntry, ShopPackage } from '../packages/sections';
import type { PackageSection } from '../page/stickyThreshold';
import type { GiftType } from '../VodazoContext';
import { SHOP_TABS_HEIGHT } from './NavbarVodazo';
import { ValidityChips } from './ValidityChips';

type Press = (item: BundleItem) => unknown;

interface Props {
  packages: BundleMap;
  content: PackageSetting;
  lists: LoadState;
  own: LoadState;
  /** Leaves out the entry points and gifting. */
  isHideOtherSection: boolean;
  filterValidity: string;
  onSelect: Press;
  onShowDetail: Press;
  modalUpdatePackage: Press;
  onSelectLbo: Press;
  onPressActivateLocation: () => void;
  onPressFilter: (validity: string) => void;
  setPositionFilter: (section: PackageSection, height: number) => void;
  navigateToGifting: (giftType: GiftType) => void;
  onScroll: ScrollViewProps['onScroll'];
}

const placeholders = [undefined, undefined, undefined];

function Banner({ uri, minHeight }: { uri?: string; minHeight: number }) {
  const [hasFailed, noteFailure] = usePictureFailure(uri);
  return (
    <Image
      source={uri && !hasFailed ? { uri } : 'imgBannerBundleVodazo'}
      onError={noteFailure}
      style={[styles.banner, { minHeight }]}
    />
  );
}

function Heading({ given, text, isLight }: { given?: string; text: TextKey; isLight?: boolean }) {
  const look = isLight ? { color: Theme.light, style: styles.lightHeading } : { style: styles.heading };
  if (!given) return <Text lg bold role="heading" {...look} text={text} />;
  return (
    <Text lg bold role="heading" translate={false} {...look}>
      {given}
    </Text>
  );
}

function Promos({ isStacked, children }: { isStacked: boolean; children: ReactNode }) {
  if (isStacked) return <View style={[styles.inset, styles.stack]}>{children}</View>;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.promos}>
      {children}
    </ScrollView>
  );
}

export function BundleList({
  packages,
  content,
  lists,
  own,
  isHideOtherSection,
  filterValidity,
  onSelect,
  ...props
}: Props) {
  const hasOffers = useSwitch('LBO_CAMPAIGN', 'vodazo');
  const hasGifting = useSwitch('GIFTING') && !isHideOtherSection;
  // On a short screen the banner's drawing would lie under the tabs.
  const top = Math.max(0.2 * height, useNavBarSize().height + SHOP_TABS_HEIGHT + gutter.xxl);
  const { promoBundle, predefinedBundle, BYOBundle } = splitBundleItems(packages);
  // The list's own record has no size, which the chosen card names.
  const ownRecord = useAppSelector(({ products }) => products.known.packages[BYOBundle.id ?? '']);
  const ownCard = own.isLoading || own.isEmpty ? undefined : ownRecord;
  const hasList = predefinedBundle.length > 0;
  const isStacked = !lists.isLoading && !hasList && !ownCard;
  const promos = lists.isLoading && promoBundle.length === 0 ? placeholders : promoBundle;
  const isMissing = lists.isLost && (promoBundle.length === 0 || !hasList);
  const isElsewhere = useAppSelector(({ flashsale, lbo }) => flashsale.banner.length > 0 || !isEmpty(lbo.packageList));
  const hasNone = promos.length === 0 && !hasList && !ownCard && !own.isLoading && !own.isLost && !isElsewhere;
  const bucket = getValidityFilterOptions().findIndex(({ type }) => type === filterValidity);
  const listed = lists.isLoading && !hasList ? placeholders : (getPackagesByValidity(predefinedBundle)[bucket] ?? []);
  const measure = (section: PackageSection) => (event: LayoutChangeEvent) =>
    props.setPositionFilter(section, event.nativeEvent.layout.height);

  return (
    <ScrollView
      testID="BundleList"
      bounces={false}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={props.onScroll}
    >
      <Banner uri={content.banner} minHeight={2 * top} />
      <View
        onLayout={measure('SECTION_A')}
        style={{ minHeight: promos.length > 0 ? undefined : Math.max(BANNER, 2 * top), paddingTop: top }}
      >
        {promos.length > 0 && (
          <>
            <Heading isLight given={content.title_a} text="title.selectBundleAddOn.package" />
            <Promos isStacked={isStacked}>
              {promos.map((item, index) => (
                <ShopPackage
                  key={item?.id ?? `waiting${index}`}
                  data={item}
                  type={PROMO_PACKAGE}
                  isLarge={isStacked}
                  isLast={index === promos.length - 1}
                  onPress={onSelect}
                />
              ))}
            </Promos>
          </>
        )}
        {(isMissing || hasNone) && (
          <Panel style={styles.notice}>
            <Loaded load={{ ...lists, isLost: isMissing, isEmpty: true }} empty="catalogue.nothingOnSale" />
          </Panel>
        )}
        <SaleEntry />
      </View>

      <View onLayout={measure('LBO')}>
        {hasOffers && (
          <LocationOffers onSelect={props.onSelectLbo} onPressActivateLocation={props.onPressActivateLocation} />
        )}
      </View>
      <View onLayout={measure('AUTORENEWAL')}>{!isHideOtherSection && <EntryPoints />}</View>
      <Later>
        <View onLayout={measure('BYOP')}>
          {(ownCard || own.isLost) && (
            <View style={styles.own}>
              <Heading given={content.title_b} text="title.selectBundleAddOn.byo" />
              <View style={styles.inset}>
                <Loaded load={own}>
                  <ShopPackage data={ownCard} type={BYO_PACKAGE} onPress={props.modalUpdatePackage} />
                </Loaded>
              </View>
            </View>
          )}
        </View>
        <View onLayout={measure('FILTER')}>
          {hasList && <ValidityChips validity={filterValidity} onPress={props.onPressFilter} />}
        </View>

        {hasList && (
          <View style={styles.listHeading}>
            <Heading given={content.title_c} text="title.selectBundleAddOn.anotherPackage" />
          </View>
        )}
        <View style={[styles.inset, !hasList && styles.stack]}>
          {listed.map((item, index) => (
            <ShopPackage
              key={item?.id ?? `waiting${index}`}
              isV2
              data={item}
              type={PREDEFINED_PACKAGE}
              isLast={index === listed.length - 1}
              onPress={onSelect}
              onPressDetail={props.onShowDetail}
            />
          ))}
        </View>

        {hasGifting && (
          <>
            <View style={styles.listHeading}>
              <Heading text="gift.text.wantRequestOrSend" />
            </View>
            <View style={styles.inset}>
              <CardGiftDashboard onPressGiftingCard={props.navigateToGifting} />
            </View>
          </>
        )}
      </Later>
      <BasketRoom />
    </ScrollView>
  );
}

const { gutter } = METRICS;
const BANNER = height / 2.6;

const styles = sheet({
  banner: { position: 'absolute', top: 0, left: 0, right: 0, height: BANNER, backgroundColor: Color.skyBlue100 },
  inset: { marginHorizontal: gutter.s },
  heading: { marginHorizontal: gutter.s, marginBottom: moderateScale(12) },
  lightHeading: { maxWidth: '70%', marginHorizontal: gutter.s, fontSize: moderateScale(20) },
  promos: { paddingLeft: gutter.s - moderateScale(5), paddingVertical: moderateScale(12) },
  stack: { marginTop: moderateScale(12) },
  notice: { marginTop: moderateScale(12), marginHorizontal: gutter.s },
  own: { paddingTop: gutter.m, paddingBottom: gutter.s },
  listHeading: { marginTop: gutter.xxxs },
});
