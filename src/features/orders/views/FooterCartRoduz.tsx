import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Color, Image, moderateScale, sheet, Text } from '@/components';
import type { BundleMap } from '@/store/catalogueRecords';
import { useLanguage } from '@/store/hooks';
import type { FlashSaleItem } from '@/store/slices/flashsale';
import type { OrderDetail, OrderPrice } from '@/store/slices/order';
import type { ReferralContent } from '@/store/slices/referral';
import type { PaymentVoucher } from '@/store/slices/voucher';
import { ADDON, CREDIT, PACKAGE, PACKAGE_BYO } from '@/utils/constants/orders';
import { isEmpty } from '@/utils/values';
import { wholeAmount } from '../amounts';
import { countChosen, totalOfPositive, type Chosen } from '../basket/basketLines';
import { itemsOfType } from '../basket/orderLines';
import { CartBar, FooterBanner, PinnedFooter } from './footerParts';

interface Props extends Chosen {
  isPayment?: boolean;
  isDelivery?: boolean;
  isDisabled?: boolean;
  /** For an order that could not be loaded. */
  onRetry?: () => unknown;
  orderDetail?: OrderDetail | null;
  /** The draft's, for the packages; toppings and credit are priced by the cart. */
  orderPrice?: OrderPrice | null;
  bundleData?: BundleMap;
  packageDataFS?: Record<string, FlashSaleItem>;
  orderVoucher?: PaymentVoucher | null;
  /** The pending code is for an order that has not been made yet. */
  referral?: { code?: string; cmsContent?: ReferralContent | null } | null;
  onPress?: () => unknown;
  onPressCart?: () => unknown;
}

const boughtItems = ({ orderDetail }: Props) => itemsOfType(orderDetail, PACKAGE, PACKAGE_BYO, CREDIT, ADDON);

function runningTotal(props: Props) {
  const { orderDetail, orderPrice, cart } = props;
  if (props.isPayment) return orderDetail ? wholeAmount(orderDetail.payment_amount) : undefined;
  if (!isEmpty(orderDetail)) return boughtItems(props).reduce((total, item) => total + wholeAmount(item.plan_price), 0);
  if (props.isDelivery) return undefined;
  const addons = (cart?.price?.addon ?? 0) + (cart?.price?.addonFS ?? 0);
  return totalOfPositive([addons, orderPrice?.bundle, orderPrice?.bundleFS, cart?.price?.credits]);
}

function countItems(props: Props) {
  if (!isEmpty(props.orderDetail)) return boughtItems(props).length;
  return props.isPayment || props.isDelivery ? undefined : countChosen(props);
}

const getPackageName = ({ selectedBundle, bundleData, bundleFS, packageDataFS }: Props) =>
  [
    ...Object.keys(selectedBundle ?? {}).map(key => bundleData?.[key]),
    ...Object.keys(bundleFS ?? {}).map(key => packageDataFS?.[key]),
  ]
    .filter(Boolean)
    .at(-1)?.title;

export function FooterCartRoduz(props: Props) {
  const { isDisabled, onRetry, onPress, onPressCart } = props;
  const isPlain = !props.isPayment && !props.isDelivery;

  return (
    <PinnedFooter>
      <Perk {...props} />
      <CartBar
        total={runningTotal(props)}
        count={countItems(props)}
        caption={isPlain ? getPackageName(props) : undefined}
        buttonName="CheckOutBtn"
        buttonTitle={isPlain ? 'roduz.addon.continue' : 'button.continueNext'}
        {...{ isDisabled, onRetry, onPress, onPressCart }}
      />
    </PinnedFooter>
  );
}

function Perk({ isPayment, orderDetail, orderVoucher, referral }: Props) {
  const language = useLanguage();

  if (orderVoucher?.title && orderVoucher.voucher_code) {
    return (
      <RewardBanner>
        <Text caption md text="roduz.payment.voucher_promo" />
        <Text translate={false} caption md bold>
          {orderVoucher.title}
        </Text>
      </RewardBanner>
    );
  }
  const code = isPayment ? orderDetail?.referral_code : referral?.code;
  if (!code || !referral?.cmsContent) return null;
  return (
    <RewardBanner>
      <Text translate={false} caption md bold>
        {referral.cmsContent[`footer_roduz_text_${language}`]?.trim()}
      </Text>{' '}
      <Text translate={false} caption md bold color={Color.skyBlue125}>
        {referral.cmsContent.referral_quota_value}
      </Text>
    </RewardBanner>
  );
}

function RewardBanner({ children }: { children: ReactNode }) {
  return (
    <FooterBanner>
      <View style={styles.disc}>
        <Image contentIcon source="kv-rewards" style={styles.icon} />
      </View>
      <Text translate={false} caption md numberOfLines={2}>
        {children}
      </Text>
    </FooterBanner>
  );
}

const styles = sheet({
  disc: { padding: moderateScale(4), borderRadius: moderateScale(14), backgroundColor: Color.white },
  icon: { width: moderateScale(20), height: moderateScale(20) },
});
