import { View } from 'react-native';
import { Image, METRICS, Pressable, sheet, Text, type ContentIconKey } from '@/components';

type Props = {
  /** Called with 1 for helpful and 0 for not helpful. */
  getRating?: (rating: 0 | 1) => unknown;
  disabled?: boolean;
  isSelected?: number | null;
};

export function RatingSmile({ getRating, disabled = false, isSelected }: Props) {
  const face = (rating: 0 | 1, name: string, active: ContentIconKey, inactive: ContentIconKey) => (
    <Pressable
      name={name}
      spoken={rating ? 'spoken.helpful' : 'spoken.notHelpful'}
      aria-selected={isSelected === rating}
      disabled={disabled}
      onPress={() => getRating?.(rating)}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <Image contentIcon source={isSelected === rating ? active : inactive} style={styles.face} />
    </Pressable>
  );
  return (
    <View style={styles.row}>
      <Text md bold text="text.rateInformationAbove" style={styles.question} />
      {face(1, 'HelpfulBtn', 'kv-smile-happy-active', 'kv-smile-happy-inactive')}
      {face(0, 'NotHelpfulBtn', 'kv-smile-sad-active', 'kv-smile-sad-inactive')}
    </View>
  );
}

const styles = sheet({
  row: { flexDirection: 'row', alignItems: 'center', gap: METRICS.gutter.s },
  question: { flexShrink: 1 },
  face: { width: 29, height: 29 },
  pressed: { transform: [{ scale: 1.15 }] },
});
