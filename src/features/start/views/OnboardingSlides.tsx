import { useRef, useState } from 'react';
import { Animated, StyleSheet, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import type { Language } from '@/languages/types';
import { useMouseDrag } from '@/libraries';
import type { OnboardingItem } from '@/store/slices/onboarding';
import { ScrollView, useInsets, width, type ScrollViewHandle } from '@/components';
import { USUAL_HEADER_HEIGHT } from '../welcome/measures';
import { OnboardingHeader } from './OnboardingHeader';
import { OnboardingImage } from './OnboardingImage';
import { OnboardingImageIndicator } from './OnboardingImageIndicator';

interface Props {
  slides: OnboardingItem[];
  language: Language;
  onSlide: (index: number) => void;
}

// A page's edge may fall between two pixels.
const AT_REST = 2;

export function OnboardingSlides({ slides, language, onSlide }: Props) {
  const pager = useRef<ScrollViewHandle>(null);
  const [pagePosition] = useState(() => new Animated.Value(0));
  const [page, setPage] = useState(0);
  const reportedPage = useRef(0);
  const [headerHeight, setHeaderHeight] = useState(useInsets().top + USUAL_HEADER_HEIGHT);
  useMouseDrag(pager);

  // A browser does not tell when a swipe has come to rest, so the offset has to.
  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const offset = nativeEvent.contentOffset.x;
    const nearest = Math.round(offset / width);
    pagePosition.setValue(offset);
    if (nearest === reportedPage.current || Math.abs(offset - nearest * width) > AT_REST) return;
    reportedPage.current = nearest;
    setPage(nearest);
    onSlide(nearest);
  }

  return (
    <>
      <ScrollView
        ref={pager}
        testID="welcome-slides"
        horizontal
        pagingEnabled
        bounces={false}
        overScrollMode="never"
        showsHorizontalScrollIndicator={false}
        onScroll={follow}
        style={StyleSheet.absoluteFill}
      >
        {slides.map(({ images }, index) => (
          <OnboardingImage key={index} source={{ uri: images[language] }} headerHeight={headerHeight} />
        ))}
      </ScrollView>
      <OnboardingImageIndicator count={slides.length} pagePosition={pagePosition} />
      <OnboardingHeader
        texts={slides.map(({ title, desc }) => ({ title: title[language], desc: desc[language] }))}
        page={page}
        pagePosition={pagePosition}
        onHeight={setHeaderHeight}
      />
    </>
  );
}
