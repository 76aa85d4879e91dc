/*
 * Draws the success page for an order that is picked up at a booth: the place, a QR code beside
 * the order facts, and the total. It can stand alone or carry its own navigation bar, which lies
 * over the page and gains its background as the page scrolls. The scroll position from useScrolled
 * drives that background, so the page's onScroll and the bar belong together. Without an order
 * nothing is drawn.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { Color, moderateScale, NavBar, sheet, useScrolled } from '@/components';
import { PageButton } from '@/features/receipts/buttons';
import { CodeBesideFacts, Fact, PlaceCard } from '@/features/receipts/facts';
import type { Action, OrderPageProps } from '@/features/receipts/pageProps';
import { PaidHeader } from '@/features/receipts/PaidHeader';
import { Receipt } from '@/features/receipts/Receipt';
import { orderNumberOf } from '@/features/receipts/shownNumbers';
import { isShortScreen, StatusPage } from '@/features/receipts/StatusPage';
import { Total } from '@/features/receipts/Total';
import { QrCode } from '@/libraries';
import { BOOTH } from '@/utils/constants/orders';
import { phoneText } from '@/utils/phoneNumbers';

type Props = OrderPageProps & {
  isRequestNewSim?: boolean;
  isHaveNavBar?: boolean;
  onGoBack?: Action;
  onPressTop?: Action;
  onPressBottom?: Action;
  onPressLocationPin?: Action;
};

export function PaymentSuccessPayAtLocation(props: Props) {
  const { profile, orderDetail, isRequestNewSim, isHaveNavBar, onGoBack } = props;
  // A hook, so it must stay above the early return, even though its values matter only when the
  // bar is shown.
  const { scrolled, onScroll } = useScrolled();
  if (!orderDetail) return null;

  // The QR code of a SIM request holds the same number as the order row. For other orders it holds
  // bss_order_id, which need not match the number printed beside it. When the value is empty the
  // QR code is left out and the facts stay.
  const code = isRequestNewSim ? orderNumberOf(orderDetail) : orderDetail.bss_order_id;
  // The bar's background is clear at the top and solid after 40 points of scrolling; at 20 it is
  // half visible. Clamping holds it at 0 when the page is pulled down past its top and at 1
  // further down.
  const opacity = scrolled.interpolate({ inputRange: [0, 40], outputRange: [0, 1], extrapolate: 'clamp' });

  const footer = (
    <>
      <PageButton title="button.backToDashboard" onPress={props.onPressBottom} />
      <PageButton look="outlined" title="button.checkNearestLocation" onPress={props.onPressTop} />
    </>
  );

  // The bar comes after StatusPage and is placed absolutely, so it lies on top and takes no room
  // in the layout. Only barGround fades; the title and back button stay visible throughout. The
  // total is skipped for an order that costs nothing.
  return (
    <View style={styles.page}>
      <StatusPage name="PaymentSuccessPayAtLocation" footer={footer} onScroll={isHaveNavBar ? onScroll : undefined}>
        <PaidHeader
          profile={profile}
          orderDetail={orderDetail}
          pickupType={BOOTH}
          isCompact={isShortScreen}
          isHaveNavBar={isHaveNavBar}
          isRequestNewSim={isRequestNewSim}
        />
        <Receipt>
          <PlaceCard name={orderDetail.shipping_from_name} onPress={props.onPressLocationPin} />
          <CodeBesideFacts code={!!code && <QrCode value={code} size={moderateScale(120)} />}>
            <Fact stacked label="paymentConfirmation.label.orderId" value={orderNumberOf(orderDetail)} />
            {!!orderDetail.msisdn && <Fact stacked label="label.phoneNumber" value={phoneText(orderDetail.msisdn)} />}
          </CodeBesideFacts>
          {orderDetail.payment_amount > 0 && <Total {...props} kind="counter" />}
        </Receipt>
      </StatusPage>
      {isHaveNavBar && (
        <View style={styles.bar}>
          <Animated.View style={[StyleSheet.absoluteFill, styles.barGround, { opacity }]} />
          <NavBar white title="requestSimCard.navbar.pickupSimCard" onPressLeft={() => onGoBack?.()} />
        </View>
      )}
    </View>
  );
}

const styles = sheet({
  page: { flex: 1 },
  bar: { position: 'absolute', top: 0, left: 0, right: 0 },
  barGround: { backgroundColor: Color.skyBlue100 },
});
