import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { METRICS, NavBar, Pressable, sheet, Text, Theme, useNavBarSize } from '@/components';
import { navigateToJoinKelvo } from '@/features/account/guestModeHelper';
import { PROFILE_ROW_HEIGHT } from '@/features/hosts/barHeight';
import { useDashboard } from '@/features/hosts/dashboard';
import type { TextKey } from '@/languages/types';
import { useAppSelector } from '@/store/hooks';
import { getStatusGuestMode } from '@/utils/orderStatus';
import { phoneText } from '@/utils/phoneNumbers';
import { Tab } from './Tab';
import { TourStep } from './TourStep';

type Props = Pick<MaterialTopTabBarProps, 'state' | 'navigation'> & { swipeEnabled?: boolean };

const TITLES: TextKey[] = ['dashboard.tab.quota', 'dashboard.tab.latest', 'dashboard.tab.entertainment'];

function GuestTitle({ ink }: { ink: string }) {
  return (
    <View style={styles.title}>
      <Text md bold numberOfLines={1} color={ink} text="guestMode.name" />
      <Pressable name="GuestSignUp" onPress={navigateToJoinKelvo} style={styles.signUp}>
        <Text numberOfLines={1} color={ink} style={styles.underlined} text="guestMode.button.signUp" />
      </Pressable>
    </View>
  );
}

function SubscriberTitle({ ink }: { ink: string }) {
  const name = useAppSelector(state => state.profile.name);
  const phone = useAppSelector(state => state.profile.phone);
  return (
    <View style={styles.title}>
      <Text md bold numberOfLines={1} translate={false} color={ink}>
        {name}
      </Text>
      <Text numberOfLines={1} translate={false} color={ink} style={styles.underlined}>
        {phoneText(phone)}
      </Text>
    </View>
  );
}

export function NavbarDashboard({ state, navigation, swipeEnabled = true }: Props) {
  const dashboard = useDashboard();
  const isGuest = useAppSelector(({ profile }) => getStatusGuestMode(profile));
  const picture = useAppSelector(({ profile }) => profile.picture);
  const bonusName = useAppSelector(({ profile }) => profile.referralDetail?.name[profile.languagePreference]);
  const { paddingTop } = useNavBarSize();

  const focusedRoute = state.routes[state.index].name;
  const reportFocus = useEffectEvent(dashboard.setNavbarTitle);
  useEffect(() => reportFocus(focusedRoute), [focusedRoute]);

  function openTab(title: TextKey) {
    if (!swipeEnabled) return;
    const position = TITLES.indexOf(title);
    const { key, name } = state.routes[position];
    const press = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (position === state.index || press.defaultPrevented) return;
    // A link left in another tab's parameters would come back, and be followed, with every tap.
    const params = state.routes.filter(route => route.params).at(-1)?.params;
    navigation.navigate(name, { ...params, deeplinkType: undefined });
  }

  if (!dashboard.isRenderNavbar) return null;
  const hasPicture = !isGuest && !!picture;
  const ink = dashboard.isWhiteNavbar ? Theme.light : Theme.dark;

  return (
    <View style={styles.bar}>
      <NavBar
        vodazo
        dashboard
        white={dashboard.isWhiteNavbar}
        isGuestMode={!hasPicture}
        imgSource={hasPicture ? { uri: picture } : 'kv-avatar'}
        onPressLeft={dashboard.navigateToProfile}
        customTitle={
          <TourStep name="guest_updates_welcome" order={1} isActive={isGuest}>
            {isGuest ? <GuestTitle ink={ink} /> : <SubscriberTitle ink={ink} />}
          </TourStep>
        }
        bonusName={bonusName}
        onPressReferral={dashboard.navigateToReferral}
        buttonRightIcon="kv-notification-off"
        isRightRedDot={dashboard.isUnreadNotification}
        onPressRight={dashboard.navigateToNotification}
        style={{ height: PROFILE_ROW_HEIGHT + paddingTop }}
      />
      <Tab
        state={state}
        titleTab={TITLES}
        focusPage={state.index}
        isGuestMode={isGuest}
        darkMode={!dashboard.isWhiteNavbar}
        onPress={openTab}
      />
    </View>
  );
}

const styles = sheet({
  bar: { position: 'absolute', top: 0, left: 0, right: 0 },
  title: { gap: METRICS.gutter.xxxs },
  signUp: { alignSelf: 'flex-start' },
  underlined: { textDecorationLine: 'underline' },
});
