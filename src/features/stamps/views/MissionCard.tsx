/*
 * Draws one category of missions: a summary row with the most stamps a day can bring and a start
 * button, then a row for each mission in its config. Whether the category is finished is worked
 * out once and decides the colours, the icons, the label and whether the button can be pressed. A
 * press hands the category to the caller, which does the rest.
 */
import { View } from 'react-native';
import { Color, METRICS, moderateScale, Pressable, sheet, Skeleton, Text } from '@/components';
import type { Language } from '@/languages/types';
import type { KstampMissionCategory } from '@/store/slices/kstamp';
import { iconOfCategory } from '../rules';
import { Mark } from './parts';

export type MissionCardProps = {
  /** Without it the card is a skeleton. */
  mission?: KstampMissionCategory;
  lang?: Language;
  onPressGame?: (category: string) => unknown;
};

export function MissionCard({ mission, lang = 'id', onPressGame }: MissionCardProps) {
  // The blocks reuse the card, row and line styles of the real card, so little moves when the
  // mission arrives.
  if (!mission) {
    return (
      <View style={styles.card}>
        <View style={styles.row}>
          <Skeleton width={moderateScale(36)} height={moderateScale(50)} />
          <Skeleton width="90%" height={moderateScale(34)} style={styles.middle} />
          <Skeleton width={moderateScale(80)} height={moderateScale(27)} radius={moderateScale(14)} />
        </View>
        <View style={styles.line} />
        <Skeleton width={moderateScale(114)} height={moderateScale(13)} />
      </View>
    );
  }

  const { category, maxDaily } = mission;
  // Zero is the finished status, so a plain truth test would read it the wrong way round. Any
  // other value leaves the card open to start.
  const isDone = mission.missionStatus === 0;
  const ink = isDone ? Color.limeGreen125 : Color.black50;
  const accent = isDone ? Color.limeGreen125 : Color.skyBlue125;

  // The button's icon is the check for a finished category, otherwise the one iconOfCategory
  // knows, and kv-discover when it knows none. Keys of the mission rows join id and position, so
  // an id that occurs twice still gives two keys, such as "7 0" and "7 1".
  return (
    <View testID={`Mission-${category}`} style={[styles.card, isDone && styles.done]}>
      <View style={styles.row}>
        <View style={styles.chest}>
          <Mark name={isDone ? 'kv-chest-success' : 'kv-chest'} size={32} />
          <Text translate={false} bold color={accent}>
            {`+${maxDaily}`}
          </Text>
        </View>
        <View style={styles.middle}>
          <Text translate={false} bold color={ink}>
            {mission.categoryDescription[lang]}
          </Text>
          <Text caption sm color={Color.grey75} text="kStamp.maxKstamp" params={{ maxStamp: maxDaily }} />
        </View>
        <Pressable
          testID={`Start-${category}`}
          disabled={isDone}
          onPress={() => onPressGame?.(category)}
          style={[styles.chip, !isDone && styles.open]}
        >
          <Mark name={isDone ? 'kv-check-green' : (iconOfCategory(category) ?? 'kv-discover')} />
          <Text
            caption
            md
            bold
            color={accent}
            text={isDone ? 'kStamp.mission.buttonFinish' : 'kStamp.mission.buttonStart'}
          />
        </Pressable>
      </View>
      <View style={styles.line} />
      {mission.missionConfig.map(({ missionId, missionName, amount }, at) => (
        <View key={`${missionId} ${at}`} style={styles.row}>
          <Text translate={false} caption lg bold center color={ink} style={styles.chest}>
            {`+${amount}`}
          </Text>
          <Text translate={false} caption lg color={Color.grey100} style={styles.middle}>
            {missionName[lang]}
          </Text>
        </View>
      ))}
    </View>
  );
}

const { xxxs, xxs, xs, s } = METRICS.gutter;
/**
 * Without as const the two values would widen to string, which the style types do not accept.
 */
const row = { flexDirection: 'row', alignItems: 'center' } as const;

/**
 * chest and middle serve the summary and the mission rows alike, so the amounts stand in one
 * column under the chest. chest has a least width, not a fixed one, and a long amount can widen
 * it.
 */
const styles = sheet({
  card: { gap: xs, padding: moderateScale(12), borderWidth: 1, borderColor: Color.grey25, borderRadius: s },
  done: { borderColor: Color.limeGreen50, backgroundColor: 'rgba(151, 208, 100, 0.1)' },
  row: { ...row, gap: xs },
  chest: { minWidth: moderateScale(38), alignItems: 'center' },
  middle: { flex: 1, gap: 2 },
  chip: { ...row, gap: xxxs, paddingVertical: xxs, paddingHorizontal: moderateScale(10), borderRadius: s },
  open: { borderWidth: 1, borderColor: Color.skyBlue100, backgroundColor: Color.white },
  line: { height: 1, backgroundColor: Color.grey25 },
});
