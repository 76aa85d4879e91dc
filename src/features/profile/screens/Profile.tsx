import { View } from 'react-native';
import {
  Color,
  Image,
  METRICS,
  moderateScale,
  NavBar,
  Pressable,
  ScrollView,
  sheet,
  Text,
  Theme,
  useLoad,
  useOneAtATime,
  useScreenCalls,
} from '@/components';
import { AppRouteNavigate } from '@/navigation/reference';
import { RouteConstant, type ScreenProps } from '@/navigation/routes';
import { setSocmedBinding } from '@/store/slices/setting';
import { withLeadingZero } from '@/features/auth/phone/nationalNumber';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useSwitch } from '@/features/settings/switches';
import { openSimCardEntry } from '@/features/simRequest/entry';
import { validateNavParam } from '@/utils/navParams';
import { bindInEditor } from '../bindInEditor';
import { signOut } from '../signOut';
import { StubRow, stubRowStyle } from '../views/StubRow';

declare module '@/navigation/routes' {
  interface RouteParams {
    PROFILE: { isNotifRequestSim?: boolean | string };
  }
}

/** Not built yet, apart from the SIM card's row and the log-out row. */
export function Profile({ navigation, route }: ScreenProps<'PROFILE'>) {
  const dispatch = useAppDispatch();
  const name = useAppSelector(state => state.profile.name);
  const phone = useAppSelector(state => state.profile.phone);
  const isActivated = useAppSelector(state => state.profile.isActivated);
  const mayReplaceSim = useSwitch('REQUEST_NEW_SIMCARD_ACTIVE_USER');
  const run = useOneAtATime();
  const { ask } = useScreenCalls();
  useLoad(openSimCardEntry(), { enabled: validateNavParam(route.params, 'isNotifRequestSim') === true });

  return (
    <View testID="screen-Profile" style={styles.screen}>
      <View style={styles.header}>
        <NavBar white title="navbar.profile" onPressLeft={() => navigation.goBack()} />
        <View style={styles.user}>
          <Image source="profileCover" style={styles.avatar} />
          <View style={styles.names}>
            <Text translate={false} h3 numberOfLines={1} color={Theme.light}>
              {name}
            </Text>
            <Text translate={false} color={Theme.light}>
              {withLeadingZero(phone)}
            </Text>
          </View>
        </View>
      </View>

      <ScrollView contentContainerStyle={styles.menu}>
        <StubRow
          glyph="kv-account"
          title="ubindAccount.unbindList.title"
          onPress={() => AppRouteNavigate(RouteConstant.UNBINDLIST)}
        />
        <StubRow
          glyph="kv-plus"
          title="socialMediaBinding.title"
          onPress={() => dispatch(setSocmedBinding({ isShowModal: true, onPress: bindInEditor }))}
        />
        {isActivated && mayReplaceSim && (
          <StubRow
            name="SimCardRow"
            glyph="kv-scan"
            title="button.profile.simCard"
            onPress={() => ask(openSimCardEntry())}
          />
        )}
        <Pressable name="SignoutId" onPress={() => run(() => dispatch(signOut()))} style={styles.logout}>
          <Image source="img-logout" style={styles.logoutPicture} />
          <Text bold text="button.profile.logout" />
        </Pressable>
      </ScrollView>
    </View>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  screen: { flex: 1, backgroundColor: Color.grey15 },
  header: { backgroundColor: Theme.primary() },
  user: { flexDirection: 'row', alignItems: 'center', gap: gutter.s, padding: gutter.m, paddingTop: gutter.xs },
  avatar: { width: moderateScale(56), height: moderateScale(56), borderRadius: moderateScale(28) },
  names: { flex: 1, gap: gutter.xxxs },
  menu: { gap: gutter.xs, padding: gutter.s },
  logout: { ...stubRowStyle, marginTop: gutter.s },
  logoutPicture: { width: moderateScale(20), height: moderateScale(20) },
});
