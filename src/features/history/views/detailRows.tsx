import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, Pressable, sheet, Text, type ContentIconKey } from '@/components';
import type { TextKey } from '@/languages/types';

export function Row({ label, children }: { label: TextKey; children?: ReactNode }) {
  return (
    <View style={styles.row}>
      <Text caption lg color={Color.grey75} text={label} />
      {children}
    </View>
  );
}

export function Value({ bold = true, children }: { bold?: boolean; children?: string }) {
  return (
    <Text translate={false} md bold={bold} color={Color.grey100}>
      {children}
    </Text>
  );
}

/** Left out whole without a value. */
export function TextRow({ label, value, bold }: { label: TextKey; value?: string | null; bold?: boolean }) {
  if (!value) return null;
  return (
    <Row label={label}>
      <Value bold={bold}>{value}</Value>
    </Row>
  );
}

export const Line = ({ children }: { children: ReactNode }) => <View style={styles.line}>{children}</View>;

export function Coins({ amount, bold }: { amount: number | string; bold?: boolean }) {
  return (
    <Line>
      <Image contentIcon source="kv-point" style={styles.coin} />
      <Value bold={bold}>{`+${amount}`}</Value>
    </Line>
  );
}

export function Logo({ source }: { source: ContentIconKey | { uri: string } }) {
  return (
    <View style={styles.logoFrame}>
      <Image contentIcon source={source} style={styles.logo} />
    </View>
  );
}

export function HelpLink({ onPress }: { onPress?: () => unknown }) {
  return (
    <Pressable name="AskMiora" onPress={() => onPress?.()} style={styles.line}>
      <Image contentIcon source="kv-avatar-miora" style={styles.avatar} />
      <Text md bold underline color={Color.skyBlue100} text="button.askMiora2" />
    </Pressable>
  );
}

const circle = (size: number) => ({
  width: moderateScale(size),
  height: moderateScale(size),
  borderRadius: moderateScale(size / 2),
});

const styles = sheet({
  row: { gap: METRICS.gutter.xxxs },
  line: { flexDirection: 'row', alignItems: 'center', gap: METRICS.gutter.xs, maxWidth: '100%' },
  coin: circle(20),
  avatar: circle(28),
  logo: circle(24),
  logoFrame: {
    ...circle(32),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Color.grey25,
  },
});
