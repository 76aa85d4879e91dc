import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { Color, METRICS, moderateScale, sheet } from '@/components';
import { BannerCampaignFlashSale } from '@/features/catalogue/views/BannerCampaignFlashSale';
import { BannerPromo } from '@/features/nearby/views/BannerPromo';
import { CardBundleLBO } from '@/features/nearby/views/CardBundleLBO';
import type { LboPackage } from '@/store/catalogueRecords';
import type { InsightLatestItem } from '@/store/slices/dashboard';
import type { RootState } from '@/store/types';
import { Section } from './Section';

type Props = {
  /** Null hides it, as it does the location offers. */
  flashSale: ComponentProps<typeof BannerCampaignFlashSale> | null;
  locationOffers: LboPackage[] | null;
  lbo: RootState['lbo'];
  belowTheLine: InsightLatestItem[];
  onPressLboPromo: (offer: LboPackage) => unknown;
  onPressActivateLocation: () => unknown;
  onPressActivateGps: () => unknown;
  onPressPackageLBO: (card: InsightLatestItem) => unknown;
  onPressAll: () => unknown;
};

export function PromoSection({ flashSale, locationOffers, lbo, belowTheLine, ...presses }: Props) {
  if (!flashSale && !locationOffers && belowTheLine.length === 0) return null;
  return (
    <Section testID="UpdatesPromos" title="promo.title">
      {flashSale && <BannerCampaignFlashSale {...flashSale} />}
      {locationOffers && (
        <CardBundleLBO
          isDashboard
          isShowSelectButton={false}
          campaignList={locationOffers}
          bannerConfig={lbo.bannerConfig.update}
          currentLocation={lbo.currentLocation}
          cityName={lbo.currentLocation.city}
          isAwaited={lbo.isLoading && locationOffers.length === 0}
          isLocationGranted={lbo.permission.location}
          isGpsEnabled={lbo.permission.gps}
          onPress={presses.onPressLboPromo}
          onPressActivateLocation={presses.onPressActivateLocation}
          onPressActivateGps={presses.onPressActivateGps}
        />
      )}
      {belowTheLine.length > 0 && (
        <View testID="UpdatesForYou" style={styles.panel}>
          <BannerPromo data={belowTheLine} onPress={presses.onPressPackageLBO} onPressAll={presses.onPressAll} />
        </View>
      )}
    </Section>
  );
}

const styles = sheet({
  panel: { paddingTop: METRICS.gutter.xxxs, borderRadius: moderateScale(16), backgroundColor: Color.white },
});
