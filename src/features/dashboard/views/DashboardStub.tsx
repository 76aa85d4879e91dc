import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Color, METRICS, NavBar, sheet, Text, Theme } from '@/components';
import { HostStub } from '@/components/stubs';
import { AppRouteNavigate } from '@/navigation/reference';
import { RouteConstant } from '@/navigation/routes';
import { StubRow } from '@/features/profile/views/StubRow';
import { useAppSelector } from '@/store/hooks';
import { navigateToJoinKelvo } from '@/features/auth/guestModeHelper';

type Props = { name: string; isGuest?: boolean; rows?: ReactNode; children?: ReactNode };

/** Stands for a dashboard that is not built yet: a user gets on to the profile, a guest meets one locked item. */
export function DashboardStub({ name, isGuest, rows, children }: Props) {
  const userName = useAppSelector(state => state.profile.name);
  const openProfile = () => AppRouteNavigate(isGuest ? RouteConstant.PROFILEGUEST : RouteConstant.PROFILE);

  return (
    <View style={styles.screen}>
      <NavBar
        white
        vodazo
        dashboard
        imgSource="profileCover"
        customTitle={
          <Text md bold numberOfLines={1} color={Theme.light} translate={false}>
            {userName}
          </Text>
        }
        onPressLeft={openProfile}
        style={styles.bar}
      />
      <View style={styles.rows}>
        {children && (
          <Text bold translate={false}>
            {name}
          </Text>
        )}
        {rows}
        {isGuest ? (
          <StubRow
            name="LockedItem"
            glyph="kv-earn-reward"
            title="button.profile.myReward"
            onPress={navigateToJoinKelvo}
          />
        ) : (
          <StubRow glyph="kv-account" title="navbar.profile" onPress={openProfile} />
        )}
      </View>
      <HostStub name={name} hasBar={false}>
        {children}
      </HostStub>
    </View>
  );
}

const styles = sheet({
  screen: { flex: 1 },
  bar: { backgroundColor: Theme.primary() },
  rows: { gap: METRICS.gutter.xs, padding: METRICS.gutter.s, backgroundColor: Color.grey15 },
});
