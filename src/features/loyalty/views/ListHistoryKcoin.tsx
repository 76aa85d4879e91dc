/*
 * Lists the coin history month by month, each with a heading and its entries, or explains an empty
 * result and offers two ways onward. The list has no wrapper of its own and no scrolling: the
 * sections become direct children of whatever renders it, and they report their positions to it
 * through onMonthLayout.
 */
import { View } from 'react-native';
import { Button, Color, Image, METRICS, moderateScale, sheet, Text } from '@/components';
import type { Language } from '@/languages/types';
import type { KcoinHistory } from '@/store/slices/loyalty';
import { FILTER_BY_SPENT } from '@/utils/constants';
import { monthLabel, type HistoryFilter } from '../history/listing';
import { CardPointHistory } from './CardPointHistory';

type Props = {
  months: KcoinHistory['data'];
  language: Language;
  filter: HistoryFilter;
  /** Where a month begins within the list's parent. */
  onMonthLayout?: (month: string, top: number) => void;
  onPressShop: () => unknown;
  onPressRewards: () => unknown;
};

export function ListHistoryKcoin({ months, language, filter, onMonthLayout, onPressShop, onPressRewards }: Props) {
  // Months appear in the order of the object's keys; nothing is sorted here.
  const sections = Object.entries(months);

  // Only an object without months counts as empty. A month with no entries still gets its heading.
  if (sections.length === 0) {
    // The filter for spent coins has its own picture and text; every other filter shares the
    // general ones.
    const isSpent = filter === FILTER_BY_SPENT;
    return (
      <View testID="KcoinHistoryEmpty" style={styles.empty}>
        <Image
          source={isSpent ? 'img-empty-spent' : 'img-with-empty-cart'}
          resizeMode="contain"
          style={styles.picture}
        />
        <Text
          center
          color={Color.grey75}
          text={isSpent ? 'historyKcoin.text.emptySpent' : 'historyKcoin.text.emptyAll'}
          style={styles.reason}
        />
        <Button name="BuyMoreBtn" title="historyKcoin.button.buyMore" onPress={() => onPressShop()} />
        <Button
          transparent
          name="CheckRewardBtn"
          title="historyKcoin.button.checkReward"
          onPress={() => onPressRewards()}
        />
      </View>
    );
  }

  // The filter is part of the key, so changing it mounts the sections anew and each one reports
  // its layout again, even for a month found in both lists. A wrapper around the sections would
  // make the reported top relative to that wrapper instead of the list's parent.
  return sections.map(([month, entries]) => (
    <View
      key={`${filter} ${month}`}
      style={styles.month}
      onLayout={({ nativeEvent }) => onMonthLayout?.(month, nativeEvent.layout.y)}
    >
      <Text translate={false} md bold role="heading">
        {monthLabel(month, language)}
      </Text>
      {entries.map((entry, at) => (
        <CardPointHistory key={at} data={entry} language={language} />
      ))}
    </View>
  ));
}

const { xs, s, m } = METRICS.gutter;

/**
 * Each month carries its own side padding, since there is no container here to give it.
 */
const styles = sheet({
  month: { gap: xs, paddingTop: s, paddingHorizontal: s },
  empty: { gap: xs, paddingHorizontal: m },
  picture: { alignSelf: 'center', width: moderateScale(180), height: moderateScale(158) },
  reason: { marginBottom: xs, lineHeight: moderateScale(21) },
});
