import { View } from 'react-native';
import { Color, METRICS, sheet, Skeleton, Text, width } from '@/components';
import { RewardRow } from '@/features/loyalty/rewardPage/RewardRow';
import { HeaderSectionLoyalty } from '@/features/loyalty/views/HeaderSectionLoyalty';
import type { Language } from '@/languages/types';
import type { RewardCategoryGroup, RewardItem } from '@/store/rewardRecords';

type Props = {
  language?: Language;
  isLoading?: boolean;
  listReward?: RewardCategoryGroup[];
  onPressHeader?: (group: RewardCategoryGroup) => unknown;
  onPressCarding?: (reward: RewardItem) => unknown;
};

const CARDS_IN_ROW = 5;

const holdsNothing = ([first, ...others]: RewardCategoryGroup[]) =>
  !first || (others.length === 0 && (first.categoryId === '' || first.listReward.length === 0));

export function BundleRewardKtainment({ language = 'id', isLoading, listReward = [], ...actions }: Props) {
  if (isLoading) {
    return (
      <View style={styles.block}>
        <Skeleton width={200} height={25} radius={30} />
        <View style={styles.cards}>
          {[0, 1, 2].map(at => (
            <Skeleton key={at} width={width * 0.275} height={width * 0.325} />
          ))}
        </View>
      </View>
    );
  }
  if (holdsNothing(listReward)) {
    return <Text center color={Color.grey75} text="loyalty.desc.emptyListReward" style={styles.block} />;
  }
  return listReward
    .filter(group => group.categoryName[language])
    .map(group => (
      <View key={group.categoryId}>
        <HeaderSectionLoyalty
          translate={false}
          title={group.categoryName[language]}
          onPress={() => actions.onPressHeader?.(group)}
        />
        <RewardRow
          rewards={group.listReward.slice(0, CARDS_IN_ROW)}
          language={language}
          inset={s}
          onPress={actions.onPressCarding}
        />
      </View>
    ));
}

const { s } = METRICS.gutter;

const styles = sheet({
  block: { gap: s, padding: s },
  cards: { flexDirection: 'row', justifyContent: 'space-between' },
});
