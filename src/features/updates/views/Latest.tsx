import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';
import {
  Coachmark,
  CoachmarkPosition,
  Color,
  Image,
  Lost,
  METRICS,
  moderateScale,
  Pressable,
  ScrollView,
  sheet,
  Text,
  useSettled,
} from '@/components';
import { Card } from '@/features/catalogue/views/parts/Card';
import { useDashboardBarHeight } from '@/features/hosts/barHeight';
import { TabGround } from '@/features/hosts/TabGround';
import type { BundleMap } from '@/store/catalogueRecords';
import type { BeyondTelcoShortcut, InsightLatestItem } from '@/store/slices/dashboard';
import { ILP_PENDING_PAYMENT, ILP_REFERRAL_BANNER } from '@/utils/constants';
import type { Feed } from '../useFeed';
import { BundleInsight } from './BundleInsight';
import { CardInsightLatest } from './CardInsightLatest';
import { CardRemainingUpdates } from './CardRemainingUpdates';
import { ListBeyondTelcoShortcut } from './ListBeyondTelcoShortcut';
import { Section } from './Section';

export const GUEST_TOUR = 'coachmark_guest_updates';

type Props = {
  testID: string;
  feed: Feed;
  summary: ComponentProps<typeof CardRemainingUpdates>;
  promoSection?: ReactNode;
  /** The feed's entries that are drawn as cards. */
  shownCards: InsightLatestItem[];
  packagePromo?: BundleMap | null;
  beyondTelcoShortcuts: BeyondTelcoShortcut[];
  scrollEnabled?: boolean;
  /** A guest's: the buttons of the tour's last step. */
  tour?: Record<'onPressPrev' | 'onPressStop' | 'onPressClose', () => unknown>;
  onRefresh: () => void;
  onPressCard: (card: InsightLatestItem) => unknown;
  onPressBeyondTelcoShortcut: (shortcut: BeyondTelcoShortcut) => unknown;
  onSeeMoreBeyondTelcoShortcuts: () => unknown;
  navigateToReferral: () => unknown;
};

function Insights({ feed, shownCards, packagePromo, tour, onPressCard, onRefresh }: Props) {
  if (feed.isLost) {
    return (
      <Card>
        <Lost onRetry={onRefresh} />
      </Card>
    );
  }
  if (feed.isLoadingCards) {
    return (
      <Section testID="UpdatesLoading" title="latest.newFromKelvo">
        <CardInsightLatest isLast />
        <CardInsightLatest isLast />
      </Section>
    );
  }
  if (shownCards.length === 0) return null;
  return (
    <Coachmark
      order={3}
      name="guest_updates_promo"
      tourKey={GUEST_TOUR}
      isActive={Boolean(tour)}
      toolTipPosition={CoachmarkPosition.BOTTOM}
      {...tour}
    >
      <Section testID="UpdatesInsights" title="latest.newFromKelvo">
        <BundleInsight insightLatest={shownCards} packagePromo={packagePromo} onPressCard={onPressCard} />
      </Section>
    </Coachmark>
  );
}

export function Latest(props: Props) {
  const { feed, shownCards, beyondTelcoShortcuts: shortcuts } = props;
  const isSettled = useSettled(!feed.isLoadingCards && !feed.isLoadingShortcuts);
  const isLoadingShortcuts = feed.isLoadingShortcuts || !isSettled;
  const marginTop = useDashboardBarHeight();
  const pendingPayment = feed.cards.find(({ type }) => type === ILP_PENDING_PAYMENT);
  const referral = feed.cards.find(({ type }) => type === ILP_REFERRAL_BANNER);

  return (
    <ScrollView
      testID={props.testID}
      scrollEnabled={props.scrollEnabled}
      showsVerticalScrollIndicator={false}
      refreshing={feed.refreshing}
      onRefresh={props.onRefresh}
      style={{ marginTop }}
      contentContainerStyle={styles.content}
    >
      <TabGround />
      <CardRemainingUpdates {...props.summary} contentPendingPayment={pendingPayment} />
      {props.promoSection}
      <Insights {...props} />
      {shownCards.length > 0 && shortcuts.length > 0 && <View style={styles.divider} />}
      {(isLoadingShortcuts || shortcuts.length > 0) && (
        <Section
          testID="UpdatesShortcuts"
          title="latest.funFromKelvo"
          action={
            !isLoadingShortcuts && (
              <Pressable testID="UpdatesSeeAll" onPress={() => props.onSeeMoreBeyondTelcoShortcuts()}>
                <Text bold color={Color.skyBlue125} text="button.seeAll" />
              </Pressable>
            )
          }
        >
          <ListBeyondTelcoShortcut
            isLoading={isLoadingShortcuts}
            items={shortcuts}
            onItemPress={props.onPressBeyondTelcoShortcut}
          />
        </Section>
      )}
      {referral && isSettled && (
        <Card name="UpdatesReferral" spoken="referral.navbar" onPress={props.navigateToReferral}>
          <Image source={{ uri: referral.image }} style={styles.referral} />
        </Card>
      )}
    </ScrollView>
  );
}

const { xs, s, l } = METRICS.gutter;

const styles = sheet({
  content: { flexGrow: 1, gap: moderateScale(20), paddingTop: xs, paddingHorizontal: s, paddingBottom: l },
  divider: { height: 1, backgroundColor: Color.grey25 },
  referral: { width: '100%', aspectRatio: 75 / 29 },
});
