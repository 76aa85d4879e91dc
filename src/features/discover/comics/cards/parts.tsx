/*
 * Supplies the pieces that the comic cards share: tags, likes with an optional day, the publisher
 * button and the stamp chip, together with the cards' props. Tags, publisher and chip draw nothing
 * when they have nothing to show, so a card can place them without checking first.
 */
import { View } from 'react-native';
import {
  Color,
  Icon,
  Image,
  METRICS,
  moderateScale,
  Pressable,
  ScrollView,
  sheet,
  Text,
  type PressableProps,
  type Style,
} from '@/components';
import { AmountKstamp } from '@/features/stamps/views/AmountKstamp';
import type { Comic, ComicLabel } from '@/store/slices/comic';
import { abbreviateNumber } from '@/utils/numbers';
import { formatTime } from '@/utils/time';

export type ComicCardProps = {
  data: Comic;
  lang?: string;
  kStamp?: number;
  isCompletedMission?: boolean;
  isDiscover?: boolean;
  testId?: string;
  onPress?: (comic: Comic) => unknown;
  onPressCompany?: (comic: Comic) => unknown;
  style?: Style;
  styleDesc?: Style;
  styleImage?: Style;
};

/** Whether a card has its comic yet: a list that still loads hands over empty records. */
export const isComic = (data?: Partial<Comic> | null): data is Comic => Boolean(data && Object.keys(data).length > 0);

/**
 * The tags scroll sideways in one row. They are keyed by index, as nothing here makes a title
 * unique, and a tag without a colour is green.
 */
export function ComicTags({ tags, isCentred }: { tags?: ComicLabel[]; isCentred?: boolean }) {
  if (!tags?.length) return null;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.tagRow}
      contentContainerStyle={[styles.tags, isCentred && styles.centred]}
    >
      {tags.map(({ title, color }, index) => (
        <View key={index} style={[styles.tag, { backgroundColor: color || 'green' }]}>
          <Text caption sm bold translate={false} color={Color.white}>
            {title}
          </Text>
        </View>
      ))}
    </ScrollView>
  );
}

type LikeProps = { data: Comic; lang?: string; hasDate?: boolean; color?: string };

/**
 * The format has day and month but no year, like `7 Mar`; without a language it is written for
 * `id`.
 */
export const publishedDay = ({ published_date: date }: Comic, lang = 'id') => formatTime(date, 'D MMM', lang);

export function LikeRow({ data, lang, hasDate, color = Color.grey75 }: LikeProps) {
  // Without `hasDate` this is `false`. The `!!` below also covers an empty day, which would
  // otherwise reach the view as a string outside a `Text`.
  const day = hasDate && publishedDay(data, lang);
  return (
    <View style={styles.row}>
      <Icon name="kv-like" size={moderateScale(14)} color={color} />
      <Text
        caption
        md
        numberOfLines={1}
        color={color}
        text="comic.text.total_likes"
        params={{ like: abbreviateNumber(data.total_like ?? 0) }}
      />
      {!!day && (
        <Text caption md translate={false} numberOfLines={1} color={color} style={styles.fixed}>
          {`·  ${day}`}
        </Text>
      )}
    </View>
  );
}

type PublisherProps = { data: Comic; onPress?: (comic: Comic) => unknown };

/** For the card around `Publisher`. */
export const publisherLink = ({ data, onPress }: PublisherProps): PressableProps['inner'] =>
  Boolean(onPress && data.company?.name) && { spoken: 'spoken.publisher', onPress: () => onPress?.(data) };

export function Publisher({ data, onPress }: PublisherProps) {
  // A comic without a company is read as an empty object, so it draws nothing. A name or an icon
  // alone is enough for the button, while `publisherLink` goes by the name and needs a handler
  // too.
  const { icon, name } = data.company ?? {};
  if (!name && !icon) return null;
  return (
    <Pressable name={`ComicCompany-${data.id}`} onPress={() => onPress?.(data)} style={[styles.row, styles.publisher]}>
      <Image source={{ uri: icon }} style={styles.logo} />
      <Text caption md translate={false} numberOfLines={1} color={Color.grey75}>
        {name}
      </Text>
    </Pressable>
  );
}

type StampProps = Pick<ComicCardProps, 'kStamp' | 'isCompletedMission'>;

export function StampChip({ kStamp = 0, isCompletedMission }: StampProps) {
  // Written this way round it also turns away `NaN`, which `kStamp <= 0` would let through.
  if (!(kStamp > 0)) return null;
  // The chip lies over the picture; `pointerEvents="none"` lets a touch on it through to the card.
  return (
    <View pointerEvents="none" style={styles.stamp}>
      <AmountKstamp kStamp={kStamp} isExpired={isCompletedMission} />
    </View>
  );
}

const { gutter } = METRICS;

/**
 * `tagRow` switches off the growing and shrinking that a `ScrollView` does by itself, which keeps
 * the row as high as its tags. `centred` has to grow to the full width, or `justifyContent` would
 * have no spare room to centre in. `stamp` is placed against its direct parent: the whole card in
 * `ComicCircle`, just the cover's view in `ComicRow`.
 */
const styles = sheet({
  tagRow: { flexGrow: 0, flexShrink: 0 },
  tags: { gap: gutter.xxxs },
  centred: { flexGrow: 1, justifyContent: 'center' },
  tag: { paddingVertical: moderateScale(2), paddingHorizontal: gutter.xxs, borderRadius: gutter.xxxs },
  row: { flexDirection: 'row', alignItems: 'center', gap: gutter.xxxs },
  fixed: { flexShrink: 0 },
  publisher: { flexShrink: 1, gap: gutter.xxs },
  logo: { width: 16, height: 16, borderRadius: 8, backgroundColor: Color.grey15 },
  stamp: { position: 'absolute', top: gutter.xxs, right: gutter.xxs },
});
