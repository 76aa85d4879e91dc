import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { useEffect, useState } from 'react';
import { Animated, View } from 'react-native';
import { Color, METRICS, moderateScale, Pressable, RuntimeText, sheet, Theme, width } from '@/components';
import { BalanceBar } from '@/features/loyalty/rewards/BalanceBar';
import { useRewardList } from '@/features/loyalty/rewards/context';
import { hasNativeDriver } from '@/libraries';
import { DL_SLUG_REWARDS, DL_SLUG_REWARDS_MERCHANT } from '@/utils/constants';

const labels: Record<string, string | undefined> = { BRANDLIST: 'title.brand', VOUCHERLIST: 'title.voucher' };

export function NavbarRewardList({ state, descriptors, navigation }: MaterialTopTabBarProps) {
  const { goBack, loyaltyProfile, setBottomLayout } = useRewardList();
  const [translateX] = useState(() => new Animated.Value(0));
  const current = state.routes[state.index];

  useEffect(() => {
    const toValue = (state.index * width) / 2;
    Animated.spring(translateX, { toValue, bounciness: 2, useNativeDriver: hasNativeDriver }).start();
  }, [state.index, translateX]);

  function labelOf({ key, name }: typeof current) {
    const { tabBarLabel, title } = descriptors[key].options;
    const label = typeof tabBarLabel === 'string' ? tabBarLabel : (title ?? name);
    return labels[label] ?? label;
  }

  function select({ key, name }: typeof current) {
    const press = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (key !== current.key && !press.defaultPrevented) navigation.navigate(name);
  }

  return (
    <View onLayout={({ nativeEvent }) => setBottomLayout(nativeEvent.layout.height)}>
      <BalanceBar
        title="loyalty.text.navbar"
        kcoin={loyaltyProfile?.kcoin}
        sharedPath={state.index === 1 ? DL_SLUG_REWARDS : DL_SLUG_REWARDS_MERCHANT}
        onBack={goBack}
      />
      <View role="tablist" style={styles.tabs}>
        {descriptors &&
          state.routes.map(route => (
            <Pressable
              key={route.key}
              role="tab"
              testID={`RewardTab-${route.name}`}
              aria-selected={route === current}
              hitSlop={0}
              onPress={() => select(route)}
              style={styles.tab}
            >
              <RuntimeText
                md
                bold={route === current}
                color={route === current ? Color.grey100 : Color.grey75}
                text={labelOf(route)}
              />
            </Pressable>
          ))}
        <Animated.View style={[styles.underline, { transform: [{ translateX }] }]} />
      </View>
    </View>
  );
}

const styles = sheet({
  tabs: {
    flexDirection: 'row',
    height: moderateScale(44),
    borderBottomWidth: 1,
    borderBottomColor: Color.grey25,
    backgroundColor: Color.white,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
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
