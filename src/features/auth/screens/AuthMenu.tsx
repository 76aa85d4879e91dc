import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import {
  Color,
  holdingBackKey,
  Image,
  METRICS,
  moderateScale,
  NavBar,
  sheet,
  showPopup,
  StatusBarInk,
  Text,
  Theme,
  useBackKey,
  useInsets,
  useNavBarSize,
  useScreenCalls,
  width,
} from '@/components';
import { AppGoBack, AppRouteNavigate } from '@/navigation/reference';
import { clearEwalletRelink } from '@/store/slices/ewallet';
import { CONST } from '@/config/CONST';
import { getFeatureStatus } from '@/features/settings/actions';
import { RouteConstant, type RouteParams, type ScreenProps } from '@/navigation/routes';
import { isTablet } from '@/libraries';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { unasked } from '@/store/visits';
import { Analytic } from '@/analytics/Analytic';
import { MISDN, NONKELVOMSISDN } from '@/utils/constants';
import { loginEnrichmentHandler } from '../networkLogin';
import { getCiamProfileHandler, socmedAuthHandler } from '../socialLogin';
import { useAttemptOutcome } from '../useAttemptOutcome';
import { AuthMenuFooter } from '../views/AuthMenuFooter';
import { OtherWaysIn, WaysInList } from '../views/WaysInList';
import type { LoginMode, OfferedWay } from '../waysIn';

declare module '@/navigation/routes' {
  interface RouteParams {
    AUTHMENU: Partial<LoginMode> & { isSelectBundle?: boolean };
  }
}

const looks = {
  login: {
    title: 'title.auth.login',
    text: 'text.login.notes',
    picture: 'img-auth-login',
    pictureWidth: width * (isTablet ? 0.3 : 0.48),
    ground: Color.grey15,
    ink: Theme.dark,
    softInk: Color.grey75,
  },
  signup: {
    title: 'title.auth.signup',
    text: 'text.register.notes',
    picture: 'img-auth-register',
    pictureWidth: width * (isTablet ? 0.5 : 0.78),
    ground: Theme.primary(),
    ink: Theme.light,
    softInk: Theme.light,
  },
} as const;

const relinkWords = { title: 'title.relink', text: 'text.relink' } as const;

export function AuthMenu({ navigation, route }: ScreenProps<'AUTHMENU'>) {
  const dispatch = useAppDispatch();
  const isRelinking = useAppSelector(state => state.ewallet.relink.isRunning);
  const { height: barHeight } = useNavBarSize();
  const { bottom } = useInsets();
  const connection = useRef('');
  const { ask, commit } = useScreenCalls();

  const flag = (name: keyof RouteParams['AUTHMENU']) => route.params?.[name] ?? false;
  const mode = { isLogin: flag('isLogin'), isRelogin: flag('isRelogin') };
  const { isLogin, isRelogin } = mode;
  const isForUsers = isLogin || isRelogin;
  const lookName = isForUsers ? 'login' : 'signup';
  const look = looks[lookName];
  const words = isRelinking ? relinkWords : look;

  const origin = () => ({
    isLogin: isForUsers,
    isSelectBundle: flag('isSelectBundle'),
    connection: connection.current,
  });
  const finishAttempt = () => dispatch(holdingBackKey(getCiamProfileHandler(origin())));
  useAttemptOutcome('redirectUrl', finishAttempt);
  useAttemptOutcome('msisdnTokenId', finishAttempt);

  function start({ source, service }: OfferedWay) {
    if (!navigation.isFocused()) return;
    (source === MISDN ? commit : ask)(async dispatch => {
      Analytic.onPressAuthButton({ isLogin, socmedService: service });
      if (source === MISDN) return dispatch(loginEnrichmentHandler(origin()));
      connection.current = source;
      if (source === NONKELVOMSISDN) {
        return AppRouteNavigate(RouteConstant.MSISDNAUTH, { isLogin, isSelectBundle: flag('isSelectBundle') });
      }
      return dispatch(socmedAuthHandler(source, flag('isSelectBundle')));
    });
  }

  function showRestriction() {
    dispatch(
      showPopup({
        variant: 2,
        type: 'maintenance-ciam',
        title: `authMenu.${lookName}.popupDisableTitle`,
        desc: `authMenu.${lookName}.popupDisableDesc`,
        isHideLeftButton: true,
        withIconClose: true,
        imageStyle: styles.popupPicture,
        footerView: () => <OtherWaysIn mode={mode} onPress={start} />,
      }),
    );
  }

  function navigateBack() {
    if (isRelinking) dispatch(clearEwalletRelink());
    AppGoBack();
  }

  const onArrival = useEffectEvent(() => {
    Analytic.onDidMountAuthPage(isLogin);
    void dispatch(unasked(getFeatureStatus()));
  });
  useEffect(() => onArrival(), []);
  useBackKey(navigateBack);

  // A swipe would leave without calling the relink off.
  useEffect(() => {
    if (isRelinking) navigation.setOptions({ gestureEnabled: false });
  }, [isRelinking, navigation]);

  return (
    <View style={[styles.screen, { backgroundColor: look.ground, paddingBottom: bottom }]}>
      {isRelogin && !isRelinking ? (
        <View style={{ height: barHeight }}>
          <StatusBarInk color={look.ink} />
        </View>
      ) : (
        <NavBar
          title={isLogin || isRelinking ? 'navbar.login' : 'tab.createAccount'}
          color={look.ink}
          onPressLeft={navigateBack}
        />
      )}
      <View style={styles.body}>
        <View style={styles.header}>
          <Text h2 center role="heading" color={look.ink} text={words.title} />
          <Text
            center
            color={look.softInk}
            text={words.text}
            params={{ applicationName: CONST.applicationName }}
            style={styles.notes}
          />
        </View>
        <View style={styles.stage}>
          <Image source={look.picture} resizeMode="contain" style={[styles.picture, { width: look.pictureWidth }]} />
        </View>
        <WaysInList mode={mode} onPress={way => (way.isOn ? start(way) : showRestriction())} />
        <AuthMenuFooter color={look.softInk} />
      </View>
    </View>
  );
}

const { gutter } = METRICS;

const PICTURE = moderateScale(METRICS.isLow ? 110 : 152);

const styles = sheet({
  screen: { flex: 1 },
  body: {
    flex: 1,
    gap: METRICS.isLow ? gutter.xs : gutter.m,
    paddingHorizontal: gutter.m,
    paddingTop: METRICS.isLow ? 0 : gutter.m,
    paddingBottom: METRICS.isLow ? gutter.s : gutter.m,
  },
  header: { gap: gutter.xxs },
  notes: { lineHeight: moderateScale(20) },
  // The body does not scroll, so the picture gives way on a low screen.
  stage: { flex: 1, alignItems: 'center' },
  picture: { flex: 1 },
  popupPicture: { width: PICTURE, height: PICTURE, marginTop: METRICS.isLow ? 0 : gutter.m },
});
