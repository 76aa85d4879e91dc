import { Color, List, METRICS, moderateScale, sheet, Text } from '@/components';
import type { Language } from '@/languages/types';
import type { RewardItem } from '@/store/rewardRecords';
import { CardLoyaltyReward } from '../views/CardLoyaltyReward';

type Props = {
  rewards: RewardItem[];
  language: Language;
  onPressReward: (reward: RewardItem) => unknown;
  onPressCatalogue: () => unknown;
};

export function Highlights({ rewards, language, onPressReward, onPressCatalogue }: Props) {
  if (rewards.length === 0) {
    return (
      <Text testID="NoHighlights" translate={false} center style={styles.none}>
        <Text color={Color.grey75} text="loyalty.title.emptyHighlightReward" />
        <Text bold underline role="link" onPress={() => onPressCatalogue()} text="loyalty.text.clickHere" />
        <Text color={Color.grey75} text="loyalty.desc.emptyHighlightReward" />
      </Text>
    );
  }
  return (
    <List
      horizontal
      showsHorizontalScrollIndicator={false}
      data={rewards}
      keyExtractor={(reward, at) => `${reward.packageId}-${at}`}
      renderItem={({ item }) => <CardLoyaltyReward data={item} language={language} onPress={onPressReward} />}
      style={styles.strip}
      contentContainerStyle={styles.cards}
    />
  );
}

const { xs, s, l } = METRICS.gutter;

const styles = sheet({
  none: { padding: l, lineHeight: moderateScale(21) },
  strip: { flexGrow: 0 },
  cards: { gap: moderateScale(12), paddingHorizontal: s, paddingVertical: xs },
});
