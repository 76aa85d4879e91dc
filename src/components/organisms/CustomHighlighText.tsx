import type { StyleProp, TextStyle } from 'react-native';
import { Text, type TextLook } from '@/components/controls/Text';
import { highlightChunks } from './highlightChunks';

type Props = TextLook & {
  textToHighlight: string | null | undefined;
  searchWords: readonly string[];
  highlightStyle?: StyleProp<TextStyle>;
  sanitize?: (text: string) => string;
};

export function CustomHighlighText({ textToHighlight, searchWords, highlightStyle, sanitize, ...look }: Props) {
  const text = textToHighlight ?? '';
  return (
    <Text sm bold {...look} translate={false}>
      {highlightChunks(text, searchWords, sanitize).map(({ start, end, highlight }) =>
        highlight ? (
          <Text key={start} sm bold translate={false} style={highlightStyle}>
            {text.slice(start, end)}
          </Text>
        ) : (
          text.slice(start, end)
        ),
      )}
    </Text>
  );
}
