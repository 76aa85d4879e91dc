import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Color, FONTS, moderateScale, sheet, Text } from '@/components';

type Props = {
  quota: string;
  validity?: string;
  /** The quota's text size. */
  size?: number;
  validitySize?: number;
  /** For both texts, in place of the brand's blues. */
  color?: string;
  /** Stands between the quota and the validity. */
  badge?: ReactNode;
};

// A word like "Unlimited" takes the room of a figure like "100 GB".
const fitted = (size: number, { length }: string) =>
  Math.min(size, Math.max(size * Math.min(1, 6.5 / length), FONTS.size.L));

export function QuotaLine({ quota, validity, size = FONTS.size.XXXL, validitySize = FONTS.size.S, ...props }: Props) {
  const { color, badge } = props;
  return (
    <View style={styles.line}>
      <View style={styles.figure}>
        <Text
          translate={false}
          bold
          numberOfLines={1}
          color={color ?? Color.skyBlue100}
          style={{ fontSize: fitted(size, quota), lineHeight: Math.round(size * 1.2) }}
        >
          {quota}
        </Text>
        {badge}
      </View>
      {!!validity && (
        <View style={styles.validity}>
          <View style={[styles.rule, { height: validitySize * 1.2, backgroundColor: color ?? Color.skyBlue100 }]} />
          <Text translate={false} color={color ?? Color.skyBlue125} style={[styles.days, { fontSize: validitySize }]}>
            {validity}
          </Text>
        </View>
      )}
    </View>
  );
}

const gap = moderateScale(7);

const styles = sheet({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 2 * gap + 1, overflow: 'hidden' },
  figure: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap },
  // The rule hangs in the gap, so it is clipped when the validity wraps to a line of its own.
  validity: { marginLeft: -gap - 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap },
  rule: { width: 1, opacity: 0.6 },
  days: { fontFamily: FONTS.type.medium },
});
