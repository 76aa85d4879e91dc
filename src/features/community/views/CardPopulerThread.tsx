import { View } from 'react-native';
import {
  Color,
  Icon,
  METRICS,
  moderateScale,
  Pressable,
  sheet,
  Skeleton,
  Text,
  useNow,
  type GlyphName,
} from '@/components';
import { AmountKstamp } from '@/features/stamps/views/AmountKstamp';
import type { ForumThread } from '@/store/slices/kelvospace';
import { postedLine } from '../wording';
import { cardLook } from './cardLook';
import { AuthorAvatar, ThreadTitle } from './threadParts';

type Props = {
  data?: ForumThread;
  kStamp?: number;
  language?: string;
  isCompletedMission?: boolean;
  onPress?: () => unknown;
};

function Counter({ glyph, count }: { glyph: GlyphName; count: number | '' }) {
  return (
    <View style={styles.counter}>
      <Icon name={glyph} size={moderateScale(16)} color={Color.grey75} />
      <Text caption md translate={false} color={Color.grey75}>
        {count}
      </Text>
    </View>
  );
}

export function CardPopulerThread({ data, kStamp = 0, language = 'id', isCompletedMission = false, onPress }: Props) {
  const now = useNow();
  if (!data?.discussionID) {
    return (
      <View testID="ThreadPlaceholder" style={[cardLook.card, cardLook.wide, styles.card]}>
        <Skeleton width="60%" height={moderateScale(20)} />
        <Skeleton width="100%" height={moderateScale(24)} radius={6} />
        <Skeleton width="40%" height={moderateScale(20)} />
      </View>
    );
  }

  return (
    <Pressable
      name={`Thread-${data.discussionID}`}
      onPress={() => onPress?.()}
      style={({ pressed }) => [cardLook.card, cardLook.wide, styles.card, pressed && cardLook.pressed]}
    >
      <View style={cardLook.row}>
        {data.author && <AuthorAvatar thread={data} />}
        <View style={cardLook.grow}>
          <Text caption md translate={false} numberOfLines={2} color={Color.grey75}>
            {postedLine(data, language, now)}
          </Text>
        </View>
        {kStamp > 0 && <AmountKstamp kStamp={kStamp} isExpired={isCompletedMission} />}
      </View>
      <ThreadTitle thread={data} />
      <View style={cardLook.row}>
        <Counter glyph="kv-password-show" count={data.countViews} />
        <Counter glyph="kv-bubble" count={data.countComments} />
        {!!data.categoryName && (
          <View style={styles.tag}>
            <Text caption sm bold translate={false} numberOfLines={1} color={Color.grey100}>
              {data.categoryName}
            </Text>
          </View>
        )}
      </View>
    </Pressable>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  card: { gap: moderateScale(10), padding: moderateScale(14) },
  counter: { flexDirection: 'row', alignItems: 'center', gap: gutter.xxxs, marginRight: gutter.xxxs },
  tag: {
    flexShrink: 1,
    marginLeft: 'auto',
    paddingHorizontal: gutter.xs,
    paddingVertical: gutter.xxxs,
    borderRadius: moderateScale(12),
    backgroundColor: Color.skyBlue25,
  },
});
