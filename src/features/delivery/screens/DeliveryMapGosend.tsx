import { StyleSheet, View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import {
  Color,
  Icon,
  Image,
  METRICS,
  moderateScale,
  NavBar,
  Panel,
  Pressable,
  SearchPill,
  sheet,
  Skeleton,
  Text,
  useHasFocus,
  useInsets,
  useScreenCalls,
} from '@/components';
import { isAndroid, isIos, openAppSettings, StreetMap } from '@/libraries';
import type { ScreenProps } from '@/navigation/routes';
import { NO_ADDRESS } from '../map/spots';
import { confirmSpot } from '../map/steps';
import { usePinnedSpot } from '../map/usePinnedSpot';
import { PlaceWords } from '../views/parts';

declare module '@/navigation/routes' {
  interface RouteParams {
    DELIVERYMAPGOSEND: { isChangeProfileAddress?: boolean };
  }
}

export function DeliveryMapGosend({ navigation, route }: ScreenProps<'DELIVERYMAPGOSEND'>) {
  const calls = useScreenCalls();
  const hasFocus = useHasFocus();
  const { bottom: clearance } = useInsets();

  function leave() {
    if (!navigation.isFocused()) return;
    void Analytic.onPopupGosendErrorClose();
    navigation.goBack();
  }

  const { region, pinned, lookUpAgain, isWaiting, onMove, onRest, takePlace } = usePinnedSpot(() =>
    isIos ? navigation.isFocused() && openAppSettings() : leave(),
  );
  const skipsPrices = route.params?.isChangeProfileAddress ?? false;
  const pin = <Image contentIcon source="kv-pinpoint" style={styles.pin} />;
  const markers =
    region && isAndroid ? [{ id: 'centre', latitude: region.latitude, longitude: region.longitude, view: pin }] : [];

  return (
    <View style={styles.page}>
      {region && hasFocus && <StreetMap region={region} markers={markers} onMove={onMove} onRest={onRest} />}
      <View style={[StyleSheet.absoluteFill, styles.centre]}>
        {region && <View style={styles.standing}>{pin}</View>}
      </View>

      <NavBar
        onPressRight={leave}
        customIconRight={
          <Panel style={styles.close}>
            <Icon name="kv-close" />
          </Panel>
        }
      />
      <SearchPill style={styles.search}>
        <Pressable
          testID="SearchPlace"
          onPress={() =>
            navigation.isFocused() && navigation.push('SEARCHADDRESSGOSEND', { setAddressHandler: takePlace })
          }
          style={styles.searchRow}
        >
          <Text color={Color.grey75} text="button.delivery.titleSetLatLong" />
          <Icon name="kv-search" />
        </Pressable>
      </SearchPill>

      <Panel style={[styles.box, { bottom: Math.max(clearance, METRICS.gutter.s) }]}>
        <Pressable
          testID="PinnedAddress"
          disabled={isWaiting || !region}
          onPress={lookUpAgain ?? (() => calls.ask(confirmSpot(pinned ?? NO_ADDRESS, { skipsPrices, leave })))}
          style={styles.boxContent}
        >
          <View style={styles.address}>
            {isWaiting ? (
              <View style={styles.waiting}>
                <Skeleton width="55%" height={moderateScale(14)} />
                <Skeleton width="90%" height={moderateScale(12)} />
              </View>
            ) : !region ? (
              <Text text="button.delivery.positionNotFound" />
            ) : (
              <PlaceWords address={pinned?.address ?? ''} lines={3} />
            )}
          </View>
          <View style={[styles.choose, !pinned?.latlong && !lookUpAgain && styles.inactive]}>
            <Text md bold color={Color.white} text="button.choose" />
          </View>
        </Pressable>
      </Panel>
    </View>
  );
}

const PIN = moderateScale(40);

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.grey15 },
  centre: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  // The pin's tip, not its middle, marks the centre.
  standing: { marginBottom: PIN },
  pin: { width: PIN, height: PIN },
  close: { padding: moderateScale(9), borderRadius: moderateScale(20) },
  search: { marginTop: METRICS.gutter.xxs, marginHorizontal: METRICS.gutter.s },
  searchRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: moderateScale(48),
    paddingRight: METRICS.gutter.xs,
  },
  box: { position: 'absolute', right: METRICS.gutter.s, left: METRICS.gutter.s },
  boxContent: { gap: moderateScale(12), padding: METRICS.gutter.s },
  address: { flexDirection: 'row', minHeight: moderateScale(56) },
  waiting: { flex: 1, gap: METRICS.gutter.xs, opacity: 0.5 },
  choose: {
    alignItems: 'center',
    justifyContent: 'center',
    height: moderateScale(48),
    borderRadius: moderateScale(24),
    backgroundColor: Color.skyBlue100,
  },
  inactive: { backgroundColor: Color.grey50 },
});
