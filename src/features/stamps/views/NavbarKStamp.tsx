/*
 * Acts as the tab bar of a top tab navigator and draws the whole head of the page with it: header,
 * navigation bar and tabs. The navigator's state tells which tab is active, while the figures in
 * the header come from the store and the kStamp context. A press asks the navigator to switch; the
 * underline moves once the new index has come back through state.
 */
import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { useEffect, useState } from 'react';
import { Animated, View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import { Color, moderateScale, NavBar, sheet, Text, Theme, TouchableOpacity, width } from '@/components';
import { hasNativeDriver, useReducedMotion } from '@/libraries';
import { knownCoins } from '@/features/loyalty/coins';
import { AppRouteNavigate } from '@/navigation/reference';
import { useAppSelector } from '@/store/hooks';
import { useKstamp } from '../context';
import { stampReport } from '../reports';
import { HeaderKStamp } from './HeaderKStamp';

/**
 * report names a method of Analytic. as const keeps it a literal, so the lookup in select is type
 * checked.
 */
const trade = { label: 'kStamp.doubleTab.trade', id: 'KelvoKstamp', report: 'onPressKstampTukarItem' } as const;
const missions = {
  label: 'kStamp.doubleTab.mission',
  id: 'KelvoDiscoverComicBtn',
  report: 'onPressKstampDailyMission',
} as const;

function openHistory() {
  Analytic.onPressKstampHistory(stampReport());
  AppRouteNavigate('KSTAMPHISTORY');
}

/**
 * Each index is half a screen further: on a width of 400, index 1 rests at 200.
 */
function Underline({ index }: { index: number }) {
  const isStill = useReducedMotion();
  // Held in state so that one value lasts through all renders and a new move starts from where the
  // line is.
  const [translateX] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const toValue = (index * width) / 2;
    // With reduced motion the line jumps. setValue returns nothing, so there is no cleanup to run.
    if (isStill) return translateX.setValue(toValue);
    const move = Animated.spring(translateX, { toValue, bounciness: 0, useNativeDriver: hasNativeDriver });
    move.start();
    // Stops a spring still under way when the index changes or the bar unmounts.
    return move.stop;
  }, [translateX, index, isStill]);
  return <Animated.View style={[styles.underline, { transform: [{ translateX }] }]} />;
}

export function NavbarKStamp({ state, navigation }: MaterialTopTabBarProps) {
  const profileKstamp = useAppSelector(({ kstamp }) => kstamp.profile);
  const kCoin = useAppSelector(knownCoins);
  const { balance, dailyGoal, goBack } = useKstamp();

  return (
    <View>
      <HeaderKStamp
        type="main"
        load={balance}
        dailyGoal={dailyGoal}
        profileKstamp={profileKstamp}
        kCoin={kCoin}
        onPressNavigate={openHistory}
      />
      <NavBar vodazo white absolute title="kStamp.navbar" onPressLeft={goBack} />
      <View role="tablist" style={styles.tabs}>
        {state.routes.map(({ key, name }, at) => {
          // Any route but REDEEMKSTAMP is shown as the missions tab.
          const tab = name === 'REDEEMKSTAMP' ? trade : missions;
          const isActive = at === state.index;
          function select() {
            // Sent even for the active tab, so that listeners hear a repeated press. A listener
            // may also prevent the switch, hence the check before anything is reported.
            const press = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
            if (isActive || press.defaultPrevented) return;
            Analytic[tab.report](stampReport());
            navigation.navigate(name);
          }
          return (
            <TouchableOpacity
              key={key}
              name={tab.id}
              accessibilityRole="tab"
              aria-selected={isActive}
              activeOpacity={0.8}
              onPress={select}
              style={styles.tab}
            >
              <Text bold={isActive} color={isActive ? Theme.dark : Color.grey75} text={tab.label} />
            </TouchableOpacity>
          );
        })}
        <Underline index={state.index} />
      </View>
    </View>
  );
}

/**
 * The underline is half a screen wide to match two tabs of equal flex; a third would need this
 * width and the step in Underline changed. Its bottom of -1 lays it over the border.
 */
const styles = sheet({
  tabs: { flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: Color.grey25, backgroundColor: Color.white },
  tab: { flex: 1, height: moderateScale(46), alignItems: 'center', justifyContent: 'center' },
  underline: {
    position: 'absolute',
    bottom: -1,
    left: 0,
    width: width / 2,
    height: 3,
    backgroundColor: Theme.primary(),
  },
});
