import { View } from 'react-native';
import {
  Color,
  Icon,
  Image,
  METRICS,
  moderateScale,
  Pressable,
  sheet,
  StatusBarInk,
  Text,
  useInsets,
  useNavBarSize,
  useWhileInFront,
  type GlyphName,
} from '@/components';
import { AmountKstamp } from '@/features/stamps/views/AmountKstamp';
import type { ComicChapter } from '@/store/slices/comic';
import { abbreviateNumber } from '@/utils/numbers';
import type { ReadingMode } from './useLayout';

type Press = () => unknown;

const Tool = ({ name, glyph, onPress }: { name: string; glyph: GlyphName; onPress: Press }) => (
  <Icon name={glyph} objectId={name} size={moderateScale(24)} color={Color.white} onPress={() => onPress()} />
);

type HeaderProps = { title?: string } & Record<'onBack' | 'onList' | 'onRefresh' | 'onShare', Press>;

export function ReaderHeader({ title, onBack, onList, onRefresh, onShare }: HeaderProps) {
  const whileInFront = useWhileInFront();
  const size = useNavBarSize();
  return (
    <View testID="ComicReaderHeader" style={[styles.header, size]}>
      <StatusBarInk color={Color.white} />
      <Tool name="btnBackBacaKomik" glyph="kv-back" onPress={whileInFront(onBack)} />
      <View style={styles.title}>
        <Text bold role="heading" translate={false} numberOfLines={1} color={Color.white}>
          {title}
        </Text>
      </View>
      <Tool name="daftarChapterBacaKomik" glyph="kv-sort-list" onPress={onList} />
      <Tool name="refreshChapterBacaKomik" glyph="kv-reload" onPress={onRefresh} />
      <Tool name="shareBacaKomik" glyph="kv-share-bold" onPress={onShare} />
    </View>
  );
}

const Arrow = ({ name, glyph, onPress }: { name: string; glyph: GlyphName; onPress?: Press }) =>
  onPress ? <Tool name={name} glyph={glyph} onPress={onPress} /> : <View style={styles.noArrow} />;

interface FooterProps {
  chapter: Partial<ComicChapter>;
  mode: ReadingMode;
  /** The stamps that a like still earns. */
  likeStamps: number;
  onLike: Press;
  onMode: Press;
  onLeft?: Press;
  onRight?: Press;
}

export function ReaderFooter({ chapter, mode, likeStamps, onLike, onMode, onLeft, onRight }: FooterProps) {
  const { bottom: paddingBottom } = useInsets();
  return (
    <View testID="ComicReaderFooter" style={[styles.footer, { paddingBottom }]}>
      {likeStamps > 0 && (
        <View testID="ComicLikeStamps" pointerEvents="none" style={styles.badge}>
          <Text caption lg bold translate={false} color={Color.white}>
            Beri like dapat
          </Text>
          <AmountKstamp kStamp={likeStamps} />
        </View>
      )}
      <View style={styles.tools}>
        <Pressable name="likeBacaKomik" onPress={() => onLike()} style={[styles.row, styles.side]}>
          {chapter.is_like ? (
            <Image contentIcon source="kv-like-blue" style={styles.liked} />
          ) : (
            <Icon name="kv-like" size={moderateScale(24)} color={Color.white} />
          )}
          {chapter.total_like !== undefined && (
            <Text testID="ComicLikes" bold translate={false} color={Color.white}>
              {abbreviateNumber(chapter.total_like) || '0'}
            </Text>
          )}
        </Pressable>
        <Pressable name="ComicModeBtn" hitSlop={20} onPress={() => onMode()} style={styles.row}>
          <Text caption lg color={Color.white} text="comic.mode.read" />
          <Text caption lg bold color={Color.white} text={`comic.mode.${mode}`} />
          <Icon name="kv-arrow-up" size={moderateScale(16)} color={Color.white} />
        </Pressable>
        <View style={[styles.row, styles.side, styles.arrows]}>
          <Arrow name="ComicLeft" glyph="kv-arrow-left" onPress={onLeft} />
          <Arrow name="ComicRight" glyph="kv-arrow-right" onPress={onRight} />
        </View>
      </View>
    </View>
  );
}

const { gutter } = METRICS;
const row = { flexDirection: 'row', alignItems: 'center' } as const;
const INK = 'rgba(18, 28, 40, 0.88)';
export const FOOTER_HEIGHT = moderateScale(56);

const styles = sheet({
  header: {
    ...row,
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    gap: gutter.s,
    paddingHorizontal: gutter.s,
    backgroundColor: INK,
  },
  title: { flex: 1 },
  footer: { position: 'absolute', right: 0, bottom: 0, left: 0, backgroundColor: INK },
  badge: {
    ...row,
    position: 'absolute',
    bottom: '100%',
    alignSelf: 'center',
    gap: gutter.xxs,
    marginBottom: gutter.xs,
    paddingVertical: gutter.xxs,
    paddingLeft: moderateScale(14),
    paddingRight: gutter.xs,
    borderRadius: moderateScale(20),
    backgroundColor: INK,
  },
  tools: { ...row, height: FOOTER_HEIGHT, paddingHorizontal: gutter.s },
  row: { ...row, gap: gutter.xxs },
  side: { flex: 1 },
  arrows: { justifyContent: 'flex-end', gap: 8 },
  noArrow: { width: 24, height: 24 },
  liked: { width: moderateScale(24), height: moderateScale(24) },
});
