import { memo } from 'react';
import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, Pressable, sheet, Skeleton, Text, Theme } from '@/components';
import { useLanguage } from '@/store/hooks';
import type { QuotaKind, QuotaTotal } from '@/store/slices/planRemaining';
import { lookOf, totalText } from './kinds';
import { QuotaBar } from './QuotaBar';
import { isAlmostDepleted } from './rules';

type Props = { data?: QuotaTotal | null; onPressItem?: (kind: QuotaKind) => unknown };

export const CardItemTotalQuota = memo(function CardItemTotalQuota({ data, onPressItem }: Props) {
  const language = useLanguage();
  if (!data?.type) {
    return (
      <View style={styles.row}>
        <Skeleton circle width={32} style={styles.slot} />
        <View style={styles.body}>
          <Skeleton width={200} height={12} />
          <Skeleton width="100%" height={16} />
        </View>
      </View>
    );
  }

  const { label, icon, color } = lookOf(data.type);
  return (
    <Pressable
      testID={`TotalQuota-${data.type}`}
      hitSlop={0}
      onPress={() => onPressItem?.(data.type)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={[styles.slot, styles.disc]}>
        <Image contentIcon source={data.type === 'voice' ? 'kv-call' : icon} style={styles.icon} />
      </View>
      <View style={styles.body}>
        <View style={styles.header}>
          <Text caption md color={Color.grey75} text={label} />
          <Text lg bold translate={false} color={isAlmostDepleted(data) ? Theme.red : Theme.dark}>
            {totalText(data, language)}
          </Text>
        </View>
        <QuotaBar quota={data} color={color} />
      </View>
    </Pressable>
  );
});

const { xxs, xs } = METRICS.gutter;
const SLOT = moderateScale(40);

const styles = sheet({
  row: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(12), height: moderateScale(58) },
  pressed: { opacity: 0.8 },
  slot: { width: SLOT, height: SLOT, alignItems: 'center', justifyContent: 'center' },
  disc: { borderRadius: SLOT / 2, backgroundColor: Color.grey15 },
  icon: { width: moderateScale(24), height: moderateScale(24) },
  body: { flex: 1, gap: xxs, overflow: 'hidden' },
  header: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: xs },
});
