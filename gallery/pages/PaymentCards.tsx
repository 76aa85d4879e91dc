/*
 * Collects the cards of the payment flow: methods, wallets, linked accounts, totals, the sectioned
 * method list and vouchers. Three pages are exported, and each keeps its own choice in local
 * state, so a tap on one has no effect on the others. Small builders turn a name and a picture
 * into the props or records the cards expect, and a tap reports a method type that is stored and
 * handed back as the selection. Voucher samples are static and reuse the same elements in several
 * frames.
 */
import { Asset } from 'expo-asset';
import { useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { Color, Icon, Image, sheet, Text, type PictureKey } from '@/components';
import { ImageRegistry } from '@/components/theme/pictures';
import { CardComponent } from '@/features/payment/views/CardComponent';
import { CardLinkPayment } from '@/features/payment/views/CardLinkPayment';
import { CardVoucherScooped } from '@/features/payment/views/CardVoucherScooped';
import { PaymentListItem } from '@/features/receipts/PaymentListItem';
import { CardEwallet } from '@/spare/payment/CardEwallet';
import { CardPayment } from '@/spare/payment/CardPayment';
import { PaymentList } from '@/spare/payment/PaymentList';
import { SectionTotalPrice } from '@/spare/payment/SectionTotalPrice';
import { renewal } from '../paymentSamples';
import { Specimen } from '../Specimen';

/**
 * Sets the cards on a grey ground with even gaps. The specimen is bare because the padding comes
 * from here.
 */
const Page = ({ title, children }: { title: string; children: ReactNode }) => (
  <Specimen bare title={title}>
    <View style={styles.page}>{children}</View>
  </Specimen>
);

/**
 * Builds a bank record in the shape the payment lists read. The bundled picture is resolved to an
 * address string, so it can stand where a remote image address is expected. Maintenance changes
 * both the flag and the short text: BNI below gets "Lagi ada perbaikan", the others "Dicek
 * otomatis".
 */
const bank = (name: string, type: string, picture: PictureKey, is_maintenance = false) => ({
  name,
  type,
  is_maintenance,
  url: `/pay/${type}`,
  image: Asset.fromModule(ImageRegistry[picture]).uri,
  short_description: is_maintenance ? 'Lagi ada perbaikan' : 'Dicek otomatis',
  description: `<p>Bayar lewat ATM atau aplikasi ${name} dalam 24 jam.</p>`,
});

/**
 * Props written after a spread win, so GoPay stays selected whatever the state says, while the
 * other method cards follow it. The last method card gets no props at all, which is its loading
 * form.
 */
export function PaymentCards() {
  // One value covers single methods and banks inside the group. It starts on a bank, so none of
  // the cards built by the helper below matches at first; the group receives the value through its
  // order payment and marks the bank itself.
  const [type, setType] = useState<string | undefined>('vabca');
  const [isExpand, setExpand] = useState(true);
  const [isDetail, setDetail] = useState(false);
  // Ties a card to the shared choice: it is selected when its value equals the stored type, and
  // pressing it stores that value. For "ovo" the address becomes /pay/ovo. It closes over the
  // state, so it has to stay inside the component.
  const method = (value: string, title: string) => ({
    value,
    title,
    url: `/pay/${value}`,
    isSelected: type === value,
    onPress: () => setType(value),
  });
  // All three wallet samples spread this one object, so choosing one passes the selected flag to
  // all three.
  const dana = { ...method('dana', 'DANA'), image: 'dana', description: 'Saldo DANA kamu langsung terpotong.' };

  return (
    <>
      <Page title="Methods: chosen, with credit, a group, under maintenance, loading">
        <CardPayment
          {...method('gopay', 'GoPay')}
          isSelected
          image="gopay"
          shortDesc="Cashback 10%"
          description="<p>Kamu akan diarahkan ke aplikasi Gojek buat menyelesaikan pembayaran.</p>"
        />
        <CardPayment {...method('pulsa', 'Pulsa')} image="img-auth-kelvo" credits={125_000} isShowCreditCaption />
        <CardPayment
          url="va"
          value="va"
          title="button.payment.virtualAccount"
          image="kv-virtual-account"
          isExpand={isExpand}
          listItem={[
            bank('BCA', 'vabca', 'img-va-bca'),
            bank('Mandiri', 'vamandiri', 'img-va-mandiri'),
            bank('BNI', 'vabni', 'img-va-bni', true),
          ]}
          orderPayment={{ type }}
          onPress={() => setExpand(!isExpand)}
          onPressItem={chosen => setType(chosen.type)}
        />
        <CardPayment {...method('ovo', 'OVO')} image="ovo" shortDesc="Lagi ada perbaikan" isMaintenance />
        <CardPayment />
      </Page>
      <Page title="Wallets: with a balance, loading, to link again">
        <CardEwallet {...dana} credits={1_248_500} isShowCreditCaption />
        <CardEwallet {...dana} isLoadingBalance />
        <CardEwallet {...dana} isError shortDesc="Perlu dihubungkan ulang" />
      </Page>
      <Page title="Linked wallets">
        <CardLinkPayment title="DANA" image="dana" verified preferred withBalance balance={248_500} />
        <CardLinkPayment title="DANA" image="dana" verified />
        <CardLinkPayment title="DANA" image="dana" isNeedRelink />
        <CardLinkPayment title="DANA" image="dana" isLoading />
        <CardLinkPayment title="LinkAja" image="payment-link-aja" />
      </Page>
      <Page title="Total">
        <SectionTotalPrice
          isDetail={isDetail}
          orderDraft={{ price: { bundle: 115_000, credits: 10_000 } }}
          onPressSummary={() => setDetail(!isDetail)}
        />
        <View>
          <PaymentListItem isTranslate={false} name="Kelvo Bulanan 50 GB dengan bonus kuota malam" price={115_000} />
          <PaymentListItem name="title.credits" price={10_000} />
        </View>
      </Page>
    </>
  );
}

/**
 * The prefix is spelled like the type the list entry gets from its lowercased name, "dana"; keep
 * the two alike.
 */
const linkedDana = { name: 'DANA', prefix: 'dana', verified: true, balance: 248_500 };

/**
 * Feeds the whole sectioned list from one component, including a section with no methods, and
 * handles choice, group toggle and voucher here. The list receives all of these as props, so each
 * callback has to update state for the screen to change.
 */
export function MethodList() {
  // May become undefined, as the list can report a selection without a method; the chosen flag
  // then turns false.
  const [type, setType] = useState<string | undefined>('dana');
  const [isOpen, setOpen] = useState(false);
  // Removing the voucher passes null for it, and pressing the voucher row puts the same sample
  // back.
  const [hasVoucher, setHasVoucher] = useState(true);
  // Passed to the list twice, inside the online section and as the separate bank list, so both
  // places show the same banks.
  const va = [bank('BCA', 'vabca', 'img-va-bca'), bank('BNI', 'vabni', 'img-va-bni', true)];
  // Reuses the bank record and then overrides its description, which has to come after the spread.
  // The name in lower case becomes the type: "GoPay" gives "gopay" and /pay/gopay.
  const method = (name: string, picture: PictureKey) => ({
    ...bank(name, name.toLowerCase(), picture),
    description: '<p>Saldo kamu langsung terpotong.</p>',
  });

  return (
    <Specimen bare title="The methods in sections, with a voucher">
      <PaymentList
        isVodazo
        list={{
          pay_with_credits: { title: 'Bayar Pakai Pulsa', list: [method('Pulsa', 'img-auth-kelvo')] },
          pay_with_cash: { title: 'Bayar Tunai', list: [] },
          online_payment: {
            title: 'Pembayaran Online',
            list: [
              { ...method('DANA', 'dana'), ewalletState: linkedDana },
              method('GoPay', 'gopay'),
              { virtual_acc_list: va },
            ],
          },
        }}
        paymentList={{ va }}
        credits={125_000}
        order={{ voucher: hasVoucher ? { data: { title: 'Diskon Gajian 10%', category: 'Paket' } } : null }}
        orderDetail={renewal}
        orderPayment={{ type }}
        isPressed={{ va: isOpen }}
        isChosenPayment={!!type}
        onSelectPayment={chosen => setType(chosen?.type)}
        onPressToggleVAButton={() => setOpen(!isOpen)}
        handlePressVoucher={() => setHasVoucher(true)}
        onPressDeleteVoucher={() => setHasVoucher(false)}
      />
    </Specimen>
  );
}

export function VoucherCards() {
  // The const assertion keeps the picture name as a literal type. Widened to a string, it would no
  // longer fit a prop that accepts only known picture names.
  const voucher = {
    image: 'img-popup-get-voucher-promo',
    topText: 'Makanan',
    title: 'Diskon 30% Kopi Senja',
    bottomText: 'reward.voucher.expired',
    bottomTextProps: { translate: true, params: { expiredDate: '31 Jan' } },
  } as const;
  // An element is only a description, so it can appear in both tickets; each place mounts its own
  // image.
  const picture = <Image source="img-popup-get-voucher-promo" style={styles.picture} />;
  const words = (
    <View style={styles.words}>
      <Text translate={false} bold>
        Potongan Rp 10.000
      </Text>
      <Text caption md text="reward.voucher.expired" params={{ expiredDate: '31 Jan' }} />
    </View>
  );

  // The last ticket stands outside the grey page wrapper, so that its checkout form is seen on the
  // plain specimen ground.
  return (
    <>
      <Page title="Vouchers: open, used, sold out, and an option">
        <CardComponent {...voucher} />
        <CardComponent {...voucher} isUsed />
        <CardComponent {...voucher} isEmpty arrow={false} />
        <CardComponent
          titleTranslate
          title="text.insertVoucher"
          customImage={<Image contentIcon source="kv-promo-voucher" style={styles.icon} />}
          customIcon={<Icon name="kv-plus" />}
        />
      </Page>
      <Page title="Tickets: applied, sold out">
        <CardVoucherScooped imgChildren={picture}>{words}</CardVoucherScooped>
        <CardVoucherScooped isStockEmpty thickness={2} imgChildren={picture}>
          {words}
        </CardVoucherScooped>
      </Page>
      <Specimen title="On the checkout's white">
        <CardVoucherScooped
          isNewCheckout
          disabled={false}
          imgChildren={<Image contentIcon source="kv-rewards" style={styles.icon} />}
        >
          <Text bold text="text.insertVoucher" style={styles.words} />
        </CardVoucherScooped>
      </Specimen>
    </>
  );
}

/**
 * The words style serves both the ticket text block and the single line in the checkout sample, so
 * a change to its padding moves both.
 */
const styles = sheet({
  page: { gap: 12, padding: 16, backgroundColor: Color.grey15 },
  picture: { width: 80, height: 76 },
  icon: { width: 40, height: 40, margin: 16 },
  words: { gap: 4, paddingHorizontal: 20 },
});
