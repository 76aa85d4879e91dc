/*
 * Shows the order flow's cart footers, price bar and cart sheets, filled from a handful of order
 * fixtures that agree with one another. A single state names the open sheet. The trigger buttons
 * at the top can open any of them, and some footers open the sheet that matches them through
 * onPressCart. Closing a sheet clears the state, so at most one is visible at a time.
 */
import { useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { Color, sheet } from '@/components';
import { CardPrice } from '@/features/orders/views/CardPrice';
import { FooterCartRoduz } from '@/features/orders/views/FooterCartRoduz';
import { FooterCartVOdazo } from '@/features/orders/views/FooterCartVOdazo';
import { ModalCartRoduz } from '@/features/orders/views/ModalCartRoduz';
import { ModalCartVOdazo } from '@/features/orders/views/ModalCartVOdazo';
import type { OrderDetail, OrderDraft } from '@/store/slices/order';
import { Specimen } from '../Specimen';
import { Triggers } from '../Triggers';

/**
 * The item prices add up to both amounts: 115_000 + 7_000 + 8_000 + 10_000 = 140_000. Change them
 * together, or the sheet's lines won't match its total.
 */
const renewal: OrderDetail = {
  order_id: 'KV-2601-0042',
  msisdn: null,
  shipping_type: null,
  item_amount: 140_000,
  payment_amount: 140_000,
  items: [
    { plan_id: 101, plan_type: 'package', plan_name: 'Kelvo Bulanan 50 GB', plan_price: 115_000 },
    { plan_id: 201, plan_type: 'addon', plan_name: 'Musik 3 GB', plan_price: 7_000 },
    { plan_id: 202, plan_type: 'addon', plan_name: 'Nelpon 100 menit', plan_price: 8_000 },
    { plan_id: 301, plan_type: 'credit', plan_name: '10000', plan_price: 10_000 },
  ],
};

/**
 * Extends the renewal with a number, a delivery and a SIM card. The payment fits the parts:
 * 140_000 for the items, 12_000 for delivery and 10_000 for the card make 162_000, less 14_000 for
 * a tenth off the items, which gives 148_000.
 */
const joining: OrderDetail = {
  ...renewal,
  msisdn: '085157001234',
  payment_amount: 148_000,
  shipping_type: 'jne-reg',
  delivery_cost: 12_000,
  user_simcard_price: 10_000,
  simcard_price: 10_000,
  shipping_receiver_name: 'Sari Wulandari',
  shipping_receiver_number: '081234567890',
  shipping_receiver_address: 'Jl. Tebet Raya 12',
  shipping_receiver_district: 'Tebet',
  shipping_receiver_subdistrict: 'Tebet Timur',
  shipping_receiver_city: 'Jakarta Selatan',
  shipping_receiver_zipcode: '12820',
};

/**
 * The short form that a footer and the 'Join' sheet take; the draft below extends it with the
 * discount's value and type.
 */
const voucher = { title: 'Diskon 10% Awal Bulan', voucher_code: 'AWALBULAN' };

/**
 * Repeats the joining order's figures grouped by kind: the addon sum of 15_000 is the 7_000 and
 * 8_000 of its two add-ons. The logistic type must be a key of the logisticData given to the
 * 'Summary' sheet, or that lookup has no entry to find.
 */
const draft: Partial<OrderDraft> = {
  price: { bundle: 115_000, addon: 15_000, credits: 10_000, logistic: 12_000 },
  phone: { msisdn: '085157001234', sessionId: '' },
  delivery: { logistic: { type: 'jne-reg' } },
  voucher: { data: { ...voucher, discount_value: '10', discount_value_type: '2' } },
};

/**
 * Keyed by plan id, since the selections are maps of the same keys: { 101: true } picks this
 * package. The price equals that of item 101 in the orders above.
 */
const packages = { 101: { id: 101, title: 'Kelvo Bulanan 50 GB', price: 115_000, data: 50, validity: 30 } };

/**
 * Texts come in pairs with an _id and an _en ending, one for each language, while the quota is the
 * same for both.
 */
const referralContent = {
  gimmick_message_id: 'Bonus 5 GB dari temanmu',
  gimmick_message_en: '5 GB on top, from your friend',
  footer_roduz_text_id: 'Bonus referal kamu:',
  footer_roduz_text_en: 'Your referral bonus:',
  referral_quota_value: '5 GB',
};

/**
 * Gives the trigger buttons their names and order, and through 'as const' the type of the open
 * state, so a misspelt name in setOpen fails to compile.
 */
const sheets = ['Basket', 'Empty', 'Renewal', 'Join', 'Summary', 'RenewalSummary'] as const;

/**
 * A grey box of a set height for one footer or bar. The taller examples pass their own height,
 * such as 146 with a referral or a voucher; the rest take 100.
 */
const Stage = ({ height = 100, children }: { height?: number; children: ReactNode }) => (
  <View style={[styles.stage, { height }]}>{children}</View>
);

export function Basket() {
  const [open, setOpen] = useState<(typeof sheets)[number]>();
  // Spread into a sheet, this ties it to its name: with open at 'Join', shown('Join') gives
  // visible true and the others false. Closing needs no name, as there is one state to clear.
  const shown = (name: typeof open) => ({ visible: open === name, onPressClose: () => setOpen(undefined) });
  const gopay = { type: 'gopay' };

  // The sheets stay mounted and are switched by visible. 'RenewalSummary' reuses the draft's price
  // but writes logistic: 0 after the spread, so the 12_000 for delivery gives way to zero for an
  // order that ships nothing. The credit is picked by its value, 10000, and not by its id, 301.
  return (
    <>
      <Triggers title="Sheets" actions={Object.fromEntries(sheets.map(name => [name, () => setOpen(name)]))} />
      <Specimen bare title="Joining: with a referral, for delivery, with a voucher">
        <Stage height={146}>
          <FooterCartRoduz
            selectedBundle={{ 101: true }}
            bundleData={packages}
            orderPrice={{ bundle: 115_000 }}
            referral={{ code: 'SARI24', cmsContent: referralContent }}
            onPressCart={() => setOpen('Basket')}
          />
        </Stage>
        <Stage>
          <FooterCartRoduz isDelivery isDisabled orderDetail={joining} />
        </Stage>
        <Stage height={146}>
          <FooterCartRoduz isPayment orderDetail={joining} orderVoucher={voucher} onPressCart={() => setOpen('Join')} />
        </Stage>
      </Specimen>
      <Specimen bare title="Paying: by wallet, and before a method is chosen">
        <Stage height={134}>
          <FooterCartVOdazo
            isVodazo
            orderDetail={renewal}
            orderPayment={gopay}
            onPressCart={() => setOpen('Renewal')}
          />
        </Stage>
        <Stage>
          <FooterCartVOdazo isVodazo isDisabled orderDetail={{ ...renewal, payment_amount: 1_250_000 }} />
        </Stage>
      </Specimen>
      <Specimen bare title="A shop's price bar: full, loading">
        <Stage>
          <CardPrice showCart totalItem={3} price={{ bundle: 115_000, addon: 15_000 }} />
        </Stage>
        <Stage>
          <CardPrice isRequestNewSIM isLoading />
        </Stage>
      </Specimen>

      <ModalCartRoduz
        {...shown('Basket')}
        packageData={packages}
        selectedPackage={{ 101: true }}
        creditData={{ 10000: { id: 301, product_name: '10000', value: 10_000 } }}
        selectedCredit={{ 10000: true }}
        referralCode="SARI24"
        referralContent={referralContent}
      />
      <ModalCartRoduz {...shown('Empty')} />
      <ModalCartRoduz {...shown('Renewal')} isVOdazo isPayment orderDetail={renewal} orderPayment={gopay} />
      <ModalCartRoduz
        {...shown('Join')}
        isPayment
        orderDetail={{ ...joining, voucher: draft.voucher }}
        orderVoucher={voucher}
      />
      <ModalCartVOdazo
        {...shown('Summary')}
        order={draft}
        orderDetail={joining}
        bonus={{ price: 0, desc_id: 'Kuota 5 GB', desc_en: '5 GB of data' }}
        logisticData={{ 'jne-reg': { title: 'JNE Reguler' } }}
      />
      <ModalCartVOdazo
        {...shown('RenewalSummary')}
        isVodazo
        order={{ price: { ...draft.price, logistic: 0 }, voucher: draft.voucher }}
        orderDetail={renewal}
      />
    </>
  );
}

const styles = sheet({ stage: { backgroundColor: Color.grey15 } });
