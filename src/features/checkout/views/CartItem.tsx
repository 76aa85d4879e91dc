import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, Number, Pressable, sheet } from '@/components';
import type { BasketLine } from '@/features/orders/basket/basketLines';
import { LineName } from '@/features/orders/views/LineName';
import { transformText } from '@/languages/languageHelper';
import { useLanguage } from '@/store/hooks';

type Props = { line: BasketLine; underline?: boolean; onPressRemove?: (line: BasketLine) => unknown };

export function CartItem({ line, underline, onPressRemove }: Props) {
  const language = useLanguage();
  const name = line.kind === 'credit' ? transformText('title.credits', language) : line.name;

  return (
    <View style={[styles.row, underline && styles.underlined]}>
      <LineName name={name} size={line.size} />
      <Number currency bold value={line.price} textProps={{ md: false }} style={styles.price} />
      <Pressable
        name={`CartRemove-${line.kind}-${line.key}`}
        accessibilityLabel={`${transformText('cart.remove', language)} ${name}`}
        onPress={() => onPressRemove?.(line)}
        style={styles.remove}
      >
        <Image contentIcon source="kv-minus" tintColor={Color.white} style={styles.minus} />
      </Pressable>
    </View>
  );
}

const styles = sheet({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(12),
    minHeight: 46,
    paddingVertical: METRICS.gutter.xs,
  },
  underlined: { borderBottomWidth: 1, borderBottomColor: Color.grey15 },
  price: { flexShrink: 0 },
  remove: { padding: moderateScale(5), borderRadius: moderateScale(11), backgroundColor: Color.freshOrange100 },
  minus: { width: moderateScale(12), height: moderateScale(12) },
});
