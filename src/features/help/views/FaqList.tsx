/*
 * Lists questions below an optional heading, and hands the pressed one to the parent with its
 * index, counted from 0.
 */
import { View } from 'react-native';
import { Text } from '@/components';
import type { TextKey } from '@/languages/types';
import type { FaqEntry } from '@/store/slices/faq';
import { wordsOf } from '../faq/rules';
import { FrequentlyQuestionItem } from './FrequentlyQuestionItem';

type Props = {
  data?: readonly FaqEntry[] | null;
  title?: TextKey;
  /** Its words are marked in the questions. */
  keyword?: string;
  onPress?: (question: FaqEntry, index: number) => unknown;
};

export function FaqList({ data, title, keyword, onPress }: Props) {
  // Missing, null and empty data all end here, so a heading never stands without questions.
  if (!data?.length) return null;
  return (
    <View testID="FaqList">
      {!!title && <Text role="heading" h3 text={title} />}
      {data.map((question, index) => (
        <FrequentlyQuestionItem
          key={index}
          data={question}
          keyword={wordsOf(keyword)}
          onPress={() => onPress?.(question, index)}
        />
      ))}
    </View>
  );
}
