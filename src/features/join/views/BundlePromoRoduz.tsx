import { LinearGradient } from 'expo-linear-gradient';
import { memo, useState } from 'react';
import { Animated, StyleSheet, View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { Color, Image, METRICS, moderateScale, ScrollView, sheet, Text, width } from '@/components';
import { JOIN_PROMO_PITCH as PITCH } from '@/features/catalogue/views/parts/layout';
import type { Language } from '@/languages/types';
import { hasNativeDriver, isTablet } from '@/libraries';
import type { BundleItem } from '@/store/catalogueRecords';
import { CardBundleRoduzPromo } from './CardBundleRoduzPromo';

type Props = {
  promoBundle?: BundleItem[];
  isLoading?: boolean;
  activeLanguage?: Language;
  onSelect?: (item: BundleItem) => unknown;
};

const PLACEHOLDERS = [undefined, undefined, undefined];

export const BundlePromoRoduz = memo(function BundlePromoRoduz({
  promoBundle = [],
  isLoading,
  activeLanguage,
  onSelect,
}: Props) {
  const items = isLoading && promoBundle.length === 0 ? PLACEHOLDERS : promoBundle;
  const [offset] = useState(() => new Animated.Value(0));
  const [page, setPage] = useState(0);
  const [onScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
      useNativeDriver: hasNativeDriver,
      listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
        setPage(Math.round(nativeEvent.contentOffset.x / PITCH)),
    }),
  );

  const opacityAt = (index: number) =>
    offset.interpolate({
      inputRange: [index - 1, index, index + 1].map(place => place * PITCH),
      outputRange: [Number(index === 0), 1, Number(index === items.length - 1)],
      extrapolate: 'clamp',
    });

  return (
    <View>
      <View style={styles.backdrop}>
        <LinearGradient
          colors={[Color.darkTransparent, Color.darkTransparent, Color.darkTransparent50]}
          style={StyleSheet.absoluteFill}
        />
        {promoBundle.map(({ id, imgPromo, img }, index) => {
          const uri = imgPromo || img;
          return (
            !!uri && (
              <Animated.View key={id} style={[imgPromo ? styles.poster : styles.emblem, { opacity: opacityAt(index) }]}>
                <Image source={{ uri }} resizeMode="contain" style={styles.fill} />
              </Animated.View>
            )
          );
        })}
      </View>
      <View style={styles.front}>
        <Text
          h3
          bold
          role="heading"
          color={Color.white}
          text="roduz.choosePackages.selectYourPackage"
          style={styles.title}
        />
        <ScrollView
          horizontal
          testID="JoinPromos"
          showsHorizontalScrollIndicator={false}
          snapToInterval={PITCH}
          decelerationRate="fast"
          scrollEventThrottle={16}
          onScroll={onScroll}
          contentContainerStyle={styles.cards}
        >
          {items.map((item, index) => (
            <CardBundleRoduzPromo
              key={index}
              data={item}
              isLast={index === items.length - 1}
              activeLanguage={activeLanguage}
              onPress={onSelect}
            />
          ))}
        </ScrollView>
        <View aria-hidden style={styles.dots}>
          {items.map((_, index) => (
            <View key={index} style={[styles.dot, index === Math.min(page, items.length - 1) && styles.current]} />
          ))}
        </View>
      </View>
    </View>
  );
});

const { xxs, xs, s, m } = METRICS.gutter;
const OVERLAP = moderateScale(125);
const CORNER = moderateScale(20);

const styles = sheet({
  backdrop: {
    alignItems: 'center',
    height: moderateScale(420) + METRICS.paddingStatusBar(),
    overflow: 'hidden',
    borderBottomLeftRadius: CORNER,
    borderBottomRightRadius: CORNER,
    backgroundColor: Color.skyBlue100,
  },
  poster: {
    position: 'absolute',
    bottom: 0,
    width: isTablet ? moderateScale(width / 2) : width,
    aspectRatio: 375 / 379,
  },
  // The package's own picture is not made to have a title and cards on it.
  emblem: { position: 'absolute', bottom: OVERLAP + s, width: moderateScale(260), height: moderateScale(210) },
  fill: { flex: 1 },
  // Without cards the title stands on the backdrop all the same.
  front: { minHeight: OVERLAP, marginTop: -OVERLAP },
  title: { marginBottom: xs, marginHorizontal: m },
  cards: { paddingLeft: m },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: xxs },
  dot: { width: xxs, height: xxs, borderRadius: xxs, backgroundColor: Color.grey50 },
  current: { width: s, backgroundColor: Color.skyBlue100 },
});
