import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, Pressable, sheet, Skeleton, Text } from '@/components';

type Props = {
  title?: string;
  image?: string;
  companyName?: string;
  companyIcon?: string;
  isComingSoon?: boolean;
  day?: string;
  month?: string;
  isLast?: boolean;
  isLoading?: boolean;
  onPress?: () => unknown;
  onPressCompany?: () => unknown;
};

export function CardItemVideo({ title, image, isComingSoon, day, month, isLast, isLoading, ...props }: Props) {
  const frame = [styles.card, !isLast && styles.apart];
  if (isLoading) {
    return (
      <View testID="CardItemVideoPlaceholder" style={frame}>
        <Skeleton width="100%" height={COVER_HEIGHT} radius={RADIUS} />
        <Skeleton width="100%" height={moderateScale(14)} radius={4} />
        <Skeleton width="70%" height={moderateScale(14)} radius={4} />
        <Skeleton width="50%" height={moderateScale(16)} radius={4} />
      </View>
    );
  }
  return (
    <Pressable
      name="CardItemVideo"
      hitSlop={0}
      onPress={() => props.onPress?.()}
      inner={{ spoken: 'spoken.publisher', onPress: () => props.onPressCompany?.() }}
      style={({ pressed }) => [frame, pressed && styles.pressed]}
    >
      <Image source={{ uri: image }} style={styles.cover} />
      {isComingSoon && !!day && !!month && (
        <View style={styles.date}>
          <Text sm bold center translate={false}>
            {day}
          </Text>
          <Text caption sm center translate={false}>
            {month}
          </Text>
        </View>
      )}
      <Text caption lg bold translate={false} numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      <Pressable name="CardItemVideoCompany" onPress={() => props.onPressCompany?.()} style={styles.company}>
        <Image source={{ uri: props.companyIcon }} style={styles.logo} />
        <Text caption sm translate={false} numberOfLines={1} color={Color.grey75}>
          {props.companyName}
        </Text>
      </Pressable>
    </Pressable>
  );
}

const { gutter, window } = METRICS;
const WIDTH = (window.width - 2 * gutter.m - 2 * gutter.xs) / 3;
const COVER_HEIGHT = WIDTH * 1.3;
const RADIUS = moderateScale(10);

const styles = sheet({
  card: { gap: gutter.xxs, width: WIDTH },
  apart: { marginRight: gutter.xs },
  pressed: { opacity: 0.8 },
  cover: { width: WIDTH, height: COVER_HEIGHT, borderRadius: RADIUS, backgroundColor: Color.grey25 },
  date: {
    position: 'absolute',
    top: gutter.xxs,
    right: gutter.xxs,
    minWidth: moderateScale(32),
    paddingVertical: gutter.xxxs,
    paddingHorizontal: gutter.xxxs,
    borderRadius: gutter.xs,
    backgroundColor: Color.white,
  },
  title: { height: moderateScale(34), lineHeight: moderateScale(17) },
  company: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: gutter.xxxs, maxWidth: '100%' },
  logo: {
    width: moderateScale(16),
    height: moderateScale(16),
    borderRadius: moderateScale(8),
    backgroundColor: Color.grey15,
  },
});
