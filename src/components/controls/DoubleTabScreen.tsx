/*
 * Shows two tab titles above a horizontal pager with one page for each. The pager's scroll offset
 * is the source of truth: followScroll turns it into the place of the line and the highlighted
 * title. A press on a title scrolls the pager and tells the caller, but leaves the highlight to
 * the scroll events that follow, so presses and swipes share one path.
 */
import { useRef, useState, type ReactNode } from 'react';
import {
  Animated,
  ScrollView,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { Color, METRICS, moderateScale, sheet, Theme } from '@/components/theme';
import { transformRuntimeKey } from '@/languages/languageHelper';
import type { TextKey, TextParams } from '@/languages/types';
import { useMouseDrag } from '@/libraries/mouseDrag';
import { useReducedMotion } from '@/libraries/reducedMotion';
import { useLanguage } from '@/store/hooks';
import { DoubleTabContent, type DoubleTabContentProps } from './DoubleTabContent';
import { Pressable } from './Pressable';
import { Text } from './Text';

/**
 * The flag decides what the titles are: when it is true both must be given as translation keys,
 * otherwise they are plain strings and may be left out.
 */
type Titles =
  | { isTitleTranslate: true; firstTabTitle: TextKey; secondTabTitle: TextKey }
  | { isTitleTranslate?: false; firstTabTitle?: string; secondTabTitle?: string };

type Props = Titles & {
  firstTabParams?: TextParams;
  secondTabParams?: TextParams;
  firstContent?: ReactNode;
  secondContent?: ReactNode;
  /**
   * Read once, at mount; after that the scroll offset decides which title is highlighted.
   */
  activeTab?: 1 | 2;
  /** Hears of a press on a title, not of a swipe. */
  setActiveTab?: (tab: 'firstTab' | 'secondTab') => void;
  scrollAnimated?: boolean;
  scrollBounce?: boolean;
  scrollEventThrottle?: number;
  showsHorizontalScrollIndicator?: boolean;
  onFirstContentScroll?: DoubleTabContentProps['onScroll'];
  onSecondContentScroll?: DoubleTabContentProps['onScroll'];
  /**
   * Spread over the pane's own props, so an onScroll in here replaces onFirstContentScroll. Other
   * ScrollView props go one level deeper, in scrollProps.
   */
  firstContentScrollProps?: DoubleTabContentProps;
  secondContentScrollProps?: DoubleTabContentProps;
  containerTabStyle?: StyleProp<ViewStyle>;
  scrollLineStyle?: StyleProp<ViewStyle>;
};

/**
 * In layout units, not a share of the page: an offset of 100 still counts as the first tab, 101 as
 * the second.
 */
const SECOND_TAB_FROM = 100;
/**
 * The line travels half the bar while the pager travels a whole screen, and the bar is narrower
 * than the screen by its margins, so the divisor is above 2. An offset of 360 moves the line by
 * 160.
 */
const OFFSET_PER_LINE_UNIT = 2.25;

export function DoubleTabScreen({
  firstTabTitle = 'First',
  secondTabTitle = 'Second',
  isTitleTranslate = false,
  firstTabParams,
  secondTabParams,
  firstContent,
  secondContent,
  activeTab = 1,
  setActiveTab,
  scrollAnimated = true,
  scrollBounce = false,
  scrollEventThrottle = 16,
  showsHorizontalScrollIndicator = false,
  onFirstContentScroll,
  onSecondContentScroll,
  firstContentScrollProps,
  secondContentScrollProps,
  containerTabStyle,
  scrollLineStyle,
}: Props) {
  const language = useLanguage();
  const isMotionReduced = useReducedMotion();
  const pager = useRef<ScrollView>(null);
  // The initialiser function makes one Animated.Value for the whole life of the screen; a new one
  // at a later render would lose the line's place.
  const [lineOffset] = useState(() => new Animated.Value(0));
  const [shownTab, setShownTab] = useState(activeTab);
  useMouseDrag(pager);

  const titleOf = (title: string, params?: TextParams) =>
    isTitleTranslate ? transformRuntimeKey(title, language, params) : title;

  // At an offset of 90 the line stands at 40 and the first title is still bold; at 225 it stands
  // at 100 and the second is. setValue moves the line without a render, while the titles need
  // state to change.
  const followScroll = ({ nativeEvent: { contentOffset } }: NativeSyntheticEvent<NativeScrollEvent>) => {
    lineOffset.setValue(contentOffset.x / OFFSET_PER_LINE_UNIT);
    setShownTab(contentOffset.x > SECOND_TAB_FROM ? 2 : 1);
  };

  return (
    <View style={styles.screen}>
      <View role="tablist" style={[styles.bar, containerTabStyle]}>
        <TabTitle
          title={titleOf(firstTabTitle, firstTabParams)}
          isActive={shownTab === 1}
          onPress={() => {
            pager.current?.scrollTo({ x: 0, animated: scrollAnimated && !isMotionReduced });
            setActiveTab?.('firstTab');
          }}
        />
        <TabTitle
          title={titleOf(secondTabTitle, secondTabParams)}
          isActive={shownTab === 2}
          onPress={() => {
            // The second page is the last, so scrolling to the end reaches it without working out
            // a width.
            pager.current?.scrollToEnd({ animated: !isMotionReduced });
            setActiveTab?.('secondTab');
          }}
        />
        <Animated.View style={[styles.line, { transform: [{ translateX: lineOffset }] }, scrollLineStyle]} />
      </View>
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        bounces={scrollBounce}
        scrollEventThrottle={scrollEventThrottle}
        showsHorizontalScrollIndicator={showsHorizontalScrollIndicator}
        onScroll={followScroll}
        style={styles.screen}
      >
        <DoubleTabContent onScroll={onFirstContentScroll} {...firstContentScrollProps}>
          {firstContent}
        </DoubleTabContent>
        <DoubleTabContent onScroll={onSecondContentScroll} {...secondContentScrollProps}>
          {secondContent}
        </DoubleTabContent>
      </ScrollView>
    </View>
  );
}

/**
 * Translation is off because titleOf has already translated the title where that was asked for.
 */
function TabTitle({ title, isActive, onPress }: { title: string; isActive: boolean; onPress: () => void }) {
  return (
    <Pressable role="tab" aria-selected={isActive} onPress={onPress} style={styles.title}>
      <Text translate={false} caption lg center bold={isActive} color={isActive ? Theme.dark : Color.grey75}>
        {title}
      </Text>
    </Pressable>
  );
}

const styles = sheet({
  screen: { flex: 1 },
  bar: {
    flexDirection: 'row',
    marginTop: METRICS.gutter.s,
    marginHorizontal: METRICS.gutter.m,
    marginBottom: METRICS.gutter.m,
    borderBottomWidth: moderateScale(1),
    borderBottomColor: Color.grey25,
  },
  title: { flex: 1, paddingVertical: METRICS.gutter.xs, marginBottom: moderateScale(4) },
  line: {
    position: 'absolute',
    left: 0,
    bottom: moderateScale(-2),
    width: '50%',
    height: moderateScale(3),
    borderRadius: moderateScale(1.5),
    backgroundColor: Theme.primary(),
  },
});
