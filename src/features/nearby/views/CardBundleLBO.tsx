import { memo, useState } from 'react';
import { View } from 'react-native';
import { Color, Lost, METRICS, moderateScale, ScrollView, sheet, Text, useTimeout } from '@/components';
import type { LboPackage, ProductId, ToppingGroup } from '@/store/catalogueRecords';
import { useAppSelector } from '@/store/hooks';
import type { LboBannerConfig } from '@/store/slices/lbo';
import { offerSectionOf } from '../offerSection';
import { BannerPromo } from './BannerPromo';
import { OfferCard } from './offers/OfferCard';
import { OfferNotice } from './offers/OfferNotice';
import { PlaceLine } from './offers/PlaceLine';

type Offers =
  | {
      type?: 'package';
      /** The compact form, with the offers as a picture carousel. */
      isDashboard?: boolean;
      campaignList?: readonly LboPackage[];
      onPress?: (offer: LboPackage) => unknown;
    }
  | {
      type: 'topping';
      isDashboard?: false;
      campaignList?: readonly ToppingGroup[];
      onPress?: (campaignId: ProductId) => unknown;
    };

type Props = Offers & {
  /** The page's own, in the wide form. */
  gutter?: number;
  isVodazo?: boolean;
  isShowSelectButton?: boolean;
  selectedBundle?: Record<string, boolean> | null;
  cityName?: string | null;
  currentLocation?: { mocked?: boolean };
  isLocationGranted?: boolean;
  isGpsEnabled?: boolean;
  /** For the compact form: an empty frame keeps the offers' place. */
  isAwaited?: boolean;
  isLost?: boolean;
  bannerConfig?: LboBannerConfig | null;
  onPressActivateLocation?: () => unknown;
  /** Looks the offers up. */
  onPressActivateGps?: () => unknown;
};

function OfferList(props: Props) {
  const { gutter = s, isVodazo, isShowSelectButton = true, selectedBundle } = props;
  if (props.isDashboard) {
    const offers = props.isAwaited ? undefined : props.campaignList;
    return <BannerPromo typePromo="LBO" data={offers} onPress={props.onPress} />;
  }

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={[styles.row, { paddingLeft: gutter }]}
    >
      {props.type === 'topping'
        ? props.campaignList?.map(offer => (
            <OfferCard
              key={offer.campaignId}
              name={`LboCampaign${offer.campaignId}`}
              offer={offer}
              onPress={() => props.onPress?.(offer.campaignId)}
            />
          ))
        : props.campaignList?.map((offer, place) => (
            <OfferCard
              key={`${offer.campaignId} ${offer.id}`}
              name={`LboPackage${offer.id}`}
              offer={offer}
              control={isShowSelectButton ? (isVodazo ? 'toggle' : 'choose') : undefined}
              controlName={`${isVodazo ? 'LboVodazo' : 'LboRoduz'}${place}`}
              isSelected={Boolean(selectedBundle?.[offer.id])}
              onPress={() => props.onPress?.(offer)}
            />
          ))}
    </ScrollView>
  );
}

/** While others are looked up, those on show may be another city's, and can't be taken. A quick lookup is not to be seen. */
function OffersOnShow(props: Props) {
  const isLookingUp = useAppSelector(state => state.lbo.isLoading) && !props.isAwaited;
  const [isSlow, setSlow] = useState(false);
  useTimeout(() => setSlow(true), 1000, { enabled: isLookingUp });
  if (isSlow && !isLookingUp) setSlow(false);
  return (
    <View style={[isLookingUp && styles.untouchable, isSlow && styles.faded]}>
      <OfferList {...props} />
    </View>
  );
}

/** Takes the screen's whole width and brings its gutters; the dashboard's form is a panel between them. */
export const CardBundleLBO = memo(function CardBundleLBO(props: Props) {
  const { gutter = s, isDashboard, isVodazo, isLocationGranted, isGpsEnabled, cityName } = props;
  const section = offerSectionOf(props);
  if (!section) return null;

  return (
    <View testID="LboSection" style={[styles.section, isDashboard && styles.panel]}>
      <View style={[styles.header, { marginHorizontal: isDashboard ? moderateScale(12) : gutter }]}>
        <Text
          bold
          md={!isDashboard}
          role="heading"
          text={isVodazo ? 'lbo.section.title' : 'lbo.section.titleRoduz'}
          style={styles.title}
        />
        <PlaceLine
          icon={isLocationGranted && isGpsEnabled ? 'kv-pin-alt-2' : 'kv-pin-not-detected'}
          place={(isLocationGranted && cityName) || null}
        />
      </View>
      {section === 'offers' && <OffersOnShow {...props} />}
      {section === 'lost' && <Lost onRetry={() => props.onPressActivateGps?.()} />}
      {section !== 'offers' && section !== 'lost' && (
        <OfferNotice
          kind={section}
          gutter={gutter}
          onPress={section === 'gps' ? props.onPressActivateGps : props.onPressActivateLocation}
        />
      )}
    </View>
  );
});

const { xs, s } = METRICS.gutter;

const styles = sheet({
  section: { paddingTop: s },
  panel: { borderRadius: moderateScale(16), backgroundColor: Color.white },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: xs },
  title: { flexShrink: 0 },
  untouchable: { pointerEvents: 'none' },
  faded: { opacity: 0.5 },
  row: {
    gap: moderateScale(10),
    paddingRight: moderateScale(45),
    paddingVertical: moderateScale(12),
  },
});
