import { useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { Color, METRICS, moderateScale, sheet } from '@/components';
import type { FaqEntry } from '@/store/slices/faq';
import { FrequentlyQuestionItem } from '../views/FrequentlyQuestionItem';
import { wordsOf } from './rules';

type Props = {
  entries: readonly FaqEntry[];
  text: string;
  onPress: (question: FaqEntry) => unknown;
  /** What the questions lie over: all that follows the search field. */
  children: ReactNode;
};

export function SuggestionPanel({ entries, text, onPress, children }: Props) {
  const [height, setHeight] = useState(0);
  const isOpen = entries.length > 0;
  return (
    // Over a short page the last questions could not be scrolled to.
    <View style={isOpen && { minHeight: height + 2 * METRICS.gutter.s }}>
      {children}
      {isOpen && (
        <View
          testID="Suggestions"
          onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
          style={styles.panel}
        >
          {entries.map((question, index) => (
            <FrequentlyQuestionItem
              key={index}
              data={question}
              keyword={wordsOf(text)}
              isLast={index === entries.length - 1}
              onPress={() => onPress(question)}
            />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = sheet({
  panel: {
    ...METRICS.shadow,
    position: 'absolute',
    top: METRICS.gutter.xxs,
    left: METRICS.gutter.m,
    right: METRICS.gutter.m,
    paddingHorizontal: METRICS.gutter.s,
    borderRadius: moderateScale(12),
    backgroundColor: Color.white,
  },
});
