import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { showFailure, useHasFocus, useLoad, useScreenCalls } from '@/components';
import { CONST } from '@/config/CONST';
import { countCartItems } from '@/features/catalogue/detail/steps';
import { clearEndedOffers, useSaleInBasket } from '@/features/catalogue/flashSale/endedSale';
import { useRenewedDetail } from '@/features/catalogue/detail/useRenewedDetail';
import { getNonTelcoDetailItem } from '@/features/catalogue/goods/actions';
import { tellGoodsAreGone } from '@/features/catalogue/goods/goodsCart';
import { removeCartLine, useCartAsOrdered, useCartBasket } from '@/features/orders/basket/cartBasket';
import { syncDraftToCart } from '@/features/orders/orderHelper';
import { CardPrice } from '@/features/orders/views/CardPrice';
import { ModalCartRoduz } from '@/features/orders/views/ModalCartRoduz';
import { shopPage, useChoosingErrand } from '@/features/payment/basketPage';
import { useSwitch } from '@/features/settings/switches';
import { useBuyersOnly } from '@/features/startSettings/lineStanding';
import { useSwitchedPage } from '@/features/startSettings/useShelf';
import { transformText } from '@/languages/languageHelper';
import { share } from '@/libraries';
import { AppGoBack, AppRouteNavigate } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import type { NonTelcoItem } from '@/store/nonTelcoRecords';
import { doNothing } from '@/store/shapes';
import { setProductDetail } from '@/store/slices/products';
import { DL_SLUG_PRODUCTS_CART, DL_SLUG_PRODUCTS_CHECKOUT, DL_SLUG_PRODUCTS_DETAIL } from '@/utils/constants/links';
import { NONTELCO } from '@/utils/constants/orders';
import { addItemToCart, fetchDataPredefined, findGoods, orderFromShop, toggleGoods } from '../shopping';
import { useGoodsList } from '../useGoodsList';
import { NonTelcoView } from '../views/NonTelcoView';

declare module '@/navigation/routes' {
  interface RouteParams {
    NONTELCOSHOP: { isEdit?: boolean; planId?: string | number; slugType?: string; slugValue?: string };
  }
}

/** Runs the deed once for each request, as soon as it can be done. What it answers drops one that still waits. */
function useOncePer(request: string, isReady: boolean, deed: () => unknown) {
  const done = useRef('');
  const run = useEffectEvent(deed);
  useEffect(() => {
    if (done.current === request || (request && !isReady)) return;
    done.current = request;
    if (request) run();
  }, [request, isReady]);
  return () => {
    done.current = request;
  };
}

export function NonTelco({ route }: ScreenProps<'NONTELCOSHOP'>) {
  const isEdit = route.params?.isEdit ?? false;
  const { planId = '', slugType = '', slugValue = '' } = route.params ?? {};
  const mayBuy = useBuyersOnly();
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const hasFocus = useHasFocus();
  const isOpen = useSwitch('NONTELCO_PURCHASE');
  const lostSwitches = useSwitchedPage(isOpen);
  const isTieringOn = useSwitch('LOYALTY_TIERING');
  const loyalty = useAppSelector(state => state.loyalty.profile);
  const categories = useAppSelector(state => state.nontelco.categoryFilter);
  const cart = useCartAsOrdered();
  const basket = useCartBasket();
  const list = useGoodsList(isOpen);
  const [isCartOpen, setCartOpen] = useState(false);
  const [lostLink, setLostLink] = useState('');
  const load = { ...list.load, ...lostSwitches };
  const { send } = useScreenCalls();
  const { ask, callOff } = useScreenCalls();
  const totalItem = countCartItems(cart);
  useChoosingErrand(shopPage(isEdit));
  useLoad(fetchDataPredefined(), { enabled: isOpen });

  useEffect(() => {
    if (isEdit) void dispatch(syncDraftToCart());
  }, [dispatch, isEdit]);
  const isShown = hasFocus && isOpen && mayBuy;
  useSaleInBasket(!isShown, clearEndedOffers);

  function submitOrder() {
    setCartOpen(false);
    send(orderFromShop(isEdit), { onDone: isPlaced => isPlaced && AppRouteNavigate('VODAZOCHECKOUT', { isEdit }) });
  }

  const showProductDetail = (data: NonTelcoItem, forceFullscreen = false) =>
    dispatch(
      setProductDetail({
        data,
        type: NONTELCO,
        closeOnPress: false,
        forceFullscreen,
        onPressCart: () => setCartOpen(true),
        onPressSecondary: () => ask(addItemToCart(data)),
        onPressPrimary: () => ask(addItemToCart(data, submitOrder)),
      }),
    );

  const isFullscreen = useAppSelector(state => state.products.detail.forceFullscreen);
  useRenewedDetail(NONTELCO, Object.values(list.all), item => showProductDetail(item, isFullscreen));

  const dropItem = useOncePer(String(planId), isShown && Object.hasOwn(list.shown, planId), () =>
    showProductDetail(list.shown[planId], true),
  );

  const linked = findGoods(list.all, slugValue);
  const isGone = !linked && !list.hasFailed;
  const link = slugType && slugValue && slugType + slugValue;
  // Only the detail link can do without the list; the others wait for "try again" to bring it.
  const canFollowLink = slugType === DL_SLUG_PRODUCTS_DETAIL || (list.hasSettled && (Boolean(linked) || isGone));
  const dropLink = useOncePer(link, isShown && canFollowLink, () => {
    if (slugType === DL_SLUG_PRODUCTS_DETAIL) {
      return ask(getNonTelcoDetailItem({ params: { slug: linked?.slug || slugValue } }), {
        onDone: ({ data }) => showProductDetail(data),
        onFail: () => setLostLink(link),
      });
    }
    if (slugType !== DL_SLUG_PRODUCTS_CART && slugType !== DL_SLUG_PRODUCTS_CHECKOUT) return;
    if (!linked) return dispatch(tellGoodsAreGone());
    ask(addItemToCart(linked, slugType === DL_SLUG_PRODUCTS_CHECKOUT ? submitOrder : undefined));
  });

  // Whether the goods are gone is known by the list.
  const dropLost = useOncePer(lostLink, hasFocus && list.hasSettled, () => {
    setLostLink('');
    if (linked) showProductDetail(linked);
    else dispatch(isGone ? tellGoodsAreGone() : showFailure('goods of a link'));
  });

  /** Whoever goes on by hand has no use any more for a link that still waits, and would be taken by surprise. */
  function byHand(deed: () => unknown) {
    dropItem();
    dropLink();
    dropLost();
    callOff();
    deed();
  }

  function onPressShare() {
    const link = `${CONST.url.website}/deeplink/products`;
    share({ message: transformText('nontelco.deeplink.list', language, { link }) }).catch(doNothing);
  }

  function navigateToVodazo() {
    setCartOpen(false);
    AppRouteNavigate('TOPUPPAGE', { isFromNonTelco: true });
  }

  return (
    <NonTelcoView
      items={Object.values(list.shown)}
      categories={categories}
      categoryId={list.categoryId}
      isLoading={load.isLoading}
      load={load}
      idsInCart={Object.keys(cart.nontelco ?? {})}
      hasPriceBar={totalItem > 0}
      language={language}
      loyalty={loyalty}
      loyaltyTieringStatus={isTieringOn}
      onPressBack={AppGoBack}
      onPressShare={onPressShare}
      onPressCategory={list.toggleCategory}
      onPressReset={list.showAll}
      onPressCardNonTelco={item => byHand(() => showProductDetail(item))}
      onPressAddToCartNonTelco={item => byHand(() => ask(toggleGoods(item)))}
    >
      {totalItem > 0 && (
        <CardPrice
          showCart
          price={cart.price}
          totalItem={totalItem}
          onPress={() => byHand(submitOrder)}
          navigateToCart={() => byHand(() => setCartOpen(true))}
        />
      )}
      <ModalCartRoduz
        {...basket}
        isVOdazo
        visible={isCartOpen}
        onPress={submitOrder}
        onPressAdd={navigateToVodazo}
        onPressClose={() => setCartOpen(false)}
        onRemoveLine={line => dispatch(removeCartLine(line))}
      />
    </NonTelcoView>
  );
}
