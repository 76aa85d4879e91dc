import { useState } from 'react';
import { View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';
import { Color, FONTS, METRICS, moderateScale, sheet } from '@/components/theme';
import type { PictureKey } from '@/components/theme/pictures';
import { isIos } from '@/libraries/platform';
import { FlatListCarousel } from './FlatListCarousel';
import { Image } from './Image';
import { Pressable } from './Pressable';
import { Text } from './Text';

export interface Slide {
  fullImage?: string | null;
  campaignImage?: string | null;
  img?: PictureKey;
}

interface Props<Item> {
  data?: readonly Item[];
  isLBO?: boolean;
  localImg?: boolean;
  onPress?: (slide: Item, index: number) => void;
  onSnapToItem?: (index: number) => void;
  autoPlay?: boolean;
  timer?: number;
  isSwipeOnly?: boolean;
  isShowPagination?: boolean;
  showPaginationOnTop?: boolean;
  width?: number;
  caroselImageStyle?: StyleProp<ImageStyle>;
  caroselImageContainerStyle?: StyleProp<ViewStyle>;
  indicatorStyle?: StyleProp<ViewStyle>;
  selectedIndicatorStyle?: StyleProp<ViewStyle>;
  containerPaginationStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

const DEFAULT_WIDTH = METRICS.screen.width - 2 * METRICS.gutter.m;

export function ImageSlider<Item extends Slide>({
  data = [],
  isLBO = false,
  localImg = false,
  onPress,
  onSnapToItem,
  autoPlay = true,
  timer = 2000,
  isSwipeOnly = false,
  isShowPagination = true,
  showPaginationOnTop = true,
  width = DEFAULT_WIDTH,
  caroselImageStyle,
  caroselImageContainerStyle,
  indicatorStyle,
  selectedIndicatorStyle,
  containerPaginationStyle,
  testID,
}: Props<Item>) {
  const loop = !isSwipeOnly && data.length > 1;
  const [report, setReport] = useState({ loop, index: 0 });
  if (report.loop !== loop) setReport({ loop, index: 0 });
  const page = Math.min(report.index, data.length - 1);

  const pictureOf = (slide: Item) =>
    localImg ? slide.img : { uri: ((isLBO ? slide.campaignImage : slide.fullImage) ?? '').trim() };

  return (
    <View testID={testID} style={{ width }}>
      <FlatListCarousel
        // Banners often arrive after the first draw, and only a new carousel starts to play.
        key={String(loop)}
        data={data}
        sliderWidth={width}
        loop={loop}
        loopsBackward={loop && isIos}
        autoplay={loop && autoPlay}
        autoplayDelay={timer}
        onSnapToItem={index => {
          setReport({ loop, index });
          onSnapToItem?.(index);
        }}
        renderItem={({ item, index }) => (
          <View style={caroselImageContainerStyle}>
            <Pressable accessibilityLabel={`${index + 1}/${data.length}`} onPress={() => onPress?.(item, index)}>
              <Image source={pictureOf(item)} resizeMode="cover" style={[styles.picture, caroselImageStyle]} />
            </Pressable>
          </View>
        )}
      />
      {isShowPagination && data.length > 0 && (
        <>
          <View
            style={[
              styles.counter,
              showPaginationOnTop ? styles.topRight : styles.bottomLeft,
              containerPaginationStyle,
            ]}
          >
            <Text translate={false} color={Color.white} style={styles.counterText}>
              {`${page + 1}/${data.length}`}
            </Text>
          </View>
          <View style={styles.dots}>
            {data.map((_, index) => (
              <View
                key={index}
                style={[
                  styles.dot,
                  index === page && styles.shownDot,
                  indicatorStyle,
                  index === page && selectedIndicatorStyle,
                ]}
              />
            ))}
          </View>
        </>
      )}
    </View>
  );
}

const overPager = { position: 'absolute', margin: METRICS.gutter.xs, pointerEvents: 'none' } as const;

const styles = sheet({
  picture: { width: METRICS.screen.width - METRICS.gutter.m, maxWidth: '100%', height: moderateScale(300) },
  counter: {
    ...overPager,
    paddingHorizontal: METRICS.gutter.xs,
    paddingVertical: moderateScale(4),
    borderRadius: moderateScale(10),
    backgroundColor: Color.transparentGrey65,
  },
  topRight: { top: 0, right: 0 },
  bottomLeft: { bottom: 0, left: 0 },
  counterText: { fontSize: FONTS.size.XXXS },
  dots: { ...overPager, left: 0, right: 0, bottom: 0, flexDirection: 'row', justifyContent: 'center' },
  dot: {
    width: moderateScale(10),
    height: moderateScale(10),
    marginRight: METRICS.gutter.xs,
    borderRadius: moderateScale(5),
    backgroundColor: Color.transparent50,
  },
  shownDot: { backgroundColor: Color.grey100 },
});
