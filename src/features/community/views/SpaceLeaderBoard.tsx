import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, sheet, Text, ViewSection } from '@/components';
import type { SpaceLeaderboard } from '@/store/slices/kelvospace';
import { monthLabel } from '../wording';
import { cardLook } from './cardLook';

export function SpaceLeaderBoard({ data, language = 'id' }: { data?: SpaceLeaderboard; language?: string }) {
  if (!data?.list.length) return null;
  const leaders = [...data.list].sort((a, b) => Number(a.position) - Number(b.position));

  return (
    <View testID="SpaceLeaderboard" style={styles.section}>
      <ViewSection translateTitle title="kelvoSpace.section.title.leaderboard" />
      <View style={[cardLook.card, cardLook.wide]}>
        <Image imageBackground source="img-space-leaderboard-bg" style={styles.header}>
          <Text lg bold numberOfLines={1} color={Color.white} text="kelvoSpace.text.topOfMonth" />
          <Text translate={false} color={Color.white}>
            {monthLabel(data, language)}
          </Text>
        </Image>
        {leaders.map(({ position, name, count }, index) => (
          <View key={index} testID="SpaceLeader" style={[cardLook.row, styles.leader, index > 0 && styles.divided]}>
            <Text bold translate={false} numberOfLines={1} style={cardLook.grow}>
              {`${position}. ${name}`}
            </Text>
            <Image contentIcon source="kv-stamp" style={styles.stamp} />
            <Text translate={false} style={styles.count}>
              {count}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  section: { gap: gutter.xxxs, marginTop: gutter.s },
  header: { aspectRatio: 3.45, justifyContent: 'center', gap: gutter.xxxs, paddingLeft: moderateScale(14) },
  leader: { marginHorizontal: moderateScale(14), paddingVertical: moderateScale(13) },
  divided: { borderTopWidth: 1, borderColor: Color.grey15 },
  stamp: { width: moderateScale(20), height: moderateScale(20) },
  count: { minWidth: moderateScale(28), flexShrink: 0, textAlign: 'right' },
});
