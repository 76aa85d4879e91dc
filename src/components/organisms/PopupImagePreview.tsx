import { useEffect, useRef, useState } from 'react';
import { FlatList, ScrollView, View } from 'react-native';
import { Icon } from '@/components/controls/Icon';
import { Image } from '@/components/controls/Image';
import { Pressable } from '@/components/controls/Pressable';
import { Text } from '@/components/controls/Text';
import { useWindowInsets } from '@/components/controls/useInsets';
import { Color, METRICS, moderateScale, sheet, Theme, width } from '@/components/theme';
import { transformText } from '@/languages/languageHelper';
import { useReducedMotion } from '@/libraries/reducedMotion';
import { useLanguage } from '@/store/hooks';
import { Overlay } from './Overlay';
import { StatusBarInk } from './StatusBarInk';
import { ZoomablePicture } from './ZoomablePicture';

type Picture = { fullImage?: string | null };

type Props = {
  data?: readonly Picture[];
  visible?: boolean;
  defaultIndex?: number;
  onPress?: (visible: false) => unknown;
};

const { gutter } = METRICS;
const PAGE = { width, height: moderateScale(375) };
const THUMBNAIL = moderateScale(56);

type StripProps = { pictures: readonly Picture[]; current: number; onChoose: (index: number) => void };

function Thumbnails({ pictures, current, onChoose }: StripProps) {
  const strip = useRef<ScrollView>(null);
  const animated = !useReducedMotion();

  useEffect(() => {
    const middle = gutter.m + current * (THUMBNAIL + gutter.xs) + THUMBNAIL / 2;
    strip.current?.scrollTo({ x: Math.max(0, middle - width / 2), animated });
  }, [current, animated]);

  return (
    <ScrollView ref={strip} horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
      {pictures.map(({ fullImage }, index) => (
        <Pressable
          key={index}
          testID={`preview-thumbnail-${index}`}
          accessibilityLabel={`${index + 1}/${pictures.length}`}
          onPress={() => onChoose(index)}
          style={[styles.thumbnail, index === current && styles.current]}
        >
          {!!fullImage && <Image source={{ uri: fullImage }} style={styles.fill} />}
        </Pressable>
      ))}
    </ScrollView>
  );
}

function Album({ pictures, first }: { pictures: readonly Picture[]; first: number }) {
  const pager = useRef<FlatList<Picture>>(null);
  const animated = !useReducedMotion();
  const [page, setPage] = useState(first);
  const [zoomed, setZoomed] = useState<number>();
  const within = (index: number) => Math.max(0, Math.min(index, pictures.length - 1));
  const current = within(page);

  function show(index: number) {
    setZoomed(undefined);
    pager.current?.scrollToOffset({ offset: index * width, animated });
  }

  return (
    <>
      <View style={styles.lead} />
      <FlatList
        ref={pager}
        testID="preview-pager"
        horizontal
        pagingEnabled
        scrollEnabled={zoomed === undefined}
        showsHorizontalScrollIndicator={false}
        windowSize={3}
        data={pictures}
        initialScrollIndex={within(first)}
        getItemLayout={(_, index) => ({ index, length: width, offset: index * width })}
        keyExtractor={(_, index) => String(index)}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / width))}
        renderItem={({ item, index }) => (
          <ZoomablePicture
            uri={item.fullImage}
            frame={PAGE}
            isZoomed={zoomed === index}
            onZoomChange={isZoomed => setZoomed(isZoomed ? index : undefined)}
          />
        )}
        style={styles.pager}
      />
      <View style={styles.footer}>
        <Text caption lg testID="preview-counter" translate={false} color={Theme.light} style={styles.counter}>
          {pictures.length > 0 && `${current + 1}/${pictures.length}`}
        </Text>
        <Thumbnails pictures={pictures} current={current} onChoose={show} />
      </View>
    </>
  );
}

export function PopupImagePreview({ data = [], visible = false, defaultIndex = 0, onPress }: Props) {
  const insets = useWindowInsets();
  const language = useLanguage();
  const close = () => onPress?.(false);

  return (
    <Overlay
      visible={visible}
      placement="fill"
      animation="slide"
      onRequestClose={close}
      style={[styles.page, { paddingTop: insets.top, paddingBottom: insets.bottom }]}
    >
      <StatusBarInk color={Theme.light} />
      <Pressable
        name="preview-close"
        accessibilityLabel={transformText('button.close', language)}
        onPress={close}
        style={styles.close}
      >
        <Icon name="kv-close" size={moderateScale(24)} color={Theme.light} />
      </Pressable>
      <Album key={defaultIndex} pictures={data} first={defaultIndex} />
    </Overlay>
  );
}

const styles = sheet({
  page: { backgroundColor: 'black' },
  fill: { flex: 1 },
  close: { alignSelf: 'flex-start', paddingVertical: gutter.s, paddingHorizontal: gutter.m },
  lead: { flexShrink: 1, height: moderateScale(108) },
  pager: { flexGrow: 1, flexShrink: 0, height: PAGE.height },
  footer: { gap: gutter.xs, paddingBottom: gutter.m },
  counter: { marginHorizontal: gutter.m },
  strip: { gap: gutter.xs, paddingHorizontal: gutter.m },
  thumbnail: {
    width: THUMBNAIL,
    height: THUMBNAIL,
    overflow: 'hidden',
    borderRadius: gutter.xs,
    backgroundColor: Color.transparent10,
  },
  current: { borderWidth: 2, borderColor: Color.skyBlue100 },
});
