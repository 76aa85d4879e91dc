/*
 * Draws the quota page of one kind (data, add-on or voice) for three tab routes, with the route
 * name choosing the texts, picture and shop. Totals and plans come from the store, while
 * `useQuota` supplies the load state that decides whether they may be shown. The scroll offset
 * drives the folding banner, so the list's top margin, padding and minimum height are all built
 * from the banner's constants. The footer floats over the list, and the content is padded by its
 * height to keep the last card reachable.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { View } from 'react-native';
import { Button, Color, Loaded, METRICS, moderateScale, ScrollView, sheet, useInsets, useScrolled } from '@/components';
import { lookOf } from '@/features/quota/kinds';
import { useQuota } from '@/features/quota/useQuota';
import { transformText } from '@/languages/languageHelper';
import { AppRouteNavigate } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector, useLanguage } from '@/store/hooks';
import { CardEmptyQuota } from '../views/CardEmptyQuota';
import { COLLAPSE_DISTANCE, DetailBanner, LIST_TOP } from '../views/DetailBanner';
import { ListDetailUsagePlan } from '../views/ListDetailUsagePlan';

/**
 * The keys are route names and `kind` is the key into `totalQuota` and `detailQuota`. `as const`
 * keeps the literals, from which the props type and the navigation calls are checked.
 */
const pages = {
  DETAILDATA: {
    kind: 'data',
    title: 'title.dashboard.totalData',
    picture: 'img-banner-data',
    button: 'button.dashboard.buyMoreQuotaData',
    shop: 'VODAZOPACKAGE',
  },
  DETAILTOPPING: {
    kind: 'addon',
    title: 'title.dashboard.totalAddOn',
    picture: 'img-banner-addon',
    button: 'button.dashboard.buyMoreQuotaAddOn',
    shop: 'VODAZOTOPPING',
  },
  DETAILVOICE: {
    kind: 'voice',
    title: 'title.dashboard.totalVoice',
    picture: 'img-banner-phone',
    button: 'button.dashboard.buyMoreQuotaVoice',
    shop: 'VODAZOTOPPING',
  },
} as const;

/**
 * Merges this route into the app-wide parameter list; a tab added to `pages` belongs in this union
 * too.
 */
declare module '@/navigation/routes' {
  interface RouteParams {
    DETAILUSAGEPLAN: TabParams<'DETAILDATA' | 'DETAILTOPPING' | 'DETAILVOICE'>;
  }
}

/**
 * Near transparent at the top and opaque at the bottom, so that rows fade out as they pass under
 * the button.
 */
const FADE = ['rgba(240, 242, 249, 0.1)', 'rgba(240, 242, 249, 0.9)', 'rgba(240, 242, 249, 1)'] as const;

/**
 * Stands outside the component, so the list gets the same function at each render.
 */
const navigateToFaq = (alias: string) => AppRouteNavigate('FAQDETAIL', { alias });

export function DetailUsagePlan({ route }: ScreenProps<keyof typeof pages>) {
  const { kind, title, picture, button, shop } = pages[route.name];
  const language = useLanguage();
  const total = useAppSelector(state => state.planRemaining.totalQuota?.[kind]);
  const plans = useAppSelector(state => state.planRemaining.detailQuota?.[kind]);
  const quota = useQuota();
  // Until the load has succeeded the banner shows '-', since a 0 from an empty store would read as
  // a used-up quota.
  const isKnown = !quota.isLoading && !quota.isLost;
  const { scrolled, onScroll } = useScrolled();
  const { bottom: clearance } = useInsets();
  // Stays 0 until the first layout, then holds the height of the scroller, not of the screen. A
  // window of 500 gives a content height of at least 620, which is just the 120 the banner needs
  // to fold.
  const [windowHeight, setWindowHeight] = useState(0);
  // Even a short list scrolls the whole way, so that its end never leaves the banner half folded.
  const room = { minHeight: windowHeight + COLLAPSE_DISTANCE, paddingBottom: FOOTER_HEIGHT + clearance };

  // One unlimited plan is enough to make the whole kind unlimited, even if the total is finite.
  // With no total at all the amount is 0.
  const amount = total?.isUnlimited || plans?.some(plan => plan.isUnlimited) ? '∞' : (total?.remaining ?? 0);
  // `||` lets an empty unit fall back as well as a missing one. A total of 12 with the unit 'GB'
  // reads '12 GB'.
  const unit = total?.remainingUnit || transformText(lookOf(kind).unit, language);

  return (
    <View testID={`QuotaDetail-${kind}`} style={styles.page}>
      <DetailBanner
        scrollOffset={scrolled}
        title={title}
        value={isKnown ? `${amount} ${unit}` : '-'}
        picture={picture}
      />
      <ScrollView
        bounces={false}
        onScroll={onScroll}
        onLayout={event => setWindowHeight(event.nativeEvent.layout.height)}
        style={styles.scroller}
        contentContainerStyle={[styles.content, room]}
      >
        <Loaded load={quota}>
          {plans?.length ? (
            <ListDetailUsagePlan list={plans} lang={language} navigateToFaq={navigateToFaq} />
          ) : (
            <CardEmptyQuota type={kind} />
          )}
        </Loaded>
      </ScrollView>
      <View style={[styles.footer, { paddingBottom: s + clearance }]}>
        <LinearGradient colors={FADE} style={styles.fade} />
        <Button
          small
          name={`BuyMoreQuota-${kind}`}
          title={button}
          onPress={() => AppRouteNavigate('TOPUPPAGE', { screen: shop })}
        />
      </View>
    </View>
  );
}

/**
 * The component above may use these constants because it runs after the module has been evaluated;
 * module-level code above this line could not.
 */
const { s, l } = METRICS.gutter;
const FOOTER_HEIGHT = moderateScale(96);

const styles = sheet({
  page: { flex: 1, overflow: 'hidden', backgroundColor: Color.grey15 },
  scroller: { flex: 1, marginTop: LIST_TOP },
  content: { paddingTop: COLLAPSE_DISTANCE, paddingHorizontal: s },
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingTop: l,
    paddingHorizontal: s,
    pointerEvents: 'box-none',
  },
  fade: { position: 'absolute', top: 0, left: 0, right: 0, bottom: 0, pointerEvents: 'none' },
});
