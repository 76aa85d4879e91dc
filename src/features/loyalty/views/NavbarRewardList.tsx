/*
 * Draws the top of the reward list: the balance bar, then the tabs with an underline that springs
 * to the active one. The tab navigator supplies the state, while the reward list's context
 * supplies the way back and receives the measured height of the whole block.
 */
import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { useEffect, useState } from 'react';
import { Animated, View } from 'react-native';
import { BarTab, Color, METRICS, moderateScale, sheet, Theme, width } from '@/components';
import { hasNativeDriver } from '@/libraries';
import { tabsOf } from '@/navigation/tabBar';
import { DL_SLUG_REWARDS, DL_SLUG_REWARDS_MERCHANT } from '@/utils/constants';
import { BalanceBar } from '../rewards/BalanceBar';
import { useRewardList } from '../rewards/context';

/**
 * Maps a tab's label to its text key; a label not listed here gives undefined.
 */
const labels: Record<string, string | undefined> = { BRANDLIST: 'title.brand', VOUCHERLIST: 'title.voucher' };

export function NavbarRewardList(props: MaterialTopTabBarProps) {
  const { state } = props;
  const { goBack, setBottomLayout } = useRewardList();
  // Kept in state so that the underline moves on from where it is instead of restarting at each
  // render.
  const [translateX] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // Assumes two tabs, each half a screen wide: on a width of 400, index 1 moves the underline by
    // 200.
    const toValue = (state.index * width) / 2;
    Animated.spring(translateX, { toValue, bounciness: 2, useNativeDriver: hasNativeDriver }).start();
  }, [state.index, translateX]);

  // The shared path follows the active tab, with index 1 giving DL_SLUG_REWARDS and any other the
  // merchant slug.
  return (
    <View onLayout={({ nativeEvent }) => setBottomLayout(nativeEvent.layout.height)}>
      <BalanceBar
        title="loyalty.text.navbar"
        sharedPath={state.index === 1 ? DL_SLUG_REWARDS : DL_SLUG_REWARDS_MERCHANT}
        onBack={goBack}
      />
      <View role="tablist" style={styles.tabs}>
        {tabsOf(props).map(tab => (
          <BarTab key={tab.key} tab={tab} text={labels[tab.label]} testID={`RewardTab-${tab.name}`} />
        ))}
        <Animated.View style={[styles.underline, { transform: [{ translateX }] }]} />
      </View>
    </View>
  );
}

/**
 * The underline is narrower than half the screen by one gutter and starts half a gutter in, which
 * centres it under its tab.
 */
const styles = sheet({
  tabs: {
    flexDirection: 'row',
    height: moderateScale(44),
    borderBottomWidth: 1,
    borderBottomColor: Color.grey25,
    backgroundColor: Color.white,
  },
  underline: {
    position: 'absolute',
    bottom: 0,
    left: METRICS.gutter.m / 2,
    width: width / 2 - METRICS.gutter.m,
    height: 3,
    borderRadius: 1.5,
    backgroundColor: Theme.primary(),
  },
});
