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
  useScrolled,
  width,
} from '@/components';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector, useLanguage } from '@/store/hooks';
import { openEvent, showWayTo, visitReport } from '../promotions';
import { LBPEventList } from '../views/LBPEventList';
import { LBPPackageList } from '../views/LBPPackageList';
import { OfferNotice } from '../views/offers/OfferNotice';
import { PlaceLine } from '../views/offers/PlaceLine';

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
          {!lbpTitle[language] && <OfferNotice kind="empty" />}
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
