import { Analytic } from '@/analytics/Analytic';
import { underCover } from '@/api/underCover';
import { logFailure, showingFailure } from '@/components';
import { getTopping } from '@/features/catalogue/toppingActions';
import { directOrderPage, orderDirectly } from '@/features/checkout/oneTapOrder';
import { openOrder } from '@/features/checkout/openOrder';
import { wholeAmount } from '@/features/orders/amounts';
import { refuseSubscription } from '@/features/quota/subscriptions';
import { AppRouteNavigate, AppRoutePush } from '@/navigation/reference';
import type { BundleItem, CreditItem, ToppingItem } from '@/store/catalogueRecords';
import { clearCart, clearOrderDraft, orderAddOn, orderCredit, orderPackage } from '@/store/slices/order';
import { noteProducts } from '@/store/slices/products';
import { setSelectedTransaction, type TransactionItem, type TransactionRecord } from '@/store/slices/transaction';
import type { Thunk } from '@/store/types';
import { PAYMENT_FAILED, PAYMENT_SUCCESS } from '@/utils/constants';
import { ADDON, CREDIT, PACKAGE } from '@/utils/constants/orders';
import { getStatusRequestGiftById } from '@/utils/orderStatus';
import { transactionReport } from './reports';

export type RepeatSource = 'HISTORY' | 'DETAILTRX' | 'DASHBOARD' | 'HELP' | '';

const inBoth = (text: string) => ({ id: text, en: text });

// The shop asks the record whether one of its lists has held the package.
const asPackage = (item: TransactionItem, known?: BundleItem): BundleItem => ({
  ...known,
  id: item.id,
  title: item.title,
  desc: item.desc,
  price: wholeAmount(item.price),
  // The price of a package of one's own is asked for by megabytes.
  data: (Number(item.quota) || 0) * (item.isBYOP ? 1024 : 1),
  validity: Number(item.validity) || 0,
  isBYOP: Boolean(item.isBYOP),
  chargeId: item.chargeId,
});

const asTopping = (item: TransactionItem, known?: ToppingItem): ToppingItem => ({
  id: item.id,
  type: 'topping',
  title: inBoth(item.title),
  description: inBoth(item.desc),
  quota: parseFloat(String(item.quota)) || 0,
  unit: inBoth(item.unitType === 'data' ? 'GB' : String(item.quota).replace(/^[\d.,\s]+/, '')),
  validity: Number(item.validity) || 0,
  category: { name: '' },
  ...known,
  price: wholeAmount(item.price),
});

const asCredit = ({ price }: TransactionItem): CreditItem => ({
  id: 0,
  product_name: String(price),
  value: wholeAmount(price),
});

const rebuildDraft =
  (items: TransactionItem[]): Thunk =>
  async (dispatch, getState) => {
    const { known } = getState().products;

    function chosen<Product>(planType: string, keyedBy: 'id' | 'price', convert: (item: TransactionItem) => Product) {
      const own = items.filter(item => item.planType === planType);
      if (own.length === 0) return undefined;
      const records = Object.fromEntries(own.map(item => [item[keyedBy], convert(item)]));
      const data = Object.fromEntries(Object.keys(records).map(key => [key, true]));
      return { records, choice: { data, price: own.reduce((sum, item) => sum + wholeAmount(item.price), 0) } };
    }

    dispatch(clearOrderDraft());
    dispatch(clearCart());
    const packages = chosen(PACKAGE, 'id', item => asPackage(item, known.packages[item.id]));
    if (packages) {
      dispatch(noteProducts({ packages: packages.records }));
      dispatch(orderPackage(packages.choice));
    }
    const toppings = chosen(ADDON, 'id', item => asTopping(item, known.toppings[item.id]));
    if (toppings) {
      dispatch(noteProducts({ toppings: toppings.records }));
      dispatch(orderAddOn(toppings.choice));
    }
    const credits = chosen(CREDIT, 'price', asCredit);
    if (credits) {
      dispatch(noteProducts({ credits: credits.records }));
      dispatch(orderCredit(credits.choice));
    }
  };

/** A past purchase doesn't name the category by which a running subscription is known. */
const refuseSubscriptions =
  (items: TransactionItem[]): Thunk<boolean> =>
  async (dispatch, getState) => {
    const toppings = items.filter(item => item.planType === ADDON);
    const categoryOf = ({ id }: TransactionItem) => getState().products.known.toppings[id]?.category.name;
    if (!toppings.every(categoryOf)) await dispatch(underCover(getTopping({ path: 'vodazo' })));
    for (const topping of toppings) if (await dispatch(refuseSubscription(categoryOf(topping) ?? ''))) return true;
    return false;
  };

const buyAgain = ({ items }: TransactionRecord) =>
  showingFailure('buying again', async (dispatch, _, visit) => {
    if (await dispatch(refuseSubscriptions(items))) return;
    await dispatch(orderDirectly(rebuildDraft(items)));
    if (visit.isHere()) openOrder(directOrderPage(), { transactionFrom: 'history' });
  });

/** The one button of a past transaction. It may place an order, so run it with `send`; it shows its own failure. */
export const onPressButtonLastTransaction =
  (record: TransactionRecord, source: RepeatSource = ''): Thunk =>
  async dispatch => {
    const { status, orderType, isRepurchase, isNonTelco } = record;
    const report = transactionReport(record);
    const isFromDetail = source === 'DETAILTRX';

    if (status === PAYMENT_SUCCESS && orderType === 'vodazo' && !isRepurchase) {
      Analytic.onClickSeeOtherProductDetailTrx(report);
      AppRouteNavigate('TOPUPPAGE');
    } else if (status === PAYMENT_FAILED) {
      Analytic.onClickHelpOnFailedTrxDetail(report);
      dispatch(setSelectedTransaction(record));
      AppRoutePush('TRANSACTIONHELP');
    } else if (isRepurchase && orderType === 'vodazo') {
      if (isFromDetail) Analytic.onClickBuyAgainDetailTrx(report);
      if (source === 'DASHBOARD') Analytic.onClickBuyAgainDashboard(report);
      if (source === 'HELP') Analytic.onClickBuyAgainHelpPage(report);
      await dispatch(buyAgain(record)).catch(logFailure);
    } else if (orderType === 'gifting' || orderType === 'p2ptransfer') {
      if (isFromDetail) Analytic.onClickSendAgainDetailTrx(report);
      // The words of an answered request are the friend's own.
      const note = getStatusRequestGiftById(record) ? '' : record.giftingMessage;
      const selectedHistoryGifting = { msisdn: record.giftingRecipientNumber, note };
      AppRouteNavigate('FORMGIFT', { selectedHistoryGifting });
    } else if (orderType === 'autorenewal') {
      if (isFromDetail) Analytic.onClickSetRenewalDetailTrx(report);
      AppRouteNavigate('AUTORENEWALSUBSCRIPTIONS');
    } else if (isNonTelco && isRepurchase) {
      // Goods need a variant and an address, so they are bought again in their shop.
      AppRouteNavigate('NONTELCOSHOP');
    }
  };
