/*
 * Shows a picture and a message in place of the plans when a quota kind has none.
 */
import { memo } from 'react';
import { Color, Image, METRICS, moderateScale, sheet, Text } from '@/components';
import { Card } from '@/features/catalogue/views/parts/Card';
import type { QuotaKind } from '@/store/slices/planRemaining';

/**
 * The kind completes both the card's name and the text key, as in `dashboard.empty.voice`, so a
 * new kind needs a text of its own.
 */
export const CardEmptyQuota = memo(function CardEmptyQuota({ type = 'data' }: { type?: QuotaKind }) {
  return (
    <Card name={`EmptyQuota-${type}`} contentStyle={styles.content}>
      <Image source="img-empty-usage" imgWidth={moderateScale(150)} />
      <Text center color={Color.grey100} text={`dashboard.empty.${type}`} style={styles.text} />
    </Card>
  );
});

const styles = sheet({
  content: { alignItems: 'center', gap: METRICS.gutter.s, padding: METRICS.gutter.m },
  text: { lineHeight: moderateScale(21) },
});
