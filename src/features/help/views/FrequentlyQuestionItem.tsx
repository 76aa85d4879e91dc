/*
 * Draws one question as a pressable row and marks the searched words in its title. Without
 * keywords nothing is marked.
 */
import { Color, CustomHighlighText, Icon, METRICS, moderateScale, Pressable, sheet } from '@/components';
import type { FaqEntry } from '@/store/slices/faq';

type Props = { data: FaqEntry; keyword?: readonly string[]; isLast?: boolean; onPress?: () => unknown };

export function FrequentlyQuestionItem({ data, keyword = [], isLast = false, onPress }: Props) {
  // The row is divided from the next unless isLast is set. A hitSlop of 0 keeps the touch area
  // within the row, so rows that lie against each other do not overlap.
  return (
    <Pressable
      hitSlop={0}
      onPress={() => onPress?.()}
      style={({ pressed }) => [styles.row, !isLast && styles.divided, pressed && styles.pressed]}
    >
      <CustomHighlighText
        textToHighlight={data.title}
        searchWords={keyword}
        highlightStyle={styles.found}
        style={styles.title}
      />
      <Icon name="kv-arrow-right" size={24} color={Color.grey75} />
    </Pressable>
  );
}

const styles = sheet({
  row: { flexDirection: 'row', alignItems: 'center', gap: METRICS.gutter.xs, paddingVertical: METRICS.gutter.s },
  divided: { borderBottomWidth: 1, borderColor: Color.grey25 },
  pressed: { opacity: 0.6 },
  title: { flex: 1, lineHeight: moderateScale(20) },
  found: { backgroundColor: Color.grey25 },
});
