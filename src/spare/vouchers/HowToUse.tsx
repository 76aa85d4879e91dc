import { View } from 'react-native';
import {
  Color,
  Html,
  HTMLImage,
  METRICS,
  moderateScale,
  sheet,
  Text,
  type CustomRendererProps,
  type TBlock,
} from '@/components';
import type { TextKey } from '@/languages/types';

type Props = { title?: TextKey; html?: string | null; onPressLink?: (address: string) => void };

const Picture = ({ tnode }: CustomRendererProps<TBlock>) => (
  <HTMLImage source={{ uri: tnode.attributes.src }} alt={tnode.attributes.alt} />
);

export function HowToUse({ title = 'loyalty.text.howToUse', html, onPressLink }: Props) {
  return (
    <View style={styles.block}>
      <Text md bold role="heading" text={title} />
      <Html
        selectable
        dashedLists
        html={html}
        baseStyle={styles.text}
        renderers={{ img: Picture }}
        onLinkPress={onPressLink}
      />
    </View>
  );
}

const { xs, s, m } = METRICS.gutter;

const styles = sheet({
  block: { gap: xs, paddingTop: s, paddingHorizontal: m },
  text: { color: Color.grey100, lineHeight: moderateScale(20) },
});
