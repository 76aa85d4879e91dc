/*
 * Renders a section heading: a translated title in bold, a grey optional marker in the same run of
 * text, and a caption beneath. The outer Text carries the heading role, so title and marker count
 * as one heading.
 */
import { View } from 'react-native';
import { Color, METRICS, sheet, Text } from '@/components';
import type { TextKey } from '@/languages/types';

export function OptionalHeading({ title, desc }: { title: TextKey; desc: TextKey }) {
  return (
    <View style={styles.heading}>
      <Text translate={false} lg role="heading">
        <Text lg bold text={title} />
        <Text color={Color.grey75} text="roduz.addon.optional" />
      </Text>
      <Text caption lg color={Color.grey75} text={desc} />
    </View>
  );
}

const { xxxs, s, m } = METRICS.gutter;

const styles = sheet({
  heading: { gap: xxxs, marginTop: s, marginBottom: s, marginHorizontal: m },
});
