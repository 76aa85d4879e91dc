import { useEffect } from 'react';
import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import {
  Color,
  FadingBar,
  Html,
  Image,
  METRICS,
  moderateScale,
  ScrollView,
  sheet,
  Text,
  useInsets,
  useOneAtATime,
  useScreenCalls,
  useScrolled,
  width,
} from '@/components';
import { CardBundleRoduzSkeleton } from '@/features/catalogue/views/CardBundleRoduzSkeleton';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector, useLanguage } from '@/store/hooks';
import { PREDEFINED_PACKAGE } from '@/utils/constants';
import { activateLocation, loadLocationOffers } from '../locationAccess';
import { warningIfMocked } from '../popups';
import { openEvent, showWayTo, visitReport } from '../promotions';
import { useLocationGrant } from '../useLocationGrant';
import { CardBundleLBO } from '../views/CardBundleLBO';
import { LBPEventList } from '../views/LBPEventList';
import { LBPPackageList } from '../views/LBPPackageList';
import { PlaceLine } from '../views/offers/PlaceLine';

/** A link also opens the page before anybody has looked, which says nothing about the place. */
function NothingFound() {
  const { isLoading, isLost, currentLocation, permission } = useAppSelector(state => state.lbo);
  const { ask } = useScreenCalls();
  const lookUp = () => ask(warningIfMocked(loadLocationOffers()));
  useLocationGrant(lookUp);

  if (isLoading) return <CardBundleRoduzSkeleton isLast type={PREDEFINED_PACKAGE} />;
  return (
    <CardBundleLBO
      gutter={0}
      cityName={currentLocation.city}
      currentLocation={currentLocation}
      isLocationGranted={permission.location}
      isGpsEnabled={permission.gps}
      isLost={isLost}
      onPressActivateLocation={() => ask(warningIfMocked(activateLocation()))}
      onPressActivateGps={lookUp}
    />
  );
}

export function LocationBasedPromotion({ navigation }: ScreenProps<'LOCATIONBASEDPROMOTION'>) {
  const language = useLanguage();
  const city = useAppSelector(state => state.lbo.currentLocation.city);
  const promotions = useAppSelector(state => state.lbo.lbpCampaignList);
  const { events, lbpTitle, lbpDescription, lbpImage } = useAppSelector(state => state.lbo.nearbyOffering);
  const { scrolled, onScroll } = useScrolled();
  const oneAtATime = useOneAtATime();
  const paddingBottom = METRICS.gutter.l + useInsets().bottom;
  useEffect(() => void Analytic.onLoadLbp(visitReport()), []);

  return (
    <View testID="screen-LocationBasedPromotion" style={styles.page}>
      <ScrollView onScroll={onScroll} contentContainerStyle={{ paddingBottom }}>
        <View style={styles.picture}>{!!lbpImage && <Image source={{ uri: lbpImage }} imgWidth={width} />}</View>
        <View style={styles.body}>
          <Text h3 bold role="heading" translate={false}>
            {lbpTitle[language]}
          </Text>
          {!!city && <PlaceLine isLarge icon="kv-pin-alt-2" place={city} />}
          <Html selectable html={lbpDescription[language]} baseStyle={styles.description} />
          <LBPPackageList data={promotions} onPress={showWayTo} />
          <LBPEventList data={events} onPress={event => oneAtATime(() => openEvent(event))} />
          {!lbpTitle[language] && promotions.length + events.length === 0 && <NothingFound />}
        </View>
      </ScrollView>
      <FadingBar
        scrolled={scrolled}
        title={color => <Text lg color={color} numberOfLines={1} text="lbp.navbar" />}
        onBack={() => navigation.goBack()}
      />
    </View>
  );
}

const { xs, m } = METRICS.gutter;

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.white },
  picture: { minHeight: moderateScale(200), backgroundColor: Color.skyBlue125 },
  body: {
    gap: xs,
    marginTop: -20,
    padding: m,
    borderTopLeftRadius: moderateScale(14),
    borderTopRightRadius: moderateScale(14),
    backgroundColor: Color.white,
  },
  description: { lineHeight: moderateScale(21) },
});
