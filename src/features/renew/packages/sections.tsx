import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { METRICS, sheet } from '@/components';
import { CardBundle } from '@/features/catalogue/views/CardBundle';
import { CardBundleRoduzSkeleton } from '@/features/catalogue/views/CardBundleRoduzSkeleton';
import { CardCampaignFlashSale } from '@/features/catalogue/views/CardCampaignFlashSale';
import { areOffersAwaited } from '@/features/nearby/offerSection';
import { CardBundleLBO } from '@/features/nearby/views/CardBundleLBO';
import { useSwitch } from '@/features/settings/switches';
import type { BundleItem } from '@/store/catalogueRecords';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import { PREDEFINED_PACKAGE } from '@/utils/constants/orders';
import { isChosen } from '../basket/selection';
import { useShop } from '../VodazoContext';
import { isSaleSoldOut, navigateToFlashSalePage } from './entries';

/** Reads its own tick from the basket, so that a tap leaves the list alone. */
export function ShopPackage(props: ComponentProps<typeof CardBundle> & { data?: BundleItem }) {
  const id = props.data?.id;
  const isSelected = useAppSelector(state => id !== undefined && isChosen(state, 'bundle', id));
  const loyalty = useAppSelector(state => state.loyalty.profile);
  const hasTiers = useSwitch('LOYALTY_TIERING');
  const language = useLanguage();
  return (
    <CardBundle
      {...props}
      vOdazo
      isSelected={isSelected}
      loyalty={loyalty}
      loyaltyTieringStatus={hasTiers}
      activeLanguage={language}
    />
  );
}

export function SaleEntry() {
  const { isEdit } = useShop();
  const dispatch = useAppDispatch();
  const sale = useAppSelector(state => state.flashsale.banner.at(0));
  const isAllowed = useAppSelector(state => state.setting.globalConfigs.flashsaleEntryPoints?.selectPackage);
  const isSoldOut = useAppSelector(isSaleSoldOut);
  if (!sale || !isAllowed) return null;
  return (
    <View style={styles.sale}>
      <CardCampaignFlashSale
        dataFlashSale={sale}
        isSoldOut={isSoldOut}
        onPress={() => dispatch(navigateToFlashSalePage(isEdit))}
      />
    </View>
  );
}

type OfferProps = { onSelect: (offer: BundleItem) => unknown; onPressActivateLocation: () => void };

export function LocationOffers({ onSelect, onPressActivateLocation }: OfferProps) {
  const { onPressGps } = useShop();
  const lbo = useAppSelector(state => state.lbo);
  const { isLost, packageList, bannerConfig, currentLocation, permission } = lbo;
  const offers = (packageList ?? []).filter(offer => offer.isVodazo);
  const chosenIds = useAppSelector(state =>
    offers.flatMap(({ id }) => (isChosen(state, 'bundle', id) ? id : [])).join(),
  );

  if (areOffersAwaited(lbo, offers)) {
    return (
      <View style={styles.placeholder}>
        <CardBundleRoduzSkeleton type={PREDEFINED_PACKAGE} />
      </View>
    );
  }
  return (
    <CardBundleLBO
      isVodazo
      type="package"
      campaignList={offers}
      selectedBundle={Object.fromEntries(chosenIds.split(',').map(id => [id, true]))}
      onPress={onSelect}
      bannerConfig={bannerConfig.vodazoPackage}
      cityName={currentLocation.city ?? ''}
      currentLocation={currentLocation}
      isLocationGranted={permission.location}
      isGpsEnabled={permission.gps}
      isLost={isLost}
      onPressActivateLocation={onPressActivateLocation}
      onPressActivateGps={onPressGps}
    />
  );
}

const { gutter } = METRICS;

const styles = sheet({
  sale: { marginTop: gutter.xs, marginHorizontal: gutter.s },
  placeholder: { marginTop: gutter.s, marginHorizontal: gutter.s },
});
