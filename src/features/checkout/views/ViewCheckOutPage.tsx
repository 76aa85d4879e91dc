import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  Alert,
  Color,
  Icon,
  Image,
  METRICS,
  moderateScale,
  Number,
  Pressable,
  ScrollView,
  sheet,
  Text,
} from '@/components';
import { FooterCheckout } from '@/features/orders/views/FooterCheckout';
import type { TextKey } from '@/languages/types';
import { PAYMENT_PULSA } from '@/utils/constants';
import { GOODS, type Summary } from '../items';
import type { ShownMethod } from '../loading';
import { isBalanceShort, paysFromBalance } from '../paying';
import type { Editing } from '../useEditing';
import type { Missing } from '../useGoodsDelivery';
import { ItemList } from './ItemList';
import { layout, OrderHeader, Pill } from './parts';
import { MethodSkeleton } from './placeholders';

interface Props {
  summary: Summary;
  editing: Editing;
  method?: ShownMethod;
  isMethodPending: boolean;
  address: ReactNode;
  voucher: ReactNode;
  missing?: Missing;
  isSoldout: boolean;
  isReserving: boolean;
  /** The order cannot be paid as it stands, by any method. */
  isHeldBack: boolean;
  onPressChange: () => unknown;
  onPressSubmit: () => unknown;
}

function PriceSummary({ summary: { count, subtotal, shippingFee, discount, total } }: Pick<Props, 'summary'>) {
  const row = (title: TextKey, value: number, color = Color.black) => (
    <View style={layout.spread}>
      <Text color={Color.grey75} text={title} params={{ length: count }} />
      <Number currency value={value} style={layout.fixed} textProps={{ color, md: false }} />
    </View>
  );
  return (
    <View testID="CheckoutSummary" style={layout.section}>
      <Text md bold role="heading" text="newCheckout.summaryList" />
      {row(count > 1 ? 'newCheckout.summaryTotalMany' : 'newCheckout.summaryTotal', subtotal)}
      {shippingFee > 0 && row('newCheckout.shippingFee', shippingFee)}
      {discount > 0 && row('newCheckout.discount', -discount, Color.freshOrange125)}
      <View style={layout.rule} />
      <View style={layout.spread}>
        <Text bold text="newCheckout.total" />
        <Number currency bold value={total} />
      </View>
      <Text caption md color={Color.grey75} text="newCheckout.ppn" />
    </View>
  );
}

function MethodRow({ method, disabled, onPress }: { method: ShownMethod; disabled: boolean; onPress: () => unknown }) {
  const isShort = isBalanceShort(method);
  const balance = paysFromBalance(method) ? (method.balance ?? null) : null;
  return (
    <View testID="CheckoutMethod" style={[layout.row, layout.method]}>
      <Image source={{ uri: method.image ?? '' }} resizeMode="contain" style={layout.icon} />
      <View style={layout.words}>
        <View style={layout.row}>
          <Text translate={false}>{method.name}</Text>
          {balance !== null && <Number currency bold value={balance} textProps={{ md: false }} />}
        </View>
        {isShort && <Text caption md color={Color.lightRed} text="newCheckout.insufficent" />}
      </View>
      <Pill testID="BtnChange" title="newCheckout.change" isFilled={isShort} disabled={disabled} onPress={onPress} />
    </View>
  );
}

const missingTexts: Record<Missing, TextKey> = {
  address: 'newCheckout.lacksAddress',
  courier: 'newCheckout.lacksCourier',
};

function MissingNotice({ missing, onLeaveOut }: { missing: Missing; onLeaveOut?: () => unknown }) {
  return (
    <View testID="CheckoutMissing" style={[layout.row, layout.method]}>
      <Icon name="kv-info" color={Color.skyBlue125} />
      <Text caption lg bold text={missingTexts[missing]} style={layout.words} />
      {onLeaveOut && <Pill testID="BtnLeaveOutGoods" title="newCheckout.leaveOutGoods" onPress={onLeaveOut} />}
    </View>
  );
}

function UndoToast({ count, onUndo }: { count: number; onUndo: () => unknown }) {
  return (
    <View testID="UndoToast" role="alert" style={[layout.row, styles.toast]}>
      <Icon name="kv-info" color={Color.white} />
      <Text bold color={Color.white} text="newCheckout.toastDelete" params={{ length: count }} style={layout.words} />
      <Pressable testID="BtnUndo" onPress={() => onUndo()} style={styles.undo}>
        <Text caption lg bold color={Color.white} text="newCheckout.toastCancel" />
      </Pressable>
    </View>
  );
}

export function ViewCheckOutPage(props: Props) {
  const { summary, editing, method, isMethodPending, address, voucher, isSoldout, isReserving, isHeldBack } = props;
  const { groups, leaveOutGoods } = editing;
  const missing = groups.some(group => group.plan_type === GOODS) ? props.missing : undefined;
  const canFold = summary.count > 1;
  const isByCredit = method?.type === PAYMENT_PULSA;
  const isMethodUnusable = method !== undefined && (method.isMaintenance || isBalanceShort(method));

  return (
    <>
      {/* The payment goes on after the reservation, so the order must not change meanwhile. */}
      <View style={[styles.body, isReserving && styles.locked]}>
        <ScrollView stickyHeaderIndices={STICKY} bounces={false} showsVerticalScrollIndicator={false}>
          <View>
            {isSoldout && (
              <Alert
                borderRadius={0}
                borderPosition="bottom"
                iconLeft="kv-error-circle"
                title="nontelco.soldOut.title"
                button="nontelco.soldOut.cta"
                onPressButton={editing.begin}
              />
            )}
            {address && <View style={layout.section}>{address}</View>}
          </View>
          <View>
            <OrderHeader>
              <Text md bold role="heading" text="newCheckout.summary" />
              <Pill
                testID="BtnSaveOrder"
                title={editing.isEdit ? 'newCheckout.saveOrder' : 'newCheckout.changeOrder'}
                isFilled={editing.hasChanges}
                onPress={editing.saveOrBegin}
              />
            </OrderHeader>
          </View>
          <ItemList editing={editing} isSoldout={isSoldout} canFold={canFold} />
          {canFold && (
            <Pressable
              testID="BtnExpand"
              aria-expanded={editing.isExpand}
              onPress={editing.toggleList}
              style={styles.strip}
            >
              <LinearGradient colors={[Color.white, Color.grey15]} style={StyleSheet.absoluteFill} />
              <Text
                caption
                lg
                bold
                color={Color.skyBlue125}
                text={editing.isExpand ? 'newCheckout.collapsOrder' : 'newCheckout.expandOrder'}
                params={{ length: summary.count - 1 }}
              />
              <Icon
                name={editing.isExpand ? 'kv-arrow-up' : 'kv-arrow-down'}
                size={moderateScale(16)}
                color={Color.skyBlue100}
              />
            </Pressable>
          )}
          {voucher && <View style={styles.voucher}>{voucher}</View>}
          <PriceSummary summary={summary} />
          {isByCredit && (
            <View style={[layout.row, styles.notice]}>
              <Icon name="kv-info" color={Color.skyBlue125} />
              <View style={layout.words}>
                <Text caption lg bold text="newCheckout.titleInfoCredit" />
                <Text caption lg color={Color.grey100} text="newCheckout.descInfoCredit" />
              </View>
            </View>
          )}
        </ScrollView>
        {editing.undoCount > 0 && <UndoToast count={editing.undoCount} onUndo={editing.undo} />}
      </View>
      <FooterCheckout
        discount={summary.discount}
        kCoinShow={!isMethodPending && !isByCredit}
        orderDetail={{ payment_amount: summary.total }}
        isLoading={isReserving}
        isDisabled={isHeldBack || isMethodUnusable}
        onPress={props.onPressSubmit}
        renderLastPayment={() => (
          <>
            {isMethodPending && <MethodSkeleton />}
            {method && <MethodRow method={method} disabled={isHeldBack} onPress={props.onPressChange} />}
            {missing && <MissingNotice missing={missing} onLeaveOut={groups.length > 1 ? leaveOutGoods : undefined} />}
          </>
        )}
      />
    </>
  );
}

const STICKY = [1];
const { gutter } = METRICS;
const EDGE = moderateScale(12);

const styles = sheet({
  body: { flex: 1 },
  locked: { pointerEvents: 'none' },
  strip: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: gutter.xxxs, minHeight: 44 },
  voucher: { paddingHorizontal: gutter.s, paddingTop: gutter.s, paddingBottom: gutter.xxxs },
  notice: {
    marginHorizontal: gutter.s,
    marginBottom: gutter.s,
    padding: EDGE,
    borderRadius: EDGE,
    backgroundColor: Color.skyBlue25,
  },
  toast: {
    position: 'absolute',
    right: gutter.s,
    bottom: gutter.xs,
    left: gutter.s,
    height: moderateScale(48),
    paddingHorizontal: EDGE,
    borderRadius: EDGE,
    backgroundColor: Color.grey100,
  },
  undo: {
    paddingHorizontal: EDGE,
    paddingVertical: gutter.xxs,
    borderWidth: 1,
    borderColor: Color.white,
    borderRadius: gutter.s,
  },
});
