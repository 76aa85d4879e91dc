import { Alert } from '@/components';
import { ModalSoldOutFlashSale } from '@/features/catalogue/views/ModalSoldOutFlashSale';
import { earnsKCoin } from '@/features/orders/amounts';
import type { LineKind } from '@/features/orders/basket/basketLines';
import type { SoldOutItem } from '@/features/orders/orderHelper';
import { FooterCartVOdazo } from '@/features/orders/views/FooterCartVOdazo';
import { FooterCheckout } from '@/features/orders/views/FooterCheckout';
import { ModalCartRoduz } from '@/features/orders/views/ModalCartRoduz';
import { ModalCartVOdazo } from '@/features/orders/views/ModalCartVOdazo';
import type { SummaryListProps, SummarySection } from '@/features/orders/views/SummaryList';
import type { OrderDraft, OrderPayment } from '@/store/slices/order';
import type { PaymentVoucher } from '@/store/slices/voucher';
import { getStatusRequestGift, getStatusRoduz } from '@/utils/orderStatus';
import { ModalDetailVoucher } from '../../views/ModalDetailVoucher';
import { MethodPage, type MethodPageProps } from './MethodPage';
import { VoucherEntry } from './VoucherEntry';

export type EditedGroup = SummarySection | 'bundleFS' | 'addonFS';

type Summary = Pick<
  SummaryListProps,
  'orderDetail' | 'bonus' | 'logisticData' | 'isGift' | 'isOrderRequestSim' | 'isChangePaymentMethod'
>;

export interface PaymentViewProps extends Omit<MethodPageProps, 'isJoin' | 'chosenType'>, Summary {
  order: OrderDraft;
  orderPayment?: OrderPayment | null;
  orderVoucher?: PaymentVoucher | null;
  flashsaleModal?: { visible: boolean; packages: SoldOutItem[] };
  isCartVisible?: boolean;
  modalDetailVoucher?: boolean;
  isDisableButton?: boolean;
  isNewCheckOut?: boolean;
  /** The busy mark of the checkout's footer. */
  isLoading?: boolean;
  isItemSoldout?: boolean;
  isHideFeatureVoucher?: boolean;
  validateOrder?: () => unknown;
  onPressCart?: () => unknown;
  onPressEdit?: (group?: EditedGroup) => unknown;
  /** A credit's key is its price. Without it the order cannot be edited. */
  onRemoveItem?: (kind: LineKind, key: string) => unknown;
  onPressRemoveVoucher?: () => unknown;
  navigateToVoucherPayment?: () => unknown;
  onPressModalDetailVoucher?: () => unknown;
  onGoBackCheckout?: () => unknown;
  validateItemFlashSale?: () => unknown;
  onPressSoldOutFlashSale?: () => unknown;
}

export function PaymentView(props: PaymentViewProps) {
  const { orderDetail, orderPayment, orderVoucher, onPressModalDetailVoucher } = props;
  const isRenewal = !getStatusRoduz(orderDetail);
  const footer = {
    orderDetail,
    isDisabled: !orderPayment?.type || props.isDisableButton,
    onPress: () => props.validateOrder?.(),
  };

  return (
    <MethodPage
      data={props.data}
      expand={props.expand}
      balance={props.balance}
      chosenType={orderPayment?.type}
      isLoadingPayment={props.isLoadingPayment}
      hasDockedFooter={props.isNewCheckOut}
      hasFailed={props.hasFailed}
      onRefresh={props.onRefresh}
      onPressBack={props.onPressBack}
      onPressExpend={props.onPressExpend}
      onSelectPayment={props.onSelectPayment}
      onSelectErrorEwallet={props.onSelectErrorEwallet}
      header={
        <>
          {props.isItemSoldout && (
            <Alert
              iconLeft="kv-error-circle"
              title="nontelco.soldOut.title"
              button="nontelco.soldOut.cta"
              onPressButton={() => props.onGoBackCheckout?.()}
            />
          )}
          {!props.isHideFeatureVoucher && (
            <VoucherEntry
              voucher={orderDetail && orderVoucher?.voucher_code ? orderVoucher : null}
              onPressAdd={props.navigateToVoucherPayment}
              onPressRemove={props.onPressRemoveVoucher}
              onPressTerms={onPressModalDetailVoucher}
            />
          )}
        </>
      }
    >
      {props.isNewCheckOut ? (
        <FooterCheckout
          {...footer}
          isLoading={props.isLoading}
          kCoinShow={isRenewal && earnsKCoin(orderPayment?.type)}
        />
      ) : (
        <FooterCartVOdazo
          {...footer}
          orderPayment={orderPayment}
          isVodazo={isRenewal}
          onPressCart={props.onPressCart}
        />
      )}
      <ModalSoldOutFlashSale
        isVodazo
        visible={props.flashsaleModal?.visible}
        listSelectedItem={props.flashsaleModal?.packages}
        onPressEdit={props.onPressEdit}
        onPressButton={props.validateItemFlashSale}
        onRequestClose={props.onPressSoldOutFlashSale}
      />
      <OrderSheet {...props} />
      <ModalDetailVoucher
        isPayment
        voucher={orderVoucher}
        visible={props.modalDetailVoucher}
        onPressClose={onPressModalDetailVoucher}
        onPressRedeem={onPressModalDetailVoucher}
      />
    </MethodPage>
  );
}

/** The names mislead: `ModalCartVOdazo` shows the order of somebody who joins, and `ModalCartRoduz` any other. */
function OrderSheet(props: PaymentViewProps) {
  const { orderDetail, isChangePaymentMethod } = props;
  const common = { visible: props.isCartVisible, orderDetail, isChangePaymentMethod, onPressClose: props.onPressCart };
  const remove = (kind: LineKind) => (key: string | number) => props.onRemoveItem?.(kind, String(key));

  return getStatusRoduz(orderDetail) ? (
    <ModalCartVOdazo
      {...common}
      order={props.order}
      bonus={props.bonus}
      logisticData={props.logisticData}
      isGift={props.isGift}
      isRequestGIft={getStatusRequestGift(orderDetail)}
      isOrderRequestSim={props.isOrderRequestSim}
      onPressEdit={props.onPressEdit}
      onPressRemovePackage={remove('package')}
      onPressRemoveAddon={remove('addon')}
      onPressRemoveCredits={remove('credit')}
    />
  ) : (
    <ModalCartRoduz
      {...common}
      isVOdazo
      isReadOnly={!props.onRemoveItem}
      isPayment
      orderPayment={props.orderPayment}
      orderVoucher={props.orderVoucher}
      onPressAdd={() => props.onPressEdit?.()}
      onPressEditPackage={item => remove('package')(item.plan_id)}
      onPressRemoveNonTelco={item => remove('nontelco')(item.plan_id)}
      onPressRemoveAddOn={remove('addon')}
      onPressRemoveCredit={remove('credit')}
    />
  );
}
