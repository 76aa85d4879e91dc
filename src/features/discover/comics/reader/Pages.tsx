import { useState, type Ref } from 'react';
import { View } from 'react-native';
import { FailureNotice, FlatListCarousel, List, Lost, sheet, type CarouselHandle } from '@/components';
import { PageCover, PageSlot } from './PageSlot';
import type { Layout } from './useLayout';

interface Props {
  ref: Ref<CarouselHandle>;
  layout: Layout;
  isWaiting: boolean;
  hasChapter: boolean;
  /** After a load that has failed. */
  onRetry?: () => unknown;
  /** What the bars cover of the first and the last page. */
  margins: { top: number; bottom: number };
  onPressPage: () => unknown;
  onScroll: (offset: number, height: number) => unknown;
}

type Size = { width: number; height: number };

export function Pages({ ref, layout, isWaiting, hasChapter, onRetry, margins, onPressPage, onScroll }: Props) {
  const [area, setArea] = useState<Size>();
  const [zoomedPage, setZoomedPage] = useState<number>();
  const [ratios, setRatios] = useState<Record<string, number>>({});
  const { mode, phase, pages, loaded } = layout;
  const isDown = mode === 'vertical';
  // An enlarged page holds the others still, and must not do so once it has gone.
  if (phase !== 'pictures' && zoomedPage !== undefined) setZoomedPage(undefined);

  const measure = (uri: string, ratio: number) => setRatios(known => ({ ...known, [uri]: ratio }));

  const slot = (uri: string, index: number, { width, height }: Size) => (
    <PageSlot
      uri={uri}
      index={index}
      width={width}
      height={isDown && ratios[uri] ? width * ratios[uri] : height}
      scrolls={isDown ? 'down' : 'across'}
      isEmpty={phase === 'placeholders'}
      isLoading={!loaded[uri]}
      isZoomed={zoomedPage === index}
      onZoom={setZoomedPage}
      onPress={onPressPage}
      onLoaded={layout.markLoaded}
      onMeasured={measure}
    />
  );

  function drawn(size: Size) {
    if (isWaiting) return <PageCover />;
    if (!hasChapter && onRetry) return <Lost form="page" onRetry={onRetry} />;
    if (phase === 'removed') return null;
    if (pages.length === 0) return hasChapter && <FailureNotice testID="ComicPagesMissing" />;
    if (!isDown) {
      return (
        <FlatListCarousel
          ref={ref}
          testID="ComicPagesAcross"
          data={pages}
          autoplay={false}
          sliderWidth={size.width}
          scrollEnabled={zoomedPage === undefined}
          onSnapToItem={layout.showPage}
          renderItem={({ item, index }) => slot(item, index, size)}
        />
      );
    }
    return (
      <List
        testID="ComicPagesDown"
        data={pages}
        extraData={[phase, loaded, ratios, zoomedPage]}
        keyExtractor={(_, index) => String(index)}
        showsVerticalScrollIndicator={false}
        scrollEnabled={zoomedPage === undefined}
        initialNumToRender={1}
        maxToRenderPerBatch={2}
        windowSize={3}
        onScroll={({ nativeEvent }) => onScroll(nativeEvent.contentOffset.y, size.height)}
        onEndReachedThreshold={0.1}
        onEndReached={phase === 'pictures' ? layout.finish : undefined}
        contentContainerStyle={{ paddingTop: margins.top, paddingBottom: margins.bottom }}
        renderItem={({ item, index }) => slot(item, index, size)}
      />
    );
  }

  return (
    <View style={styles.area} onLayout={({ nativeEvent }) => setArea(nativeEvent.layout)}>
      {area && drawn(area)}
    </View>
  );
}

const styles = sheet({ area: { flex: 1 } });
