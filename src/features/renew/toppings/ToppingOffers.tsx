import { useState } from 'react';
import { View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { Analytic } from '@/analytics/Analytic';
import { METRICS, sheet } from '@/components';
import { CardBundleRoduzSkeleton } from '@/features/catalogue/views/CardBundleRoduzSkeleton';
import { areOffersAwaited } from '@/features/nearby/offerSection';
import { CardBundleLBO } from '@/features/nearby/views/CardBundleLBO';
import { ModalLBOAddon } from '@/features/nearby/views/ModalLBOAddon';
import type { ProductId, ToppingGroup } from '@/store/catalogueRecords';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import { PREDEFINED_PACKAGE } from '@/utils/constants/orders';
import { isEmpty } from '@/utils/values';
import { toggleTopping } from '../basket/selection';
import { useShop } from '../VodazoContext';

function OfferSheet({ campaign, city }: { campaign?: ToppingGroup; city: string | null }) {
  const { modalVisible, setModalVisible, isInFront, footer } = useShop();
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const isVisible = modalVisible.lbo && isInFront;
  const selection = useAppSelector(
    ({ order: { cart } }) => (isVisible ? { ...cart.addon, ...cart.addonFS } : null),
    shallowEqual,
  );

  function selectLboHandler(id: ProductId) {
    void dispatch(toggleTopping(id));
    const topping = campaign?.data[id];
    Analytic.onLboLoadVodazoToppingAdd({ map: city, topping_id: topping?.id, topping_name: topping?.title[language] });
  }

  return (
    <ModalLBOAddon
      isVisible={isVisible}
      title={campaign?.campaignName}
      location={campaign?.campaignLocation}
      addonList={Object.values(campaign?.data ?? {})}
      selectedAddon={selection}
      selectAddonHandler={selectLboHandler}
      activeLanguage={language}
      footer={() => footer}
      onDismiss={() => setModalVisible('lbo', false)}
    />
  );
}

export function ToppingOffers() {
  const { setModalVisible, onPressLboActivate, onPressGps } = useShop();
  const lbo = useAppSelector(state => state.lbo);
  const { isLost, toppingList, permission, currentLocation, bannerConfig } = lbo;
  const [campaignId, setCampaignId] = useState<ProductId>();
  const campaigns = (toppingList ?? []).filter(({ isVodazo, data }) => isVodazo === true && !isEmpty(data));
  const { city } = currentLocation;

  function openLboModal(id: ProductId) {
    setCampaignId(id);
    setModalVisible('lbo', true);
    Analytic.onLboLoadVodazoToppingPopupShow(city);
  }

  return (
    <>
      {areOffersAwaited(lbo, campaigns) ? (
        <View style={styles.waiting}>
          <CardBundleRoduzSkeleton type={PREDEFINED_PACKAGE} />
        </View>
      ) : (
        <CardBundleLBO
          isVodazo
          type="topping"
          cityName={city}
          currentLocation={currentLocation}
          campaignList={campaigns}
          isLocationGranted={permission.location}
          isGpsEnabled={permission.gps}
          isLost={isLost}
          bannerConfig={bannerConfig.vodazoTopping}
          onPress={openLboModal}
          onPressActivateLocation={onPressLboActivate}
          onPressActivateGps={onPressGps}
        />
      )}
      <OfferSheet campaign={campaigns.find(item => item.campaignId === campaignId)} city={city} />
    </>
  );
}

const styles = sheet({
  waiting: { marginTop: METRICS.gutter.s, marginHorizontal: METRICS.gutter.s },
});
