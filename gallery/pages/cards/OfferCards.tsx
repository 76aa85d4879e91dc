/*
 * Shows the cards for local offers, from missing permission through missing GPS and an empty list
 * to real offers, then the dashboard's banner and the gift card. Two sample packages feed both the
 * offer cards and the banner. Taps go into the shared picks by package id or by a short name.
 */
import { View } from 'react-native';
import { METRICS, sheet } from '@/components';
import { CardGiftDashboard } from '@/features/catalogue/views/CardGiftDashboard';
import { BannerPromo } from '@/features/nearby/views/BannerPromo';
import { CardBundleLBO } from '@/features/nearby/views/CardBundleLBO';
import type { LboPackage } from '@/store/catalogueRecords';
import { media } from './samples';
import { Picks, Shelf, usePicks } from './Shelf';

/**
 * Builds a full package from six values. The id and title also serve as the campaign's, and the
 * description is put together from the numbers: 10, 7 and 20_000 give "10 GB · 7 hari · Rp
 * 20.000", with the dot from Indonesian number formatting.
 */
const offer = (
  id: number,
  title: string,
  picture: string,
  data: number,
  validity: number,
  price: number,
): LboPackage => ({
  id,
  title,
  data,
  validity,
  price,
  campaignId: id,
  campaignName: title,
  campaignDescription: `${data} GB · ${validity} hari · Rp ${price.toLocaleString('id-ID')}`,
  campaignLocation: 'DKI Jakarta',
  campaignImage: media(picture),
  campaignValidity: validity,
});

const offers = [
  offer(1, 'Jakarta Ngebut', 'offer-express', 10, 7, 20_000),
  offer(2, 'Anak Kota Sebulan', 'offer-town', 30, 30, 70_000),
];

export function OfferCards() {
  const { picks, toggle } = usePicks();
  const located = { isLocationGranted: true, isGpsEnabled: true, cityName: 'Jakarta Selatan' };
  // Keeps the granted location and adds the offers, so a card given this set differs from the bare
  // located one by its list and handler.
  const withOffers = { ...located, campaignList: offers, onPress: ({ id }: LboPackage) => toggle(id) };

  // The first three cards climb one step at a time: nothing granted, permission without GPS, then
  // both with no campaign list.
  return (
    <>
      <Picks picks={picks} />
      <Shelf title="No permission, no GPS, no offers" layout="bare">
        <CardBundleLBO onPressActivateLocation={() => toggle('permission')} />
        <CardBundleLBO isLocationGranted onPressActivateGps={() => toggle('gps')} />
        <CardBundleLBO {...located} />
      </Shelf>
      <Shelf title="For a new card" layout="bare">
        <CardBundleLBO {...withOffers} />
      </Shelf>
      <Shelf title="On the dashboard: offers nearby, campaign packages" layout="bare">
        <View style={styles.dashboard}>
          <CardBundleLBO {...withOffers} isDashboard />
          <BannerPromo
            data={offers.map(({ id, campaignImage }) => ({ id, fullImage: campaignImage }))}
            onPress={({ id }) => toggle(id)}
            onPressAll={() => toggle('all')}
          />
        </View>
      </Shelf>
      <Shelf title="Gifts">
        <CardGiftDashboard onPressGiftingCard={toggle} />
      </Shelf>
    </>
  );
}

const styles = sheet({ dashboard: { marginHorizontal: METRICS.gutter.s } });
