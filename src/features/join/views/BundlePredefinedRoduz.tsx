import { memo, useState } from 'react';
import { Animated, View } from 'react-native';
import {
  Color,
  Icon,
  Image,
  METRICS,
  moderateScale,
  Pressable,
  sheet,
  Skeleton,
  Text,
  useTransition,
} from '@/components';
import type { ValidityFilterOption } from '@/features/catalogue/validityFilter';
import { CARD_RADIUS } from '@/features/catalogue/views/parts/Card';
import { StickyFilter } from '@/features/catalogue/views/StickyFilter';
import { BundleListRoduz, type BundleListProps } from './BundleListRoduz';

type Props = BundleListProps & {
  listFilterPackages?: readonly ValidityFilterOption[];
  isLoading?: boolean;
  isShowAllPackagePredefined?: boolean;
  setIsShowAllPackagePredefined?: (isUnfolded: boolean) => unknown;
  onHeaderHeight?: (height: number) => unknown;
  onPressFilter?: (type: string) => unknown;
};

const headings = {
  first: ['roduz.choosePackages.cardingPredefinedTitle', 'roduz.choosePackages.cardingPredefinedSubtitle'],
  again: [
    'roduz.choosePackages.cardingPredefinedExpandedTitle',
    'roduz.choosePackages.cardingPredefinedExpandedSubtitle',
  ],
} as const;

export const BundlePredefinedRoduz = memo(function BundlePredefinedRoduz(props: Props) {
  const { predefinedBundle = [], validity, isShowAllPackagePredefined: isUnfolded = false } = props;
  const [heading, setHeading] = useState<keyof typeof headings>('first');
  const [title, subtitle] = headings[heading];
  const unfolding = useTransition(isUnfolded, { duration: 500, useNativeDriver: true });
  const between = (folded: number, unfolded: number) =>
    unfolding.interpolate({ inputRange: [0, 1], outputRange: [folded, unfolded] });

  function toggle() {
    props.setIsShowAllPackagePredefined?.(!isUnfolded);
    setHeading(isUnfolded ? 'again' : 'first');
  }

  if (props.isLoading) {
    return (
      <View style={[styles.card, styles.header]}>
        <Skeleton width={PICTURE} height={PICTURE} />
        <View style={styles.bars}>
          <Skeleton width={moderateScale(100)} height={20} />
          <Skeleton width={moderateScale(140)} height={20} />
        </View>
      </View>
    );
  }

  return (
    <View>
      <Pressable
        name="ListDataid"
        aria-expanded={isUnfolded}
        onPress={toggle}
        onLayout={({ nativeEvent }) => props.onHeaderHeight?.(nativeEvent.layout.height + m + s)}
        style={[styles.card, styles.header]}
      >
        <Animated.View style={{ opacity: between(1, 0) }}>
          <Image source="img-other-quota" resizeMode="contain" style={styles.picture} />
        </Animated.View>
        <Animated.View style={[styles.words, { transform: [{ translateX: between(0, -PICTURE) }] }]}>
          <Text md bold text={title} />
          <Text caption md numberOfLines={2} color={Color.grey75} text={subtitle} />
        </Animated.View>
        <Icon name={isUnfolded ? 'kv-arrow-up' : 'kv-arrow-down'} size={moderateScale(20)} color={Color.grey100} />
      </Pressable>
      {isUnfolded && predefinedBundle.length > 0 && (
        <View style={styles.list}>
          <StickyFilter
            isVodazo={false}
            typeChip={validity}
            listFilter={props.listFilterPackages}
            onPressFilter={props.onPressFilter}
          />
          <BundleListRoduz
            predefinedBundle={predefinedBundle}
            validity={validity}
            activeLanguage={props.activeLanguage}
            onSelect={props.onSelect}
          />
        </View>
      )}
    </View>
  );
});

const { xxxs, xs, s, m } = METRICS.gutter;
const PICTURE = moderateScale(93);

const styles = sheet({
  card: {
    marginTop: m,
    marginHorizontal: m,
    borderRadius: CARD_RADIUS,
    backgroundColor: Color.white,
    ...METRICS.shadow,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: xs, padding: xs, paddingRight: s },
  picture: { width: PICTURE, height: PICTURE },
  words: { flex: 1, gap: xxxs },
  bars: { gap: xs },
  list: { gap: s, marginTop: s, marginHorizontal: m },
});
