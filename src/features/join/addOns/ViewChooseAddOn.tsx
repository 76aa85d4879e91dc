/*
 * Draws the page where a join order gets its add-ons and credit, from the store and the props.
 * Presses go out through the callbacks, and the changed cart comes back through the selectors; the
 * page's own state is the campaign last opened. The caller holds openSheet, which decides whether
 * the offers modal or the cart modal is visible, so the two are not open together. Location offers
 * arrive as a prop, while their campaigns are read from the store.
 */
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import { Color, Loaded, METRICS, NavBar, ScrollView, sheet, useScrolled, type LoadState } from '@/components';
import { CardBundleRoduzSkeleton } from '@/features/catalogue/views/CardBundleRoduzSkeleton';
import { CardBundleLBO } from '@/features/nearby/views/CardBundleLBO';
import { ModalLBOAddon } from '@/features/nearby/views/ModalLBOAddon';
import { useCartAsOrdered, useCartBasket } from '@/features/orders/basket/cartBasket';
import { FooterCartRoduz } from '@/features/orders/views/FooterCartRoduz';
import { useFooterRoom } from '@/features/orders/views/footerParts';
import { ModalCartRoduz } from '@/features/orders/views/ModalCartRoduz';
import { selectAcceptedReferral } from '@/features/stamps/referral/invitation';
import type { ProductId } from '@/store/catalogueRecords';
import { useAppSelector, useLanguage } from '@/store/hooks';
import type { FlashSaleBanner } from '@/store/slices/flashsale';
import { PREDEFINED_PACKAGE } from '@/utils/constants/orders';
import { isEmpty } from '@/utils/values';
import type { LocationOffers } from '../locationOffers';
import { AddonListRoduz } from '../views/AddonListRoduz';
import { CreditListRoduz } from '../views/CreditListRoduz';
import { joinPrices } from './steps';

/**
 * Undefined stands for no sheet: closeSheet passes it, and both modals compare openSheet with
 * their own value.
 */
export type AddOnSheet = 'cart' | 'offers';

interface Props {
  toppings: LoadState;
  credits: LoadState;
  sale?: FlashSaleBanner;
  offers: LocationOffers;
  openSheet?: AddOnSheet;
  setOpenSheet: (which?: AddOnSheet) => void;
  onPressAddOn: (id: ProductId) => unknown;
  onPressCredit: (value: number) => unknown;
  navigateGoBack: () => unknown;
  navigateToAuthMenu: () => unknown;
  navigateToFlashSalePage: () => unknown;
}

export function ViewChooseAddOn(props: Props) {
  const { toppings, credits, offers, openSheet, setOpenSheet, onPressAddOn, navigateToAuthMenu } = props;
  const lang = useLanguage();
  // The lists and the offers modal mark their choices by the cart as stored, while the footer and
  // the cart modal's prices use the form that useCartAsOrdered gives.
  const cart = useAppSelector(state => state.order.cart);
  const ordered = useCartAsOrdered();
  const basket = useCartBasket();
  // With a bundle of { 7: true } and no 7 in basket.packageData, the cart modal gets 7 in
  // selectedPackageFS, beside what bundleFS holds.
  const draft = useAppSelector(state => state.order.draft);
  // A draft that was rebuilt from its order holds a sale's package in the regular group.
  const fromSale = Object.entries(draft.bundle ?? {}).filter(([id]) => !basket.packageData[id]);
  const { addonData, creditData, toppingCategory } = useAppSelector(state => state.products);
  const referral = useAppSelector(selectAcceptedReferral);
  const voucher = useAppSelector(state => state.voucher.selectedVoucherPaymentDraft);
  const { isLoading, toppingList, bannerConfig } = useAppSelector(state => state.lbo);
  const paddingBottom = useFooterRoom() - METRICS.gutter.s;
  const { scrolled, onScroll } = useScrolled();

  // Just the id is kept and the campaign is looked up at each render, so a reloaded list shows its
  // new data in an open modal. Closing the sheet leaves the id, and the modal keeps its content
  // while it goes. If the campaign has left the list, the modal gets no title and an empty list of
  // add-ons.
  const [campaignId, setCampaignId] = useState<ProductId>();
  const campaigns = (toppingList ?? []).filter(({ isRoduz, data }) => isRoduz === true && !isEmpty(data));
  const campaign = campaigns.find(item => item.campaignId === campaignId);
  // The skeleton stands in only while no campaign is known. A reload with campaigns at hand leaves
  // their card in place.
  const isLookingUp = offers.isOn && isLoading && campaigns.length === 0;
  // The page-wide empty message needs every source to be empty and the lookup to be over: a single
  // location campaign or a sale is enough to hold it back.
  const hasNone = toppings.isEmpty && credits.isEmpty && !props.sale && campaigns.length === 0 && !isLookingUp;
  const city = offers.card.cityName;
  const closeSheet = () => setOpenSheet(undefined);

  // The id and the sheet are set in the same press, so the modal opens on the campaign that was
  // tapped.
  function openModal(id: ProductId) {
    Analytic.onLboChooseTopping(city);
    setCampaignId(id);
    setOpenSheet('offers');
    Analytic.onLoadLboToppingPopupRoduz(city);
  }

  // The lookup in the campaign serves the report alone. The id goes on to onPressAddOn even where
  // the campaign no longer has it, and the caller decides what becomes of it.
  function onSelectLboTopping(id: ProductId) {
    const addOn = campaign?.data[id];
    Analytic.onLboChooseToppingRoduz({ map: city, topping_id: addOn?.id, topping_name: addOn?.title[lang] });
    onPressAddOn(id);
  }

  // One element serves the page and the offers modal, so both show the same cart and price. Its
  // cart button sets openSheet to 'cart', which also closes the offers if they were open.
  const footer = (
    <FooterCartRoduz
      cart={ordered}
      referral={referral}
      orderPrice={draft.price}
      selectedBundle={draft.bundle}
      bundleFS={draft.bundleFS}
      bundleData={basket.packageData}
      packageDataFS={basket.packageDataFS}
      onPress={navigateToAuthMenu}
      onPressCart={() => setOpenSheet('cart')}
    />
  );

  // The white bar lies under the navigation bar and fades in with scrolling: its opacity is 0 at a
  // scrolled value of 0, one half at 15, and 1 from 30 on, where the clamp holds it.
  return (
    <View testID="screen-ChooseAddOn" style={styles.page}>
      <View>
        <Animated.View
          style={[
            StyleSheet.absoluteFill,
            styles.bar,
            { opacity: scrolled.interpolate({ inputRange: [0, 30], outputRange: [0, 1], extrapolate: 'clamp' }) },
          ]}
        />
        <NavBar title="roduz.addon.navbar" onPressLeft={props.navigateGoBack} />
      </View>
      <ScrollView
        testID="JoinAddOns"
        showsVerticalScrollIndicator={false}
        onScroll={onScroll}
        contentContainerStyle={{ paddingBottom }}
      >
        {hasNone && <Loaded form="page" load={credits} empty="catalogue.nothingOnSale" />}
        <AddonListRoduz
          load={toppings}
          data={addonData}
          cart={cart}
          lang={lang}
          dataCategory={toppingCategory}
          sale={props.sale}
          toppingDataFS={basket.addonDataFS}
          onPress={onPressAddOn}
          navigateToFlashSalePage={props.navigateToFlashSalePage}
        />
        {isLookingUp && (
          <View style={styles.waiting}>
            <CardBundleRoduzSkeleton type={PREDEFINED_PACKAGE} />
          </View>
        )}
        {offers.isOn && !isLookingUp && (
          <CardBundleLBO
            {...offers.card}
            gutter={METRICS.gutter.m}
            type="topping"
            campaignList={campaigns}
            bannerConfig={bannerConfig.roduzTopping}
            onPress={openModal}
          />
        )}
        <CreditListRoduz load={credits} data={creditData} cart={cart} onPress={props.onPressCredit} />
      </ScrollView>
      {footer}

      <ModalLBOAddon
        isVisible={openSheet === 'offers'}
        title={campaign?.campaignName}
        location={campaign?.campaignLocation}
        addonList={Object.values(campaign?.data ?? {})}
        selectedAddon={cart.addon}
        activeLanguage={lang}
        selectAddonHandler={onSelectLboTopping}
        footer={() => footer}
        onDismiss={closeSheet}
      />
      <ModalCartRoduz
        {...basket}
        visible={openSheet === 'cart'}
        selectedPackage={draft.bundle}
        selectedPackageFS={{ ...draft.bundleFS, ...Object.fromEntries(fromSale) }}
        selectedNonTelco={null}
        orderPrice={joinPrices(ordered, draft.price)}
        orderVoucher={voucher}
        referralCode={referral?.code}
        referralContent={referral?.cmsContent}
        onPress={navigateToAuthMenu}
        onPressAdd={closeSheet}
        onPressClose={closeSheet}
      />
    </View>
  );
}

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.grey15 },
  waiting: { marginTop: METRICS.gutter.s, marginHorizontal: METRICS.gutter.m },
  bar: { backgroundColor: Color.white, borderBottomWidth: 1, borderBottomColor: Color.grey25 },
});
