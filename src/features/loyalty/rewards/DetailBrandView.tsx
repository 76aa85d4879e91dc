/*
 * Lays out a brand's page: banner, logo and name, description, rewards and related brands, under a
 * bar that fades in on scrolling. It fetches nothing; data, loading flags and handlers come from
 * the caller. Skeletons hold the place of content still loading, and a section with nothing to
 * show is left out with its heading. The scroll view and the bar share one scrolled value.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import {
  Color,
  Image,
  Lost,
  METRICS,
  moderateScale,
  ScrollView,
  sheet,
  Skeleton,
  Text,
  useInsets,
  useScrolled,
  width,
  type LoadState,
} from '@/components';
import { Description } from '@/features/catalogue/detail/Description';
import type { Language, TextKey } from '@/languages/types';
import type { RewardBrand, RewardBrandDetail, RewardItem } from '@/store/rewardRecords';
import { brandPicture } from '../pictures';
import { CardLoyaltyReward } from '../views/CardLoyaltyReward';
import { BrandBar, BrandLogo } from './BrandBar';
import { BrandShelf, BrandSkeleton, CARD_GAP, gridCard, HeadingSkeleton, RewardSkeleton } from './shelves';

/**
 * The two flags are independent: loading covers the brand with its description and rewards,
 * loadingBrand only the related brands. Either half can therefore appear while the other still
 * shows skeletons.
 */
type Props = {
  load: LoadState;
  language: Language;
  detail?: RewardBrandDetail;
  related: RewardBrand[];
  loading: boolean;
  loadingBrand: boolean;
  onBack: () => void;
  onRefresh: () => unknown;
  onShare: () => void;
  onPressReward: (reward: RewardItem) => unknown;
  onPressBrand: (brand: RewardBrand) => unknown;
};

/**
 * Gives the number of placeholders; the values serve only as keys.
 */
const FOUR = [0, 1, 2, 3];

/** Without a title it waits for its content. */
function Section({ title, children }: { title?: TextKey; children: ReactNode }) {
  return (
    <View style={styles.section}>
      {title ? <Text md bold role="heading" text={title} style={styles.heading} /> : <HeadingSkeleton />}
      {children}
    </View>
  );
}

export function DetailBrandView({ language, load, detail, related, loading, loadingBrand, ...props }: Props) {
  // onScroll feeds the value that BrandBar turns into opacities. Both must come from the same
  // call, or the bar would not follow this page.
  const { scrolled, onScroll } = useScrolled();
  const { bottom: paddingBottom } = useInsets();
  const brand = detail?.brand;
  // Stops at undefined when there is no brand, but a brand that is present must carry a
  // description object, or reading the language throws.
  const description = brand?.description[language];
  // With no detail the list is empty, so after a failed load the page shows the fallback banner
  // and the retry control instead of an empty rewards section.
  const rewards = detail?.listReward ?? [];

  // The bar comes after the scroll view so that it is painted over it. It stays outside, as it
  // would otherwise scroll away with the content. Sharing is offered only for a brand with a slug,
  // and the retry control depends on load alone, not on the two loading flags.
  return (
    <View style={styles.page}>
      <ScrollView
        testID="BrandPage"
        onScroll={onScroll}
        onRefresh={props.onRefresh}
        contentContainerStyle={{ paddingBottom }}
      >
        {loading ? (
          <Skeleton {...BANNER} radius={0} />
        ) : (
          <Image source={brand?.image ? { uri: brandPicture(brand.image) } : 'img-banner-brand'} style={BANNER} />
        )}
        <View style={styles.identity}>
          <View style={styles.logo}>
            {loading ? <Skeleton width={LOGO} height={LOGO} /> : <BrandLogo logo={brand?.logo} side={LOGO} />}
          </View>
          {loading ? (
            <Skeleton width={moderateScale(120)} height={moderateScale(20)} />
          ) : (
            <Text testID="BrandName" translate={false} lg bold role="heading" style={styles.name}>
              {brand?.name}
            </Text>
          )}
        </View>

        {loading && (
          <>
            <Section>
              <Skeleton width="80%" height={moderateScale(40)} style={styles.heading} />
            </Section>
            <Section>
              <View style={styles.cards}>
                {FOUR.map(at => (
                  <RewardSkeleton key={at} />
                ))}
              </View>
            </Section>
          </>
        )}
        {load.isLost && <Lost onRetry={load.reload} />}
        {!loading && !!description && (
          <Section title="text.desc">
            <Description isWhite minLines={5} bottomSpace={0} bottomSpaceReadMore={0} wrapperStyle={styles.description}>
              {description}
            </Description>
          </Section>
        )}
        {!loading && rewards.length > 0 && (
          <Section title="loyalty.text.availableReward">
            <View style={styles.cards}>
              {rewards.map((reward, at) => (
                <CardLoyaltyReward
                  key={at}
                  data={reward}
                  language={language}
                  style={gridCard}
                  onPress={props.onPressReward}
                />
              ))}
            </View>
          </Section>
        )}
        {loadingBrand && (
          <Section>
            <View style={[styles.cards, styles.oneRow]}>
              {FOUR.map(at => (
                <BrandSkeleton key={at} />
              ))}
            </View>
          </Section>
        )}
        {!loadingBrand && related.length > 0 && (
          <Section title="loyalty.text.maybeYouLike">
            <BrandShelf isBrandList brands={related} onPress={props.onPressBrand} />
          </Section>
        )}
      </ScrollView>
      <BrandBar
        scrolled={scrolled}
        brand={brand}
        isLoading={loading}
        onBack={props.onBack}
        onShare={brand?.slug ? props.onShare : undefined}
      />
    </View>
  );
}

/**
 * The same gutters set both the page's margins and the overlap of the name panel with the banner.
 */
const { xxxs, xs, s, m } = METRICS.gutter;
/**
 * Used by the banner and by its skeleton, so the content below does not jump when the picture
 * replaces the placeholder.
 */
const BANNER = { width, height: moderateScale(229) };
const LOGO = moderateScale(56);

/**
 * The negative marginTop pulls the white panel up by m, so its rounded corners lie over the
 * banner. Each section draws the grey band above itself as a top border, so a section left out
 * takes its band along. For the description, s - m offsets the wider inner margin: with s at 16
 * and m at 24, the margin is -8 and the text starts at 16. oneRow stops the wrapping and cuts off
 * the brand skeletons that do not fit.
 */
const styles = sheet({
  page: { flex: 1, backgroundColor: Color.white },
  identity: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: CARD_GAP,
    marginTop: -m,
    padding: s,
    borderTopLeftRadius: m,
    borderTopRightRadius: m,
    backgroundColor: Color.white,
  },
  logo: { padding: xxxs, borderWidth: 1, borderColor: Color.grey25, borderRadius: s },
  name: { flex: 1 },
  section: { paddingVertical: xs, borderTopWidth: xs, borderTopColor: Color.grey15 },
  heading: { marginHorizontal: s, marginVertical: xs },
  // The description brings the product sheet's wider margins along.
  description: { marginHorizontal: s - m, paddingTop: 0, paddingBottom: 0 },
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: CARD_GAP, paddingHorizontal: s, paddingVertical: xs },
  oneRow: { flexWrap: 'nowrap', overflow: 'hidden' },
});
