import { View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { Color, NavBar, sheet, useFocus, useScreenCalls, useTimer } from '@/components';
import { ModalSoldOutFlashSale } from '@/features/catalogue/views/ModalSoldOutFlashSale';
import { CardAddAddress } from '@/features/delivery/views/CardAddAddress';
import { PopupDeliveryCourier } from '@/features/delivery/views/PopupDeliveryCourier';
import { VoucherEntry } from '@/features/payment/methods/views/VoucherEntry';
import type { VoucherReturn } from '@/features/payment/routeParams';
import { useHeldPage } from '@/features/payment/useHeldPage';
import { ModalDetailVoucher } from '@/features/payment/views/ModalDetailVoucher';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector, useLanguage } from '@/store/hooks';
import { convertItem, shelvesOf, summaryOf } from '../items';
import { useCheckoutOrder } from '../useCheckoutOrder';
import { useEditing } from '../useEditing';
import { useGoodsDelivery } from '../useGoodsDelivery';
import { usePaying } from '../usePaying';
import { useVoucher } from '../useVoucher';
import { CheckoutFailure, CheckoutSkeleton } from '../views/placeholders';
import { ViewCheckOutPage } from '../views/ViewCheckOutPage';

declare module '@/navigation/routes' {
  interface RouteParams {
    VODAZOCHECKOUT: VoucherReturn & { isEdit?: boolean; isForceDelete?: boolean; transactionFrom?: string };
  }
}

const EDIT_DELAY = 300;

export function VodazoCheckOut({ navigation, route: { params } }: ScreenProps<'VODAZOCHECKOUT'>) {
  const isSet = (name: 'isEdit' | 'isForceDelete') => params?.[name] === true;
  const language = useLanguage();
  const shelves = useAppSelector(shelvesOf, shallowEqual);
  const isSoldout = useAppSelector(state => state.nontelco.reserveStockData.isSoldout);
  const isReserving = useAppSelector(state => state.nontelco.isLoadingReserve);
  const { send } = useScreenCalls();
  const { goBack } = useHeldPage(navigation);
  const leave = () => navigation.isFocused() && goBack();

  const { status, order, method, isMethodPending, refreshMethod, load, submitOrder } = useCheckoutOrder(params);
  const items = (order?.items ?? []).map(item => convertItem(item, shelves, language));
  const editing = useEditing({ items, isSoldout, send, leave });
  const { afterSaving } = editing;
  const delivery = useGoodsDelivery({ navigation, send, afterSaving });
  const voucher = useVoucher({ submitOrder, send, afterSaving });
  const paying = usePaying({ method, refreshMethod, submitOrder, send, leave, onChooseVoucher: voucher.choose });

  const editTimer = useTimer(() => (isSet('isEdit') || isSet('isForceDelete')) && editing.begin());
  function open() {
    editing.discard();
    load(() => editTimer.start(EDIT_DELAY));
  }
  useFocus(open);

  return (
    <View testID="screen-VodazoCheckOut" style={styles.screen}>
      <NavBar title="newCheckout.title" onPressLeft={leave} />
      {status === 'loading' && <CheckoutSkeleton />}
      {status === 'failed' && <CheckoutFailure onPress={open} />}
      {status === 'expired' && <CheckoutFailure isExpired onPress={leave} />}
      {order && (
        <ViewCheckOutPage
          summary={summaryOf(order, items)}
          editing={editing}
          method={method}
          isMethodPending={isMethodPending}
          address={delivery.hasGoods && <CardAddAddress isShowCourier {...delivery.card} />}
          voucher={voucher.isOffered && <VoucherEntry isNewCheckout {...voucher.card} />}
          missing={delivery.missing}
          isSoldout={isSoldout}
          isReserving={isReserving}
          isHeldBack={
            editing.hasChanges || Boolean(delivery.missing) || (delivery.hasGoods && (isSoldout || isReserving))
          }
          onPressChange={paying.changeMethod}
          onPressSubmit={() => paying.pay(order.payment_amount)}
        />
      )}
      <ModalDetailVoucher {...voucher.detail} />
      <ModalSoldOutFlashSale {...paying.soldOutSheet} />
      <PopupDeliveryCourier title="popup.desc.deliveryOption" {...delivery.sheet} />
    </View>
  );
}

const styles = sheet({ screen: { flex: 1, backgroundColor: Color.white } });
