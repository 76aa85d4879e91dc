import { View } from 'react-native';
import { Color, FONTS, moderateScale, Number, sheet } from '@/components';

type Amount = number | string | null;

export function StruckPrice({ value, color = Color.grey75 }: { value?: Amount; color?: string }) {
  return <Number currency value={value ?? 0} style={[styles.struck, { color }]} />;
}

type Props = {
  value?: Amount;
  /** Struck through, if it is above nought. */
  former?: Amount;
  /** The former price stands under the price, not beside it. */
  isStacked?: boolean;
  size?: number;
  color?: string;
  formerColor?: string;
};

export function Price({ value, former, isStacked, size = FONTS.size.M, color = Color.black, formerColor }: Props) {
  return (
    <View style={isStacked ? styles.column : styles.row}>
      <Number currency bold value={value ?? 0} style={{ fontSize: size, color }} />
      {parseInt(String(former), 10) > 0 && <StruckPrice value={former} color={formerColor} />}
    </View>
  );
}

const styles = sheet({
  row: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: moderateScale(6) },
  column: { alignItems: 'flex-start' },
  struck: { fontSize: FONTS.size.XXS, textDecorationLine: 'line-through' },
});
