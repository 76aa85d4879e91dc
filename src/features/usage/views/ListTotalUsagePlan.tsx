/*
 * Draws the usage summary card with one row per quota kind, wrapped in a step of the guest tour.
 * The load state decides whether the rows get data or null, and one `onPress` serves both the
 * header link and the rows.
 */
import { memo } from 'react';
import { View } from 'react-native';
import {
  Coachmark,
  FONTS,
  Icon,
  Loaded,
  METRICS,
  moderateScale,
  Pressable,
  sheet,
  Text,
  Theme,
  type LoadState,
} from '@/components';
import { Card } from '@/features/catalogue/views/parts/Card';
import { CardItemTotalQuota } from '@/features/quota/CardItemTotalQuota';
import type { PlanRemaining, QuotaKind } from '@/store/slices/planRemaining';

type Props = {
  load: LoadState;
  totalQuota?: PlanRemaining['totalQuota'] | null;
  isGuestMode?: boolean;
  /**
   * Called without a kind by the header link, so a handler must cope with undefined.
   */
  onPress?: (kind?: QuotaKind) => unknown;
  onPressPrevCoachmark?: () => unknown;
  onPressStopCoachmark?: () => unknown;
  onPressCloseCoachmark?: () => unknown;
};

/**
 * Sets the order of the rows; each entry is also a key of `totalQuota`.
 */
const KINDS = ['data', 'addon', 'voice'] as const;

/** Has no outer margin. */
export const ListTotalUsagePlan = memo(function ListTotalUsagePlan(props: Props) {
  // `memo` compares props shallowly, so a parent that passes a new inline handler at each render
  // makes the card draw again.
  const { load, totalQuota, isGuestMode = false, onPress } = props;
  // The step is active for guests alone; a subscriber gets the same card without it. The link
  // appears once there are totals, whereas the rows are there from the start: each gets null while
  // loading and undefined if its kind is missing from the totals.
  return (
    <Coachmark
      order={2}
      name="guest_usage_details"
      tourKey="coachmark_guest_zavez"
      isActive={isGuestMode}
      onPressPrev={props.onPressPrevCoachmark}
      onPressStop={props.onPressStopCoachmark}
      onPressClose={props.onPressCloseCoachmark}
    >
      <Card contentStyle={styles.content}>
        <View style={styles.header}>
          <Text md bold role="heading" text="text.summaryUsage" />
          {totalQuota && (
            <Pressable name="ZavezDetailId" onPress={() => onPress?.()} style={styles.link}>
              <Text caption lg text="button.seeDetail" />
              <Icon name="kv-forward" size={FONTS.size.M} color={Theme.primary()} />
            </Pressable>
          )}
        </View>
        <Loaded load={load}>
          {isLoading =>
            KINDS.map(kind => (
              <CardItemTotalQuota key={kind} data={isLoading ? null : totalQuota?.[kind]} onPressItem={onPress} />
            ))
          }
        </Loaded>
      </Card>
    </Coachmark>
  );
});

const { xxxs, xs, s } = METRICS.gutter;

const styles = sheet({
  content: { paddingHorizontal: s, paddingVertical: moderateScale(10) },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: xs,
    minHeight: moderateScale(32),
  },
  link: { flexDirection: 'row', alignItems: 'center', gap: xxxs },
});
