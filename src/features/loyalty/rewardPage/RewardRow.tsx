/*
 * Shows rewards as a horizontal strip of cards, with a skeleton in place of each null or empty
 * entry. A caller can pass empty entries while loading and swap in the rewards later.
 */
import { List, METRICS, moderateScale, sheet, Skeleton } from '@/components';
import type { Language } from '@/languages/types';
import type { RewardItem } from '@/store/rewardRecords';
import { isEmpty } from '@/utils/values';
import { CardLoyaltyReward, REWARD_CARD } from '../views/CardLoyaltyReward';

type Props = {
  /** An empty entry is drawn as a placeholder. */
  rewards: (RewardItem | null)[];
  language: Language;
  inset?: number;
  onPress?: (reward: RewardItem) => unknown;
};

export function RewardRow({ rewards, language, inset = METRICS.gutter.m, onPress }: Props) {
  // Keys are positions, because placeholders have no identity of their own. A reward that arrives
  // takes over the slot of its placeholder.
  return (
    <List
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      data={rewards}
      keyExtractor={(_, at) => String(at)}
      renderItem={({ item }) =>
        item && !isEmpty(item) ? (
          <CardLoyaltyReward data={item} language={language} onPress={onPress} />
        ) : (
          <Skeleton {...REWARD_CARD} />
        )
      }
      style={styles.strip}
      contentContainerStyle={[styles.cards, { paddingHorizontal: inset }]}
    />
  );
}

/**
 * A scroll view grows by default; flexGrow: 0 keeps the strip as high as its cards.
 */
const styles = sheet({
  strip: { flexGrow: 0 },
  cards: { gap: METRICS.gutter.xs, paddingVertical: moderateScale(12) },
});
