import { useState } from 'react';
import { Color, KeyboardSafeView, NavBar, sheet, useBackKey, WebViewKit, useErrand } from '@/components';
import { PaymentFailed } from '@/features/receipts/PaymentFailed';
import { PaymentLoading } from '@/features/receipts/PaymentLoading';
import { isIos } from '@/libraries';
import { AppRouteReset } from '@/navigation/reference';
import { homeRouteOf, type ScreenProps } from '@/navigation/routes';
import { useAppSelector } from '@/store/hooks';
import { withoutQuery } from '@/utils/addresses';
import { gatewaySource } from '../gateway/addresses';
import { useGateway } from '../gateway/useGateway';
import type { ChannelParams } from '../routeParams';
import { useHeldPage } from '../useHeldPage';

declare module '@/navigation/routes' {
  interface RouteParams {
    PAYMENTDETAIL: Omit<ChannelParams, 'submitOrder'> & { checkoutUrl?: string };
  }
}

export function PaymentDetail({ navigation, route: { params } }: ScreenProps<'PAYMENTDETAIL'>) {
  useErrand(params);
  const home = useAppSelector(state => homeRouteOf(state.profile));
  const redirectUrl = useAppSelector(state => state.order.draft.payment?.redirectUrl);
  const [source] = useState(() => gatewaySource(params?.checkoutUrl, redirectUrl));
  const navigateBack = () => AppRouteReset({ routes: [{ name: home }] });
  const { view, isLocked, onAddress } = useGateway(params?.paymentType ?? '', navigateBack);

  function close() {
    if (!isLocked) navigateBack();
  }
  useHeldPage(navigation, isLocked);
  useBackKey(close);

  if (view === 'failed') return <PaymentFailed onPress={navigateBack} />;
  if (view === 'checking') return <PaymentLoading onPress={navigateBack} />;

  return (
    <KeyboardSafeView testID="screen-PaymentDetail" style={styles.page}>
      {isIos && <NavBar onPressRight={isLocked ? null : close} />}
      <WebViewKit
        source={source}
        scalesPageToFit
        androidLayerType="software"
        // A query may name the addresses for "success" and "cancel" long before anybody has paid.
        onNavigationStateChange={({ url, isRequest }) => onAddress(isRequest ? withoutQuery(url) : url)}
      />
    </KeyboardSafeView>
  );
}

const styles = sheet({ page: { backgroundColor: Color.white } });
