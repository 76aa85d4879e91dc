/*
 * Draws a bar with three controls, for genre, sort order and layout. It holds no state: the
 * current choices come in as props, and a press just calls the handler given for it. All three go
 * through `Control`, so they share one look.
 */
import { View } from 'react-native';
import { Color, Icon, METRICS, moderateScale, Pressable, RuntimeText, sheet, type GlyphName } from '@/components';

type ControlProps = {
  name: string;
  glyph: GlyphName;
  title: string;
  /**
   * True for a translation key, as with sort and layout; the genre arrives as ready text and turns
   * it off.
   */
  translate?: boolean;
  isGlyphLast?: boolean;
  onPress: () => unknown;
};

function Control({ name, glyph, title, translate = true, isGlyphLast, onPress }: ControlProps) {
  // The handler is wrapped so that it does not receive the press event as an argument.
  return (
    <Pressable name={name} onPress={() => onPress()} style={[styles.control, isGlyphLast && styles.reversed]}>
      <Icon name={glyph} size={moderateScale(16)} color={Color.grey100} />
      <RuntimeText caption lg bold numberOfLines={1} translate={translate}>
        {title}
      </RuntimeText>
    </Pressable>
  );
}

type Props = {
  genre: string;
  sort: 'populer' | 'new';
  isGrid: boolean;
  onPressGenre: () => unknown;
  onPressSort: () => unknown;
  onPressLayout: () => unknown;
};

/**
 * The genre's wrapper takes the width that the other two leave. The layout glyph shows the layout
 * in use, not the one a press would bring.
 */
export const ListBar = ({ genre, sort, isGrid, onPressGenre, onPressSort, onPressLayout }: Props) => (
  <View style={styles.bar}>
    <View style={styles.genre}>
      <Control
        isGlyphLast
        name="ComicGenre"
        glyph="kv-arrow-down"
        title={genre}
        translate={false}
        onPress={onPressGenre}
      />
    </View>
    <Control name="ComicSort" glyph="kv-sort" title={`comic.sort.${sort}`} onPress={onPressSort} />
    <Control
      name="ComicLayout"
      glyph={isGrid ? 'kv-grid-view' : 'kv-list-view'}
      title="comic.layout"
      onPress={onPressLayout}
    />
  </View>
);

const { gutter } = METRICS;

const styles = sheet({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(10),
    paddingHorizontal: gutter.s,
    paddingVertical: moderateScale(12),
    backgroundColor: Color.white,
  },
  genre: { flex: 1, flexDirection: 'row' },
  control: { flexDirection: 'row', alignItems: 'center', gap: gutter.xxs },
  reversed: { flexDirection: 'row-reverse' },
});
