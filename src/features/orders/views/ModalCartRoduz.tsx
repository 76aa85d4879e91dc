/*
 * Shows a basket as a sheet, with a continue button or, under `isPayment`, with a price summary.
 * Lines come from two sources: `useSheetEditing` gives those of an order and `basketLines` those
 * of the current selection, and order lines take precedence in the list and in the total. Steps
 * that open the package or add-on pages pass through `afterSaving`, which saves first where
 * `onPressSave` is given. The total is computed once per render and feeds both the head and the
 * summary.
 */
import { useState } from 'react';
import { View } from 'react-native';
import {
  Button,
  Color,
  FONTS,
  Icon,
  Image,
  METRICS,
  moderateScale,
  Number,
  Pressable,
  scaledSize,
  ScrollView,
  sheet,
  Text,
} from '@/components';
import { transformText } from '@/languages/languageHelper';
import { useLanguage } from '@/store/hooks';
import type { OrderDetail, OrderDetailItem, OrderPayment, OrderPrice } from '@/store/slices/order';
import type { ReferralContent } from '@/store/slices/referral';
import type { PaymentVoucher } from '@/store/slices/voucher';
import {
  getStatusAutoRenewal,
  getStatusOrderDetailGift,
  getStatusRequestGift,
  getStatusRoduz,
} from '@/utils/orderStatus';
import { isEmpty } from '@/utils/values';
import { amountWithoutVoucher, discountWithout, earnsKCoin, kCoinOf, wholeAmount } from '../amounts';
import {
  basketLines,
  hasSelection,
  LINE_KINDS,
  totalOfLines,
  totalOfPositive,
  type Basket,
  type BasketLine,
} from '../basket/basketLines';
import { deliveryCostOf, orderLines, type KeptExtras, type OrderLine } from '../basket/orderLines';
import { useSheetEditing } from '../basket/useSheetEditing';
import { chargedBonus } from '../rebuiltDraft';
import { BasketSheet, basketStyles, BasketTotal, Panel, Rule } from './basketParts';
import { BasketPriceSummary } from './BasketPriceSummary';
import { CardItemCart, CartSection } from './CardItemCart';

interface Props extends Basket {
  visible?: boolean;
  /** A price summary takes the place of the continue button. */
  isPayment?: boolean;
  /** A renewal. Left out, the order tells. */
  isVOdazo?: boolean;
  isChangePaymentMethod?: boolean;
  isReadOnly?: boolean;
  orderDetail?: OrderDetail | null;
  orderVoucher?: PaymentVoucher | null;
  orderPayment?: OrderPayment | null;
  orderPrice?: OrderPrice | null;
  referralCode?: string;
  referralContent?: ReferralContent | null;
  onPress?: () => unknown;
  onPressAdd?: () => unknown;
  onPressClose?: () => unknown;
  /** For a line of the basket; a shop dispatches `removeCartLine`. The others are for lines of the order. */
  onRemoveLine?: (line: BasketLine) => unknown;
  onPressSave?: (kept: KeptExtras) => unknown;
  onPressEditPackage?: (item: OrderDetailItem) => unknown;
  onPressRemoveNonTelco?: (item: OrderDetailItem) => unknown;
  onPressRemoveAddOn?: (planId: OrderDetailItem['plan_id']) => unknown;
  onPressRemoveCredit?: (price: number) => unknown;
}

export function ModalCartRoduz(props: Props) {
  const { visible = false, isPayment = false, isChangePaymentMethod, orderDetail, onPressClose } = props;
  const language = useLanguage();
  const editing = useSheetEditing({ visible, orderDetail, onPressSave: props.onPressSave });
  // Tests the prop itself, not the derived `isRenewal` below, so a renewal merely inferred from
  // the order opens unfolded.
  const opensCollapsed = isPayment && props.isVOdazo === true;
  const [folding, setFolding] = useState({ visible, isCollapsed: opensCollapsed });
  // Sets state during render, which React allows for a component's own state; storing the new
  // `visible` makes the condition false on the next pass and ends the loop. Opening starts from
  // `opensCollapsed` again, while closing keeps the fold as it was, so the content does not jump
  // as the sheet goes away.
  if (folding.visible !== visible) setFolding({ visible, isCollapsed: visible ? opensCollapsed : folding.isCollapsed });
  const { isCollapsed } = folding;

  // An explicit `false` wins over the order, because `??` falls through on null and undefined
  // alone. An undefined order counts as none here, while null is still handed to `getStatusRoduz`.
  const isRenewal = props.isVOdazo ?? (orderDetail !== undefined && !getStatusRoduz(orderDetail));
  const isFixed = props.isReadOnly || getStatusAutoRenewal(orderDetail) || getStatusOrderDetailGift(orderDetail);
  // A renewal may be edited unless it is fixed. Another basket needs the payment view and no
  // change of payment method, so a shop basket gets no edit link.
  const canEdit = isRenewal ? !isFixed : isPayment && !isChangePaymentMethod;
  const canAdd = !isFixed && !getStatusRequestGift(orderDetail) && !isChangePaymentMethod;
  const chosen = basketLines(props, language);
  // Covers both sources. It enables the continue button, and after a save it decides whether the
  // sheet stays: with no line left, `onPressClose` is called.
  const hasLines = editing.lines.length > 0 || hasSelection(props);

  const held = orderLines(orderDetail);
  // A SIM request and a reward have items of kinds that no section lists.
  const unlisted = isPayment && held.length === 0 ? (orderDetail?.items ?? []) : [];

  // Picks one source for the total: an order with unlisted items, then the selection or the order
  // price when no order line is left, then the order's own lines. For lines of 50,000 and 25,000,
  // a charged bonus of 5,000, a SIM price of 10,000 and delivery of 9,000, the payment view gives
  // 99,000 and the plain basket 80,000.
  function getPrice() {
    if (orderDetail && unlisted.length > 0) return amountWithoutVoucher(orderDetail);
    // With no order line left, `hasLines` can be true through the selection alone, so `chosen`
    // holds the lines to add up.
    if (editing.lines.length === 0) return hasLines ? totalOfLines(chosen) : totalOfPositive(props.orderPrice);
    const fees = wholeAmount(orderDetail?.user_simcard_price) + deliveryCostOf(orderDetail);
    return totalOfLines(editing.lines) + chargedBonus(orderDetail) + (isPayment ? fees : 0);
  }

  /** The pages of packages and add-ons begin with the order as it is held, which would bring back what was removed. */
  const afterSaving = (open: () => unknown) =>
    props.onPressSave ? editing.save(isSaved => isSaved && open()) : open();

  // Treats a press by kind. A package is exchanged on another page, so saving comes first; a
  // non-telco item is left to the caller; an add-on or credit is removed here and then reported,
  // the add-on by `plan_id` and the credit by `plan_price`.
  function pressOrdered(line: OrderLine) {
    if (line.kind === 'package') return afterSaving(() => props.onPressEditPackage?.(line.item));
    if (line.kind === 'nontelco') return props.onPressRemoveNonTelco?.(line.item);
    editing.remove(line);
    if (line.kind === 'addon') props.onPressRemoveAddOn?.(line.item.plan_id);
    else props.onPressRemoveCredit?.(line.item.plan_price);
  }

  const total = getPrice();
  // If the order held 75,000 and 50,000 remains, 25,000 goes to `discountWithout`, so the discount
  // takes account of what was removed.
  const removed = totalOfLines(held) - totalOfLines(editing.lines);
  // `LINE_KINDS` fixes the order of the sections. Each kind is decided alone: lines of the order
  // displace selected ones of the same kind, and the press handler changes with the source, since
  // `pressOrdered` needs an order item and `onRemoveLine` a basket line.
  const sections = LINE_KINDS.map(kind => {
    const look = { type: kind, isEdit: editing.isEdit, isVOdazo: isRenewal };
    const ordered = editing.lines.filter(line => line.kind === kind);
    return ordered.length > 0 ? (
      <CardItemCart key={kind} {...look} lines={ordered} onPress={pressOrdered} />
    ) : (
      <CardItemCart
        key={kind}
        {...look}
        lines={chosen.filter(line => line.kind === kind)}
        onPress={props.onRemoveLine}
      />
    );
  });

  return (
    <BasketSheet
      visible={visible}
      title={isEmpty(orderDetail) ? 'roduz.basket.navbar' : 'roduz.basket.navbarPayment'}
      onPressClose={onPressClose}
    >
      <BasketTotal label="roduz.basket.total" total={total}>
        {isPayment && (
          <Pressable
            name="BasketToggle"
            accessibilityLabel={transformText('roduz.basket.detail', language)}
            aria-expanded={!isCollapsed}
            onPress={() => setFolding({ visible, isCollapsed: !isCollapsed })}
            style={styles.toggle}
          >
            <Icon name={isCollapsed ? 'kv-arrow-down' : 'kv-arrow-up'} size={FONTS.size.XL} color={Color.white} />
          </Pressable>
        )}
      </BasketTotal>
      {isRenewal && earnsKCoin(props.orderPayment?.type) && <KCoinEstimate amount={orderDetail?.payment_amount} />}
      <ScrollView style={styles.fill} contentContainerStyle={basketStyles.cards}>
        {!isCollapsed && (
          <Panel>
            <View style={styles.row}>
              <Image contentIcon source="kv-tnc" style={styles.icon} />
              <Text md bold text="roduz.basket.detail" style={styles.fill} />
              {canEdit && (
                <Pressable
                  onPress={editing.isEdit ? () => editing.save(() => hasLines || onPressClose?.()) : editing.start}
                >
                  <Text
                    bold
                    color={Color.skyBlue125}
                    text={editing.isEdit ? 'roduz.basket.save' : 'roduz.basket.change'}
                  />
                </Pressable>
              )}
            </View>
            <Rule />
            {sections}
            {unlisted.map(({ plan_name }, index) => (
              <Text key={index} translate={false} style={styles.perk}>
                {plan_name}
              </Text>
            ))}
            <Perk {...props} />
            {canAdd && hasLines && <Rule />}
            {canAdd && (
              <Pressable
                hitSlop={0}
                onPress={() => afterSaving(() => props.onPressAdd?.())}
                style={[styles.row, styles.add]}
              >
                <Icon name="kv-plus" color={Color.skyBlue125} />
                <Text bold color={Color.skyBlue125} text="roduz.basket.footer" />
              </Pressable>
            )}
          </Panel>
        )}
        {isPayment && (
          <BasketPriceSummary
            total={total}
            discount={orderDetail ? discountWithout(removed, orderDetail) : 0}
            order={isRenewal && !deliveryCostOf(orderDetail) ? null : orderDetail}
          />
        )}
      </ScrollView>
      {!isPayment && (
        <Button
          name="BasketContinue"
          title="roduz.basket.continue"
          disabled={!hasLines}
          onPress={() => props.onPress?.()}
          style={styles.continue}
        />
      )}
    </BasketSheet>
  );
}

function KCoinEstimate({ amount }: { amount?: number }) {
  return (
    <View style={[styles.row, styles.kCoin]}>
      <Text color={Color.grey100} text="roduz.basket.kCoinAmount" style={styles.fill} />
      <Image contentIcon source="kv-earn-reward" style={styles.coin} />
      <Text translate={false} md bold>{`+${kCoinOf(amount)}`}</Text>
    </View>
  );
}

/**
 * Names the voucher and the referral bonus, or renders nothing when there is neither. With a
 * voucher, the referral section needs a charged bonus: at 0 just the voucher appears, at 5,000
 * both do. Without a voucher the referral text appears even at 0, with no amount beside it.
 */
function Perk({ orderDetail, orderVoucher, referralCode, referralContent }: Props) {
  const language = useLanguage();
  const hasVoucher = !isEmpty(orderDetail) && !!orderVoucher?.voucher_code;
  const hasBonus = !!orderDetail?.referral_code && !isEmpty(orderDetail.bonus_detail);
  if (!hasVoucher && !hasBonus && !(referralCode && referralContent)) return null;

  // The order's own bonus text goes before the referral content. Both keys are built from the
  // language, so a language of `en` would read `desc_en` or `gimmick_message_en`.
  const bonus = hasBonus
    ? orderDetail?.bonus_detail?.[`desc_${language}`]
    : referralContent?.[`gimmick_message_${language}`];
  const price = chargedBonus(orderDetail);
  return (
    <>
      {hasVoucher && (
        <CartSection title="roduz.basket.voucher">
          <Text translate={false} style={styles.perk}>
            {orderVoucher?.title}
          </Text>
        </CartSection>
      )}
      {(!hasVoucher || price > 0) && (
        <CartSection title="roduz.basket.referral">
          <View style={styles.row}>
            <Text translate={false} style={[styles.perk, styles.fill]}>
              {bonus}
            </Text>
            {price > 0 && <Number currency bold value={price} textProps={{ md: false }} />}
          </View>
        </CartSection>
      )}
    </>
  );
}

const styles = sheet({
  fill: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: METRICS.gutter.xs, minHeight: moderateScale(44) },
  toggle: {
    ...scaledSize(30),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: moderateScale(15),
    backgroundColor: Color.skyBlue100,
  },
  icon: scaledSize(30),
  coin: scaledSize(20),
  kCoin: { marginHorizontal: METRICS.gutter.s, borderTopWidth: 1, borderTopColor: Color.grey25 },
  perk: { paddingVertical: moderateScale(10) },
  add: { justifyContent: 'center' },
  continue: { margin: METRICS.gutter.s, marginTop: METRICS.gutter.xs },
});
