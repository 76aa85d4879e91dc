import { View } from 'react-native';
import { Color, Image, METRICS, sheet, Text, type ContentIconKey, type PictureSource } from '@/components';

type Props = {
  label?: string;
  value?: string;
  icon?: PictureSource | ContentIconKey;
  isIconLocal?: boolean;
  colorValue?: string;
  isLast?: boolean;
};

export function ItemValueProduct({ label, value, icon = 'img-help', isIconLocal = false, colorValue, isLast }: Props) {
  return (
    <View style={[styles.row, !isLast && styles.separated]}>
      <Text translate={false} caption lg color={Color.grey75} style={styles.half}>
        {label}
      </Text>
      <View style={[styles.half, styles.value]}>
        <Image source={icon} contentIcon={isIconLocal} resizeMode="contain" style={styles.icon} />
        <Text translate={false} bold color={colorValue ?? Color.grey100}>
          {value}
        </Text>
      </View>
    </View>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  row: { flexDirection: 'row', alignItems: 'center', gap: gutter.m },
  separated: {
    marginBottom: 0.75 * gutter.s,
    paddingBottom: 0.75 * gutter.s,
    borderBottomWidth: 1,
    borderBottomColor: Color.grey25,
  },
  half: { flex: 1 },
  value: { flexDirection: 'row', alignItems: 'center', gap: gutter.xs },
  icon: { width: gutter.s, height: gutter.s },
});
