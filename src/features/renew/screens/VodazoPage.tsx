import { useRef, useState } from 'react';
import { Animated, View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import { dynatrace } from '@/analytics/dynatrace';
import { insider } from '@/analytics/insider';
import { Color, sheet, useHasFocus, useScreenCalls } from '@/components';
import { useBuyersOnly } from '@/features/startSettings/lineStanding';
import { AppRouteNavigate } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import type { BundleItem, ProductId } from '@/store/catalogueRecords';
import { useAppDispatch } from '@/store/hooks';
import { setGiftType } from '@/store/slices/order';
import { REQUEST_GIFT } from '@/utils/constants/gifting';
import { VALIDITY_ALL } from '@/utils/constants/orders';
import { ShopBasketSheet } from '../basket/BasketBar';
import { useBasket } from '../basket/useBasket';
import { activateLocation, loadLocationOffers } from '../page/locationOffers';
import { useOpening } from '../page/opening';
import { noHeights, stickyThreshold } from '../page/stickyThreshold';
import { useOwnCatalogue } from '../page/ownCatalogue';
import { useSinceAsked } from '../page/tabHooks';
import { useSheetFlags } from '../page/useSheetFlags';
import { TopUpTabs } from '../tabs';
import { VodazoContext, type GiftType, type Shop, type ShopLink } from '../VodazoContext';

type Flag = 'isEdit' | 'isFlashSale' | 'isFromNonTelco' | 'isLboCampaign';

type TopUpPageParams = Partial<Record<Flag, boolean> & Record<keyof ShopLink, ProductId>> & {
  lboPackage?: BundleItem | null;
  opening?: number;
};

declare module '@/navigation/routes' {
  interface RouteParams {
    TOPUPPAGE: TopUpPageParams &
      (
        | TabParams<'VODAZOPACKAGE' | 'VODAZOTOPPING' | 'VODAZOCREDIT'>
        | { screen?: undefined; params: { activeTab: string } }
      );
  }
}

function readParams(params?: TopUpPageParams & { screen?: string }) {
  const text = (key: keyof ShopLink) => String(params?.[key] || '');
  const flag = (key: Flag) => Boolean(params?.[key]);
  const link: ShopLink = {
    type: text('type'),
    planId: text('planId'),
    promoCategory: text('promoCategory'),
    slugType: text('slugType'),
    slugValue: text('slugValue'),
  };
  // A link hands over every parameter of its query, but only as text.
  const lboPackage = flag('isLboCampaign') && typeof params?.lboPackage === 'object' ? params.lboPackage : null;
  return {
    link,
    lboPackage,
    asked: JSON.stringify([params?.opening, link, lboPackage?.id]),
    firstTab: params?.screen,
    isEdit: flag('isEdit'),
    isFromNonTelco: flag('isFromNonTelco'),
    isFlashSale: flag('isFlashSale'),
  };
}

const tabReports: Record<string, [monitoring: string, name: string] | undefined> = {
  VODAZOPACKAGE: ['Data Quote', 'Data'],
  VODAZOTOPPING: ['Topping', 'Topping'],
};

function onTabChanged(tab: string) {
  const [monitoring, name] = tabReports[tab] ?? ['Pulsa', 'Pulsa'];
  dynatrace.userSelectTabVodazo(monitoring);
  insider.onVisitListingPageVodazo(name.toLowerCase());
  Analytic.onSelectTabVODAZO({ tab_name: name });
}

export function VodazoPage({ route }: ScreenProps<'TOPUPPAGE'>) {
  const dispatch = useAppDispatch();
  const opening = readParams(route.params);
  const { link, lboPackage, asked, isEdit, isFromNonTelco, firstTab } = opening;
  useOpening(opening);
  useBuyersOnly();
  const sheets = useSheetFlags();
  const { noteOrder, ...since } = useSinceAsked(asked);
  const basket = useBasket(sheets, isEdit, noteOrder);
  const isActive = useOwnCatalogue();
  const isInFront = useHasFocus();
  const { ask } = useScreenCalls();
  const [animatedNavBar] = useState(() => new Animated.Value(0));
  const heights = useRef(noHeights);
  const [filterValidity, setFilterValidity] = useState<string>(VALIDITY_ALL);

  function navigateToGifting(giftType: GiftType) {
    dispatch(setGiftType(giftType));
    if (giftType === REQUEST_GIFT) Analytic.onVodazoRequestGift();
    else Analytic.onVodazoSendGift();
    AppRouteNavigate(giftType === REQUEST_GIFT ? 'FORMREQUESTGIFT' : 'FORMGIFT');
  }

  function onPressFilter(validity: string) {
    setFilterValidity(validity);
    Analytic.onSelectCatalogueVodazo(validity);
  }

  const shop: Shop = {
    ...sheets,
    ...basket,
    isActive,
    navigateToGifting,
    link,
    asked,
    ...since,
    lboPackage,
    isEdit,
    isFromNonTelco,
    isInFront,
    animatedNavBar,
    filterValidity,
    onPressFilter,
    // A covered screen is laid out with no height at all.
    setPositionFilter(section, height) {
      if (isInFront) heights.current = { ...heights.current, [section]: height };
    },
    onPressLboActivate: () => ask(activateLocation(firstTab)),
    onPressGps: () => ask(loadLocationOffers),
  };

  return (
    <VodazoContext value={shop}>
      <View testID="screen-VodazoPage" style={styles.page}>
        <TopUpTabs
          scrollOffset={animatedNavBar}
          stickyFrom={() => stickyThreshold(heights.current)}
          validity={filterValidity}
          onPressFilter={onPressFilter}
          onTabChanged={onTabChanged}
        />
        {sheets.modalVisible.cart && (
          <ShopBasketSheet onSubmit={basket.submitOrder} onClose={() => sheets.setModalVisible('cart', false)} />
        )}
        {basket.footer}
      </View>
    </VodazoContext>
  );
}

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.grey15 },
});
