/*
 * Lays out a scrolling page under a navigation bar whose background fades in as the page scrolls.
 * The scroll position from useScrolled drives the opacity, and the bar's title and back button
 * stay visible throughout.
 */
import type { ReactNode, Ref } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Color, isLight, NavBar, ScrollView, sheet, useScrolled, type ScrollViewHandle } from '@/components';
import type { TextKey } from '@/languages/types';

type Props = {
  title: TextKey;
  barColor?: string;
  /** How far the page scrolls until the bar has its whole colour. */
  fadeDistance: number;
  /**
   * Falls back to the bar's colour, so the page and the faded-in bar match by default.
   */
  groundColor?: string;
  scrollRef?: Ref<ScrollViewHandle>;
  onBack: () => void;
  children: ReactNode;
};

export function LevelPage({ title, barColor = Color.skyBlue125, groundColor, scrollRef, ...props }: Props) {
  const { scrolled, onScroll } = useScrolled();
  // With a fadeDistance of 200, a scroll of 50 gives an opacity of 0.25. Clamping keeps it at 1
  // beyond that distance.
  const opacity = scrolled.interpolate({
    inputRange: [0, props.fadeDistance],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });

  // The bar comes after the scroll view so that it lies on top. It takes no room in the layout, so
  // the children must leave space for it themselves.
  return (
    <View style={[styles.page, { backgroundColor: groundColor ?? barColor }]}>
      <ScrollView ref={scrollRef} bounces={false} onScroll={onScroll} contentContainerStyle={styles.content}>
        {props.children}
      </ScrollView>
      <View style={styles.bar}>
        <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: barColor, opacity }]} />
        <NavBar white={!isLight(barColor)} title={title} onPressLeft={props.onBack} />
      </View>
    </View>
  );
}

const styles = sheet({
  page: { flex: 1 },
  content: { flexGrow: 1 },
  bar: { position: 'absolute', top: 0, right: 0, left: 0 },
});
