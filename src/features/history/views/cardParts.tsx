import { View } from 'react-native';
import { Button, Color, FONTS, Image, METRICS, moderateScale, sheet, Skeleton, Text, Theme } from '@/components';
import type { ContentIconKey } from '@/components';
import { Card } from '@/features/catalogue/views/parts/Card';
import type { TextKey } from '@/languages/types';
import type { TransactionRecord } from '@/store/slices/transaction';
import type { Badge } from '../cardFacts';

export type HistoryCardProps<Data = TransactionRecord> = {
  /** Null draws the placeholder. */
  data?: Data | null;
  lang?: 'id' | 'en';
  /** False hides the button; true leaves it to the transaction. */
  statusButton?: boolean;
  onPressCard?: () => unknown;
  onPressButton?: () => unknown;
};

export const PICTURE_SIZE = moderateScale(40);

export type TransactionImage = TransactionRecord['image'] | ContentIconKey;

export function TransactionPicture({ image, isGrey }: { image?: TransactionImage; isGrey?: boolean }) {
  return <Image contentIcon source={image || 'kv-general'} grayscale={isGrey} style={styles.picture} />;
}

export function StatusPill({ label, color, isLarge }: Badge & { isLarge?: boolean }) {
  // Red is the one ground dark enough for white words of this size.
  const ink = color === Color.red ? Color.white : Color.grey100;
  return (
    <View testID="TransactionStatus" style={[styles.pill, isLarge && styles.largePill, { backgroundColor: color }]}>
      <Text bold caption sm={!isLarge} lg={isLarge} color={ink} text={label} />
    </View>
  );
}

type ButtonProps = { title: TextKey; isOutlined?: boolean; onPress?: () => unknown };

export function CardButton({ title, isOutlined, onPress }: ButtonProps) {
  return (
    <Button
      small
      name={isOutlined ? undefined : 'TransactionRepeat'}
      title={title}
      transparent={isOutlined}
      onPress={() => onPress?.()}
      style={styles.button}
      textStyle={styles.buttonText}
    />
  );
}

export function PlaceholderBars() {
  return (
    <View style={styles.bars}>
      <Skeleton width={150} height={16} radius={30} />
      <Skeleton width={100} height={8} radius={30} />
    </View>
  );
}

export function PlaceholderCard() {
  return (
    <Card contentStyle={styles.placeholder}>
      <PlaceholderBars />
    </Card>
  );
}

const { xs, s } = METRICS.gutter;

const styles = sheet({
  picture: {
    width: PICTURE_SIZE,
    height: PICTURE_SIZE,
    borderRadius: PICTURE_SIZE / 2,
    backgroundColor: Theme.grey(15),
  },
  pill: { paddingHorizontal: xs, paddingVertical: moderateScale(2), borderRadius: s },
  largePill: { alignSelf: 'flex-start', paddingHorizontal: moderateScale(12), paddingVertical: moderateScale(4) },
  button: { height: moderateScale(32), minWidth: moderateScale(62), paddingHorizontal: s },
  buttonText: { fontSize: FONTS.size.XS },
  bars: { flex: 1, gap: 8 },
  placeholder: { height: moderateScale(124), padding: s },
});
