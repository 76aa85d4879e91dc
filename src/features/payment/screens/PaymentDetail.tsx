import { useState } from 'react';
import { Color, KeyboardSafeView, NavBar, sheet, showPopup, useBackKey, WebViewKit, useErrand } from '@/components';
import { PaymentFailed } from '@/features/receipts/PaymentFailed';
import { PaymentLoading } from '@/features/receipts/PaymentLoading';
import { isIos } from '@/libraries';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { withoutQuery } from '@/utils/addresses';
import { gatewaySource } from '../gateway/addresses';
import { useGateway } from '../gateway/useGateway';
import { openPaymentResult } from '../paidCheck';
import { leaveGatewayPopup } from '../popups';
import type { ChannelParams } from '../routeParams';
import { goHome, useHeldPage } from '../useHeldPage';

declare module '@/navigation/routes' {
  interface RouteParams {
    PAYMENTDETAIL: Omit<ChannelParams, 'submitOrder'> & { checkoutUrl?: string };
  }
}

export function PaymentDetail({ navigation, route: { params } }: ScreenProps<'PAYMENTDETAIL'>) {
  useErrand(params);
  const dispatch = useAppDispatch();
  const redirectUrl = useAppSelector(state => state.order.draft.payment?.redirectUrl);
  const [source] = useState(() => gatewaySource(params?.checkoutUrl, redirectUrl));
  const hasOrder = !params?.checkoutUrl;
  const { view, isLocked, leavePaid, onAddress } = useGateway(params?.paymentType ?? '', { hasOrder, onLeave: goHome });
  const { goBack } = useHeldPage(navigation, isLocked, view === 'gateway' ? leavePaid : goHome);

  function close() {
    if (view !== 'gateway') return goHome();
    if (!isLocked) return goBack();
    dispatch(showPopup(leaveGatewayPopup(() => (hasOrder ? openPaymentResult() : goHome()))));
  }
  useBackKey(close);

  if (view === 'failed') return <PaymentFailed onPress={goHome} />;
  if (view === 'checking') return <PaymentLoading onPress={goHome} />;

  return (
    <KeyboardSafeView testID="screen-PaymentDetail" style={styles.page}>
      {isIos && <NavBar onPressRight={close} />}
      <WebViewKit
        source={source}
        restartsByPress
        scalesPageToFit
        androidLayerType="software"
        // A query may name the addresses for "success" and "cancel" long before anybody has paid.
        onNavigationStateChange={({ url, isRequest }) => onAddress(isRequest ? withoutQuery(url) : url)}
      />
    </KeyboardSafeView>
  );
}

const styles = sheet({ page: { backgroundColor: Color.white } });
