import { View } from 'react-native';
import { Color, METRICS, sheet, Text } from '@/components';
import type { TextKey } from '@/languages/types';

export function HeaderTitle({ titleParent, titleChild }: { titleParent: TextKey; titleChild: TextKey }) {
  return (
    <View style={styles.block}>
      <Text md bold role="heading" color={Color.grey100} text={titleParent} />
      <Text caption lg color={Color.grey75} text={titleChild} />
    </View>
  );
}

const { xxxs, s } = METRICS.gutter;

const styles = sheet({ block: { gap: xxxs, padding: s, backgroundColor: Color.white } });
