import { useState } from 'react';
import { View } from 'react-native';
import {
  Color,
  Later,
  METRICS,
  NavBar,
  ScrollView,
  sheet,
  Theme,
  useHasFocus,
  useScreenCalls,
  type LoadState,
} from '@/components';
import { useDashboardBarHeight } from '@/features/hosts/barHeight';
import { selectPage } from '@/features/hosts/content/pages';
import { useDashboard, withoutDashboard } from '@/features/hosts/dashboard';
import { shownSections } from '@/features/hosts/sections';
import { TabGround } from '@/features/hosts/TabGround';
import { useSwitch } from '@/features/settings/switches';
import { openOfferVideo } from '@/features/stamps/offerwall/rewardedVideo';
import { AppGoBack } from '@/navigation/reference';
import { useAppSelector } from '@/store/hooks';
import type { InsightLatestItem } from '@/store/slices/dashboard';
import type { VisitLoads } from '../useVisitLoads';
import { CardBannerKStamp } from '../views/CardBannerKStamp';
import { CardNavigationKtainment } from '../views/CardNavigationKtainment';
import { CardZoze } from '../views/CardZoze';
import { GoodsSection } from './GoodsSection';
import { HubSection } from './HubSection';
import type { HubPresses } from './presses';
import { HUB_SECTIONS } from './rules';

type Props = {
  testID: string;
  presses: HubPresses;
  load: VisitLoads;
  isTourOn: boolean;
  isGuestMode?: boolean;
  banners: Partial<InsightLatestItem>[];
  isLoadingBanners?: boolean;
  /** Members alone see the shop's goods. */
  goods?: LoadState;
  /** The partner has rewarded videos. */
  hasOffers?: boolean;
  refreshing?: boolean;
  onRefresh?: () => unknown;
  tour?: { onPressStopCoachmark: () => unknown; onPressCloseCoachmark: () => unknown };
};

function OfferCard() {
  const [isBusy, setBusy] = useState(false);
  const { ask } = useScreenCalls();

  function play() {
    setBusy(true);
    ask((_dispatch, _getState, { isHere }) =>
      openOfferVideo({ confirm: false, showMaxPopup: true, mayInvite: isHere }).finally(() => setBusy(false)),
    );
  }

  return (
    <CardZoze
      title="cardPabbl.titleVideo"
      description="cardPabbl.descCard"
      titleButton="cardPabbl.seeVideoButton"
      isBusy={isBusy}
      onPress={play}
      style={styles.card}
    />
  );
}

export function KTainmentView({ presses, load, isTourOn, isGuestMode = false, ...props }: Props) {
  const barHeight = useDashboardBarHeight();
  // A link in the inbox opens the hub as a page of its own.
  const isTab = useDashboard() !== withoutDashboard;
  const isActive = useHasFocus();
  const page = useAppSelector(state => selectPage(state, 'k-tainment-v2'));
  const isUnbind = useAppSelector(state => state.profile.isUnbind);
  const featureKelvoSpace = useSwitch('KELVO_SPACE') && !isUnbind;
  const [first, ...others] = [
    ...(props.goods ? [<GoodsSection key="goods" presses={presses} load={props.goods} />] : []),
    ...shownSections(page, HUB_SECTIONS).map((section, at) => (
      <HubSection
        key={at}
        section={section}
        presses={presses}
        load={load}
        isActive={isActive}
        isGuestMode={isGuestMode}
      />
    )),
  ];

  return (
    <View style={[styles.page, isTab ? { paddingTop: barHeight } : styles.ownPage]}>
      {!isTab && <NavBar white title="navbar.ktainment" style={styles.bar} onPressLeft={AppGoBack} />}
      <ScrollView
        testID={props.testID}
        scrollEnabled={!isTourOn}
        showsVerticalScrollIndicator={false}
        refreshing={props.refreshing}
        onRefresh={props.onRefresh}
        contentContainerStyle={styles.content}
      >
        <TabGround />
        <View style={styles.cards}>
          <CardBannerKStamp
            banner={props.banners}
            isLoadingBanner={props.isLoadingBanners}
            featureKstamp={useSwitch('KSTAMP_MISSION')}
            onPressBanner={presses.onPressShortcut}
            onPressKstamp={presses.onPressKStamp}
          />
          <CardNavigationKtainment
            isGuestMode={isGuestMode}
            featureKelvoSpace={featureKelvoSpace}
            onPressButton={type => isTourOn || presses.onPressSectionAction(type)}
            {...props.tour}
          />
        </View>
        {first}
        <Later>
          {others}
          {props.hasOffers && <OfferCard />}
        </Later>
      </ScrollView>
    </View>
  );
}

const { xs, s, l } = METRICS.gutter;

const styles = sheet({
  page: { flex: 1 },
  ownPage: { backgroundColor: Color.grey15 },
  bar: { backgroundColor: Theme.primary() },
  content: { flexGrow: 1, gap: s, paddingTop: xs, paddingBottom: l },
  cards: { gap: s, marginHorizontal: s },
  card: { marginHorizontal: s },
});
