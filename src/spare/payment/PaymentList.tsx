/*
 * Lays out the payment step: voucher row, methods in sections, a coin sentence and the button to
 * continue. It has no state of its own, so choice, loading and the open bank group come in as
 * props and presses go out through callbacks. Each entry is drawn according to its shape:
 * `virtual_acc_list` leads to the bank group, wallet state to an e-wallet card, and anything else
 * with a type to a plain card. The inner components receive the list's props and take from them
 * what they need.
 */
import { View } from 'react-native';
import { Button, Color, Image, METRICS, moderateScale, Pressable, ScrollView, sheet, Text } from '@/components';
import { earnsKCoin } from '@/features/orders/amounts';
import { KCoinSentence } from '@/features/orders/views/KCoinSentence';
import { isUnderMaintenance } from '@/features/payment/methods/records';
import { CardComponent } from '@/features/payment/views/CardComponent';
import { transformText } from '@/languages/languageHelper';
import { useLanguage } from '@/store/hooks';
import type { EwalletState } from '@/store/slices/ewallet';
import type { OrderDraft, OrderPayment, UserVoucherData } from '@/store/slices/order';
import type { PaymentMethod } from '@/store/slices/payment';
import { PAYMENT_PULSA } from '@/utils/constants';
import { CardEwallet, type PressedWallet } from './CardEwallet';
import { CardPayment, type PressedMethod } from './CardPayment';
import { takesVoucher, type VoucherFacts } from './voucherRules';

/** The one that carries `virtual_acc_list` stands for all virtual accounts. */
type Entry = Partial<PaymentMethod> & { virtual_acc_list?: PaymentMethod[] };

/**
 * This order is the order on screen, whatever the order of the keys in the record.
 */
const SECTIONS = ['pay_with_credits', 'pay_with_cash', 'online_payment'] as const;

type Section = { title?: string; list: Entry[] };

interface Props extends VoucherFacts {
  /**
   * A record must hold all three sections, each with a list, because the length of each list is
   * read without a check. A section with nothing to offer needs an empty list.
   */
  list?: Entry[] | Record<(typeof SECTIONS)[number], Section>;
  /**
   * The banks on screen come from here. The `virtual_acc_list` of an entry only marks where the
   * group goes.
   */
  paymentList?: { va?: PaymentMethod[] };
  isPressed?: { va?: boolean };
  order?: VoucherFacts['order'] & Partial<Pick<OrderDraft, 'voucher'>>;
  orderPayment?: OrderPayment | null;
  credits?: number | null;
  isLoadingPayment?: boolean;
  /**
   * Unlocks the button to continue. It is separate from `orderPayment`, so the parent has to keep
   * the two in step.
   */
  isChosenPayment?: boolean;
  isVodazo?: boolean;
  validateOrder?: () => unknown;
  onSelectPayment?: (method?: PressedMethod | PressedWallet) => unknown;
  onSelectErrorEwallet?: (wallet: EwalletState) => unknown;
  /**
   * Called with the prefix of the wallet whose balance is to be read again.
   */
  reloadBalance?: (prefix?: string) => unknown;
  onPressToggleVAButton?: (group?: PressedMethod) => unknown;
  handlePressVoucher?: () => unknown;
  onPressDeleteVoucher?: () => unknown;
}

export function PaymentList(props: Props) {
  const { list = [] } = props;
  // A flat list becomes a single section without a title, so the code below handles one shape
  // only.
  const sections: Section[] = Array.isArray(list) ? [{ list }] : SECTIONS.map(name => list[name]);

  // Sections without entries are dropped, so no heading stands above nothing. The keys are
  // positions, which fits rows that keep no state of their own.
  const methods = sections
    .filter(section => section.list.length > 0)
    .map((section, place) => (
      <View key={place} style={styles.section}>
        <Text translate={false} md bold role="heading">
          {section.title}
        </Text>
        {section.list.map((entry, index) =>
          entry.virtual_acc_list ? <Banks key={index} {...props} /> : <Method key={index} entry={entry} {...props} />,
        )}
      </View>
    ));

  // While loading, six cards without a url act as placeholders, and the voucher row is held back
  // as well. The coin band needs both `isVodazo` and a payment type that earns coins, so it can
  // come and go as the user changes the method. The button lies outside the scroll view and thus
  // stays in place however long the list is.
  return (
    <View style={styles.page}>
      <Text h3 role="heading" text="title.payment.selectMethod" style={styles.title} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {props.isLoadingPayment ? (
          Array.from({ length: 6 }, (_, place) => <CardPayment key={place} />)
        ) : (
          <>
            {takesVoucher(props) && <Voucher voucher={props.order?.voucher?.data} {...props} />}
            {methods}
          </>
        )}
      </ScrollView>
      {props.isVodazo && earnsKCoin(props.orderPayment?.type) && (
        <View style={styles.band}>
          <KCoinSentence amount={props.orderDetail?.payment_amount} />
        </View>
      )}
      <Button
        name="PaymentBtnId"
        title="button.payment.continuePayment"
        disabled={!props.isChosenPayment}
        onPress={() => props.validateOrder?.()}
        style={styles.button}
      />
    </View>
  );
}

function Banks({ paymentList, orderPayment, isPressed, onPressToggleVAButton, onSelectPayment }: Props) {
  // An entry can announce the group before its banks are there, and then nothing is drawn.
  if (!paymentList?.va?.length) return null;
  // The group counts as selected when the payment type contains "va", whichever bank was chosen,
  // while the card itself marks the exact bank. A press on the head goes to the toggle handler,
  // and only a press on a bank selects a payment.
  return (
    <CardPayment
      url="va"
      value="va"
      title="button.payment.virtualAccount"
      image="kv-virtual-account"
      listItem={paymentList.va}
      isExpand={isPressed?.va}
      isSelected={orderPayment?.type?.includes('va')}
      orderPayment={orderPayment}
      onPress={onPressToggleVAButton}
      onPressItem={onSelectPayment}
    />
  );
}

function Method({ entry, ...props }: Props & { entry: Entry }) {
  const language = useLanguage();
  const { type, ewalletState: wallet } = entry;
  // Without a type the entry could neither be matched with the chosen payment nor report a method
  // when pressed.
  if (!type) return null;

  // Holds what both kinds of card share. The e-wallet card spreads it first, so that later props
  // can replace parts of it.
  const row = {
    url: entry.url,
    value: type,
    title: entry.name,
    image: { uri: entry.image },
    shortDesc: entry.short_description,
    description: entry.description,
    isSelected: type === props.orderPayment?.type,
    isMaintenance: isUnderMaintenance(entry),
    onPress: props.onSelectPayment,
  };
  // Only the PAYMENT_PULSA method is given the user's credits. Other plain methods get null, as
  // they have no balance to show.
  if (!wallet)
    return <CardPayment {...row} isShowCreditCaption credits={type === PAYMENT_PULSA ? props.credits : null} />;

  // An "ERROR" balance counts as a failure only once the wallet is verified. Before that the
  // amount is just left out.
  const hasFailed = !!wallet.verified && wallet.balance === 'ERROR';
  // The relink props must follow `row`, since they replace its caption and press handler. A
  // verified balance of "15000" becomes the number 15000. The null check comes before the
  // conversion because Number(null) is 0 and would pass for an empty wallet.
  return (
    <CardEwallet
      {...row}
      {...(wallet.isNeedRelink && {
        shortDesc: transformText('linkPayment.shortDesc.refresh', language),
        // The argument sent by the card is ignored, and the handler gets the full wallet state
        // instead of a name.
        onPress: () => props.onSelectErrorEwallet?.(wallet),
      })}
      credits={wallet.verified && !hasFailed && wallet.balance != null ? Number(wallet.balance) : null}
      isError={wallet.isNeedRelink || hasFailed}
      isLoadingBalance={wallet.isLoading}
      reloadBalance={() => props.reloadBalance?.(wallet.prefix)}
    />
  );
}

/**
 * Shows the order's voucher with a link to delete it, or an invitation to insert one. Both cards
 * share `handlePressVoucher`, so a press on a voucher already present takes the same way as
 * inserting the first. The delete link lies beside the card and not in it, so using it does not
 * fire that handler too.
 */
function Voucher({ voucher, handlePressVoucher, onPressDeleteVoucher }: Props & { voucher?: UserVoucherData | null }) {
  return (
    <View style={styles.voucher}>
      {voucher ? (
        <>
          <CardComponent
            name="ReInsertVoucherId"
            image={voucher.image ? { uri: voucher.image } : undefined}
            title={voucher.title?.trim()}
            bottomText={voucher.category}
            customIcon={
              <View style={[styles.mark, styles.badge]}>
                <Image contentIcon source="kv-check-light" style={styles.check} />
              </View>
            }
            onPress={handlePressVoucher}
          />
          <Pressable name="DeleteVoucherId" onPress={() => onPressDeleteVoucher?.()} style={styles.delete}>
            <Text caption lg text="text.deleteVoucher" style={styles.underlined} />
          </Pressable>
        </>
      ) : (
        <CardComponent
          name="InsertVoucherId"
          titleTranslate
          title="text.insertVoucher"
          customImage={<Image contentIcon source="kv-promo-voucher" style={styles.ticket} />}
          customIcon={<Image contentIcon source="kv-add-blue" style={styles.mark} />}
          onPress={handlePressVoucher}
        />
      )}
    </View>
  );
}

/**
 * These sizes are worked out once, when the module loads.
 */
const { xs, s } = METRICS.gutter;
const GAP = moderateScale(12);
/**
 * Used for the width, the height and, halved, the radius of the badge, which keeps it a circle: a
 * size of 24 gives a radius of 12.
 */
const MARK = moderateScale(24);

/**
 * `flex: 1` on the page gives the scroll view a bounded height, which leaves room below it for the
 * coin band and the button.
 */
const styles = sheet({
  page: { flex: 1, backgroundColor: Color.grey15 },
  title: { margin: s, marginBottom: xs },
  content: { gap: GAP, paddingHorizontal: s, paddingVertical: xs },
  section: { gap: GAP },
  voucher: { gap: GAP, paddingBottom: s, borderBottomWidth: 1, borderBottomColor: Color.grey25 },
  ticket: { width: moderateScale(40), height: moderateScale(40), marginVertical: GAP, marginLeft: moderateScale(14) },
  mark: { width: MARK, height: MARK },
  badge: { alignItems: 'center', justifyContent: 'center', borderRadius: MARK / 2, backgroundColor: Color.skyBlue100 },
  check: { width: moderateScale(16), height: moderateScale(16) },
  delete: { alignSelf: 'flex-end' },
  underlined: { textDecorationLine: 'underline' },
  band: { flexDirection: 'row', justifyContent: 'center', padding: xs, backgroundColor: Color.skyBlue25 },
  button: { margin: s, marginTop: xs },
});
