import { Analytic } from '@/analytics/Analytic';
import { markSession } from '@/api/staleRequests';
import { wholeAmount } from '@/features/orders/amounts';
import { beginDirectOrder, directOrderPage } from '@/features/orders/oneTapOrder';
import { openOrder } from '@/features/orders/openOrder';
import { placeOrder } from '@/features/orders/placing/placeOrder';
import { AppRouteNavigate } from '@/navigation/reference';
import type { BundleItem, CreditItem, ToppingItem } from '@/store/catalogueRecords';
import { clearCart, orderAddOn, orderCredit, orderPackage } from '@/store/slices/order';
import { setDefaultPopup } from '@/store/slices/popup';
import { setBundleData, setCredits, setTopping } from '@/store/slices/products';
import { setSelectedTransaction, type TransactionItem, type TransactionRecord } from '@/store/slices/transaction';
import type { Thunk } from '@/store/types';
import { PAYMENT_FAILED, PAYMENT_SUCCESS } from '@/utils/constants';
import { ADDON, CREDIT, PACKAGE } from '@/utils/constants/orders';
import { transactionReport } from './reports';

export type RepeatSource = 'HISTORY' | 'DETAILTRX' | 'DASHBOARD' | 'HELP' | '';

const inBoth = (text: string) => ({ id: text, en: text });

// What the catalogue knows of the product stays, or it would drop out of the lists that are on show.
const asPackage = (item: TransactionItem, known?: BundleItem): BundleItem => ({
  ...known,
  id: item.id,
  title: item.title,
  desc: item.desc,
  price: wholeAmount(item.price),
  data: Number(item.quota) || 0,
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
    const { bundleData, addonData } = getState().products;

    function chosen<Product>(planType: string, keyedBy: 'id' | 'price', convert: (item: TransactionItem) => Product) {
      const own = items.filter(item => item.planType === planType);
      if (own.length === 0) return undefined;
      const records = Object.fromEntries(own.map(item => [item[keyedBy], convert(item)]));
      const data = Object.fromEntries(Object.keys(records).map(key => [key, true]));
      return { records, choice: { data, price: own.reduce((sum, item) => sum + wholeAmount(item.price), 0) } };
    }

    await dispatch(beginDirectOrder());
    dispatch(clearCart());
    const packages = chosen(PACKAGE, 'id', item => asPackage(item, bundleData[item.id]));
    if (packages) {
      dispatch(setBundleData(packages.records));
      dispatch(orderPackage(packages.choice));
    }
    const toppings = chosen(ADDON, 'id', item => asTopping(item, addonData[item.id]));
    if (toppings) {
      dispatch(setTopping(toppings.records));
      dispatch(orderAddOn(toppings.choice));
    }
    const credits = chosen(CREDIT, 'price', asCredit);
    if (credits) {
      dispatch(setCredits(credits.records));
      dispatch(orderCredit(credits.choice));
    }
  };

const buyAgain =
  ({ items }: TransactionRecord): Thunk =>
  async (dispatch, _, visit) => {
    const hasSessionEnded = markSession();
    try {
      await dispatch(rebuildDraft(items));
      await dispatch(placeOrder('direct'));
    } catch {
      if (!hasSessionEnded()) dispatch(setDefaultPopup());
      return;
    }
    if (visit.isHere()) openOrder(directOrderPage(), { transactionFrom: 'history' });
  };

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
      AppRouteNavigate('TRANSACTIONHELP');
    } else if (isRepurchase && orderType === 'vodazo') {
      if (isFromDetail) Analytic.onClickBuyAgainDetailTrx(report);
      if (source === 'DASHBOARD') Analytic.onClickBuyAgainDashboard(report);
      if (source === 'HELP') Analytic.onClickBuyAgainHelpPage(report);
      await dispatch(buyAgain(record));
    } else if (orderType === 'gifting' || orderType === 'p2ptransfer') {
      if (isFromDetail) Analytic.onClickSendAgainDetailTrx(report);
      const selectedHistoryGifting = { msisdn: record.giftingRecipientNumber, note: record.giftingMessage };
      AppRouteNavigate('FORMGIFT', { selectedHistoryGifting });
    } else if (orderType === 'autorenewal') {
      if (isFromDetail) Analytic.onClickSetRenewalDetailTrx(report);
      AppRouteNavigate('AUTORENEWALSUBSCRIPTIONS');
    } else if (isNonTelco && isRepurchase) {
      // Goods need a variant and an address, so they are bought again in their shop.
      AppRouteNavigate('NONTELCOSHOP');
    }
  };
