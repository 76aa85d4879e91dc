import { useState, type ComponentProps } from 'react';
import { useWhileInFront } from '@/components';
import { ModalSoldOutFlashSale } from '@/features/catalogue/views/ModalSoldOutFlashSale';
import type { KeptExtras } from '@/features/orders/basket/orderLines';
import type { SoldOutItem } from '@/features/orders/orderHelper';
import { FooterCartRoduz } from '@/features/orders/views/FooterCartRoduz';
import { ModalCartRoduz } from '@/features/orders/views/ModalCartRoduz';
import { MethodPage, type MethodPageProps } from '../methods/views/MethodPage';
import { VoucherEntry } from '../methods/views/VoucherEntry';
import { ModalDetailVoucher } from '../views/ModalDetailVoucher';

type Order = Pick<ComponentProps<typeof FooterCartRoduz>, 'orderDetail' | 'orderVoucher' | 'referral'>;

interface Props extends Order {
  methods: Omit<MethodPageProps, 'isJoin'>;
  /** The sold-out sheet is open while there are any. */
  soldOut?: SoldOutItem[];
  isDisableButton: boolean;
  isHideFeatureVoucher: boolean;
  isChangePaymentMethod: boolean;
  validateOrder: () => unknown;
  onPressAddCart: () => unknown;
  onPressSaveCart: (kept: KeptExtras) => unknown;
  navigateToPackage: () => unknown;
  navigateToVoucherPayment: () => unknown;
  onPressRemoveVoucher: () => unknown;
  onPressEdit: (group: 'bundleFS' | 'addonFS') => unknown;
  validateItemFlashSale: () => unknown;
  onPressSoldOutFlashSale: () => unknown;
}

export function ViewChoosePayment(props: Props) {
  const { methods, orderDetail, orderVoucher } = props;
  const [openSheet, setOpenSheet] = useState<'cart' | 'voucher'>();
  const close = () => setOpenSheet(undefined);
  const whileInFront = useWhileInFront();
  const leaveFor = (open: () => unknown) =>
    whileInFront(() => {
      close();
      open();
    });

  return (
    <MethodPage
      {...methods}
      isJoin
      header={
        !props.isHideFeatureVoucher && (
          <VoucherEntry
            voucher={orderVoucher}
            onPressAdd={() => props.navigateToVoucherPayment()}
            onPressRemove={props.onPressRemoveVoucher}
            onPressTerms={() => setOpenSheet('voucher')}
          />
        )
      }
    >
      <FooterCartRoduz
        isPayment
        orderDetail={orderDetail}
        orderVoucher={orderVoucher}
        referral={props.referral}
        isDisabled={props.isDisableButton}
        onPress={props.validateOrder}
        onPressCart={() => setOpenSheet('cart')}
      />
      <ModalSoldOutFlashSale
        visible={!!props.soldOut}
        listSelectedItem={props.soldOut}
        onPressEdit={props.onPressEdit}
        onPressButton={props.validateItemFlashSale}
        onRequestClose={props.onPressSoldOutFlashSale}
      />
      <ModalCartRoduz
        isPayment
        visible={openSheet === 'cart'}
        orderDetail={orderDetail}
        orderVoucher={orderVoucher}
        isChangePaymentMethod={props.isChangePaymentMethod}
        onPressClose={close}
        onPressAdd={leaveFor(props.onPressAddCart)}
        onPressSave={props.onPressSaveCart}
        onPressEditPackage={leaveFor(props.navigateToPackage)}
      />
      <ModalDetailVoucher
        isPayment
        voucher={orderVoucher}
        visible={openSheet === 'voucher'}
        onPressClose={close}
        onPressRedeem={close}
      />
    </MethodPage>
  );
}
