import { Color, METRICS, moderateScale, sheet, Text } from '@/components';
import type { Language } from '@/languages/types';
import type { RewardItem } from '@/store/rewardRecords';
import { RewardShelf } from '../rewards/shelves';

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
  return <RewardShelf rewards={rewards} language={language} onPress={onPressReward} />;
}

const styles = sheet({
  none: { padding: METRICS.gutter.l, lineHeight: moderateScale(21) },
});
