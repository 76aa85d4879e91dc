import { View } from 'react-native';
import { Color, Icon, METRICS, moderateScale, Pressable, sheet, Text, type GlyphName } from '@/components';
import type { TextKey, TextParams } from '@/languages/types';
import type { SelectedComic } from '@/store/slices/comic';
import { abbreviateNumber } from '@/utils/numbers';

type CounterProps = {
  glyph: GlyphName;
  color?: string;
  value: string | number;
  label: TextKey;
  params?: TextParams;
};

const Counter = ({ glyph, color = Color.grey75, value, label, params }: CounterProps) => (
  <>
    <View style={styles.value}>
      <Icon name={glyph} size={moderateScale(18)} color={color} />
      <Text md bold translate={false}>
        {value}
      </Text>
    </View>
    <Text caption md color={Color.grey75} text={label} params={params} />
  </>
);

export function Counters({ comic, onPressRating }: { comic: SelectedComic; onPressRating: () => unknown }) {
  return (
    <View style={styles.card}>
      <Pressable name="ComicRatingBtn" onPress={() => onPressRating()} style={styles.column}>
        <Counter
          glyph={comic.is_rating ? 'kv-favorite-fill' : 'kv-favorite'}
          color={comic.is_rating ? Color.sunnyYellow100 : undefined}
          value={comic.rating ?? 0}
          label="comic_preview.text.rated"
          params={{ total: comic.total_rating ?? 0 }}
        />
      </Pressable>
      <View style={styles.column}>
        <Counter glyph="kv-like" value={abbreviateNumber(comic.total_like ?? 0)} label="comic_preview.text.likes" />
      </View>
      <View style={styles.column}>
        <Counter
          glyph="kv-password-show"
          value={abbreviateNumber(comic.total_view ?? 0)}
          label="comic_preview.text.views"
        />
      </View>
    </View>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  card: {
    flexDirection: 'row',
    paddingVertical: moderateScale(14),
    borderRadius: moderateScale(16),
    backgroundColor: Color.white,
  },
  column: { flex: 1, alignItems: 'center', gap: gutter.xxxs },
  value: { flexDirection: 'row', alignItems: 'center', gap: gutter.xxs },
});
