/*
 * Shows the product held in `state.products.detail` as a draggable sheet whose body and header
 * depend on its kind. That request drives the whole sheet: `mappingDataProductDetail` turns it
 * into a summary, `useSheetMotion` takes its starting position and its leaving flag from it, and
 * the footer reads it again for price, cart and buttons. Closing takes the same path: going back
 * or pulling down dispatches `forceCloseProductDetail`, and the flag then reaches the motion as
 * `isLeaving`, together with `onClosed`.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Color, METRICS, sheet, StatusBarInk, useOneAtATime } from '@/components';
import { useSwitch } from '@/features/settings/switches';
import { share } from '@/libraries';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import { forceCloseProductDetail, type ShownProduct } from '@/store/slices/products';
import { AUTORENEWAL_PACKAGE, NONTELCO, REQUEST_GIFT_PACKAGE, SEND_GIFT_PACKAGE } from '@/utils/constants/orders';
import { isSoldOut } from '../goods/variants';
import { CardTelco } from '../views/CardTelco';
import { FooterProductDetail } from './FooterProductDetail';
import { NonTelcoContent } from './NonTelcoContent';
import { PackageContent } from './PackageContent';
import { mappingDataProductDetail } from './productValues';
import { shareMessageOf } from './sharing';
import { SheetFrame } from './SheetFrame';
import { SheetHeader } from './SheetHeader';
import { countCartItems, isInCart, pressButton, pressCart, seeAllVariants } from './steps';
import { useSheetMotion } from './useSheetMotion';

/**
 * Kinds that get dark status bar ink even while the sheet is part open. The others get white ink
 * until the sheet fills the screen.
 */
const OVER_LIGHT_SCREENS: ShownProduct['type'][] = [SEND_GIFT_PACKAGE, REQUEST_GIFT_PACKAGE, AUTORENEWAL_PACKAGE];

function Footer({ isFullScreen }: { isFullScreen: boolean }) {
  const dispatch = useAppDispatch();
  const oneAtATime = useOneAtATime();
  const shown = useAppSelector(state => state.products.detail);
  const { type, data } = shown;
  // Only a `NONTELCO` request is asked for `merchandiseData`. For other kinds `goods` stays
  // undefined, and the footer is told that nothing is sold out.
  const goods = shown.type === NONTELCO ? shown.data?.merchandiseData : undefined;
  const totalItem = useAppSelector(state => countCartItems(state.order.cart));
  const isSelected = useAppSelector(state => isInCart(state.products.detail, state.order.cart));

  // The primary and secondary buttons share one `oneAtATime`, while the cart button dispatches
  // directly. `isFullScreen` goes along with each press of those two.
  return (
    <FooterProductDetail
      variant={type}
      price={data?.price}
      totalItem={totalItem}
      isSelected={isSelected}
      isSoldOut={goods !== undefined && isSoldOut(goods)}
      onPressCart={() => dispatch(pressCart())}
      onPressPrimary={() => oneAtATime(() => dispatch(pressButton('onPressPrimary', isFullScreen)))}
      onPressSecondary={() => oneAtATime(() => dispatch(pressButton('onPressSecondary', isFullScreen)))}
    />
  );
}

/** Every way out sets `forceClose`, so the sheet leaves once, and a new request calls it back. */
export function ProductSheet({ onClosed }: { onClosed: () => unknown }) {
  const dispatch = useAppDispatch();
  const lang = useLanguage();
  const oneAtATime = useOneAtATime();
  const request = useAppSelector(state => state.products.detail);
  const loyalty = useAppSelector(state => state.loyalty.profile);
  const loyaltyTieringStatus = useSwitch('LOYALTY_TIERING');
  // The window's height serves until the stage reports its own. A reported height of 0 keeps the
  // former figure, since the positions below are worked out from it.
  const [height, setHeight] = useState(METRICS.window.height);

  const { type, data, forceClose = false, forceFullscreen = false } = request;
  const isGoods = request.type === NONTELCO;
  const close = () => dispatch(forceCloseProductDetail());
  // Share of the height that a part-open sheet covers. On a stage 800 high, a package opens with
  // its top at 320 and goods at 120, while `forceFullscreen` starts either at 0.
  const partShare = isGoods ? 0.85 : 0.6;
  const motion = useSheetMotion({
    height,
    partTop: forceFullscreen ? 0 : Math.round(height * (1 - partShare)),
    startsFull: forceFullscreen,
    isLeaving: forceClose,
    onPulledDown: close,
    onClosed,
  });
  const { isFullScreen, scrollToTop } = motion;

  const viewer = { lang, loyalty, loyaltyTieringStatus };
  const summary = mappingDataProductDetail({ ...viewer, type, data });
  // Feeds both the card in the body and the summary card in the frame, so the two can't show
  // different quotas or validities.
  const card = { ...viewer, data, variant: type, quota: summary.quota, displayValidity: summary.validity };
  const message = shareMessageOf(request, lang);
  const onShare = () => oneAtATime(() => share({ message }));
  const hasDarkInk = isFullScreen || OVER_LIGHT_SCREENS.includes(type);

  // The content is keyed by product id, so another product mounts it afresh and no local state
  // carries over from the last one.
  return (
    <View onLayout={event => setHeight(event.nativeEvent.layout.height || height)} style={styles.stage}>
      <SheetFrame
        motion={motion}
        header={
          <SheetHeader
            motion={motion}
            goodsTitle={isGoods ? (data?.title ?? '') : undefined}
            onBack={close}
            onShare={message ? onShare : undefined}
          />
        }
        summaryCard={!isGoods && <CardTelco {...card} isDetail isSummary />}
        footer={<Footer isFullScreen={isFullScreen} />}
      >
        {isGoods ? (
          <NonTelcoContent
            key={data?.id}
            data={request.data ?? {}}
            summary={summary}
            isShowShare={!isFullScreen}
            onPressShare={onShare}
            onPressSeeAllVariant={() => dispatch(seeAllVariants())}
          />
        ) : (
          <PackageContent key={data?.id} card={card} summary={summary} onPressCollapse={scrollToTop} />
        )}
      </SheetFrame>
      {/* The last one mounted wins, and the header of a new kind mounts its own. */}
      <StatusBarInk key={type} color={hasDarkInk ? Color.black : Color.white} />
    </View>
  );
}

/**
 * `box-none` keeps the stage itself from catching touches, while its children still do.
 */
const styles = sheet({ stage: { flex: 1, pointerEvents: 'box-none' } });
