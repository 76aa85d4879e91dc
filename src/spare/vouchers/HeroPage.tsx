import { LinearGradient } from 'expo-linear-gradient';
import type { ComponentProps, ReactNode } from 'react';
import { Animated, View } from 'react-native';
import { Color, METRICS, moderateScale, NavBar, ScrollView, sheet, Skeleton, useNavBarSize, width } from '@/components';
import { RewardPicture, WaitingLines } from '@/features/loyalty/rewardPage/parts';
import type { TextKey } from '@/languages/types';

export type HeroBarProps = {
  /** Receives how far the page has been scrolled, for the owner to work `navBarStyle` out from. */
  animatedNavBar?: Animated.Value;
  navBarStyle?: { bgColor?: string | Animated.AnimatedInterpolation<string>; isShadow?: boolean; color?: string };
  goBack?: () => unknown;
};

type Props = HeroBarProps & {
  title: TextKey;
  /** Without it the page is still loading. */
  picture?: Omit<ComponentProps<typeof RewardPicture>, 'style'> | null;
  onPressShare?: () => unknown;
  onRefresh?: () => unknown;
  /** Lies over the page's lower edge. */
  footer?: ReactNode;
  children: ReactNode;
};

/** A reward under its full-width picture, with the navigation bar floating over both. */
export function HeroPage({ title, picture, animatedNavBar, navBarStyle = {}, footer, children, ...props }: Props) {
  const { height } = useNavBarSize();
  const { bgColor = Color.transparent, color = Color.white, isShadow } = navBarStyle;
  return (
    <View style={styles.page}>
      <ScrollView
        refreshing={false}
        onRefresh={props.onRefresh}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => animatedNavBar?.setValue(nativeEvent.contentOffset.y)}
        contentContainerStyle={styles.content}
      >
        {picture ? (
          <>
            <RewardPicture {...picture} style={styles.picture} />
            {children}
          </>
        ) : (
          <>
            <Skeleton width="100%" height={300} radius={0} />
            <WaitingLines widths={['40%', '80%', '100%']} />
            <WaitingLines widths={['100%', '100%', '100%', '60%']} />
          </>
        )}
      </ScrollView>
      <LinearGradient colors={[Color.darkTransparent50, Color.darkTransparent]} style={[styles.top, { height }]} />
      <Animated.View style={[styles.top, { backgroundColor: bgColor }, isShadow && METRICS.dynamicShadow(5)]}>
        <NavBar
          title={title}
          color={color}
          onPressLeft={() => props.goBack?.()}
          buttonRightIcon="kv-share-bold"
          onPressRight={props.onPressShare}
        />
      </Animated.View>
      {footer}
    </View>
  );
}

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.white },
  content: { paddingBottom: moderateScale(140) },
  picture: { width: '100%', height: (width * 244) / 375 },
  top: { position: 'absolute', top: 0, right: 0, left: 0 },
});
