/*
 * Shows a single subscription in a card under a translated heading. The row itself is drawn by
 * SubscribedItem, to which this adds a radio button as the mark.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { METRICS, RadioButton, sheet, Text } from '@/components';
import { Card } from '@/features/catalogue/views/parts/Card';
import type { TextKey } from '@/languages/types';
import type { ActiveSubscription } from '@/store/slices/autorenewal';
import { SubscribedItem } from './SubscribedItem';

type Props = { title: TextKey; item: ActiveSubscription; style?: StyleProp<ViewStyle> };

export function SubscriptionItems({ title, item, style }: Props) {
  // The radio button is permanently selected and gets no press handler: it marks the item as the
  // chosen one and offers no choice.
  return (
    <View style={[styles.section, style]}>
      <Text md bold role="heading" text={title} />
      <Card contentStyle={styles.card}>
        <SubscribedItem item={item} mark={<RadioButton isSelected />} />
      </Card>
    </View>
  );
}

const styles = sheet({
  section: { gap: METRICS.gutter.xs },
  card: { padding: METRICS.gutter.s },
});
