import { CODE128 } from 'jsbarcode/bin/barcodes/CODE128';
import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

type Props = { value: string; barWidth: number; height: number };

const QUIET_MODULES = 10;

/** GS1-128. It narrows to the room it is given, since a cut code cannot be read. No code for a text it cannot hold. */
export function Barcode({ value, barWidth, height }: Props) {
  const encoder = new CODE128(value, { ean128: true });
  if (!encoder.valid()) return null;

  const { data } = encoder.encode();
  const modules = data.length + 2 * QUIET_MODULES;
  const bars = [...data.matchAll(/1+/g)].map(
    ({ index, 0: { length } }) => `M${QUIET_MODULES + index} 0h${length}v1h-${length}z`,
  );

  return (
    <View testID="Barcode" style={{ width: modules * barWidth, maxWidth: '100%', height, alignSelf: 'center' }}>
      <Svg width="100%" height="100%" viewBox={`0 0 ${modules} 1`} preserveAspectRatio="none">
        <Path d={bars.join('')} fill="black" />
      </Svg>
    </View>
  );
}
