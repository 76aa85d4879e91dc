import type { TextKey } from '@/languages/types';
import type { EntryPoints } from '@/store/slices/setting';
import type { TransactionItem, TransactionRecord } from '@/store/slices/transaction';
import { PAYMENT_FAILED, PAYMENT_SUCCESS } from '@/utils/constants';
import { formatTime } from '@/utils/time';

export const isAutorenewalOffered = (entryPoints?: Partial<EntryPoints> | null) =>
  Boolean(entryPoints?.zAvez && entryPoints.profile && entryPoints.selectPackage);

export const titlesOf = (items: TransactionItem[], separator = ', ') => items.map(item => item.title).join(separator);

export const idsOf = (items: TransactionItem[]) => items.map(item => item.id).join(',');

type Priced = Partial<Pick<TransactionRecord, 'voucher' | 'totalPrice'>>;

export const amountPaid = ({ voucher, totalPrice }: Priced) =>
  (voucher?.title && voucher.price !== '' ? voucher.price : totalPrice) || 0;

export const dayOf = ({ date }: TransactionRecord) => date.split(' - ')[0];

export const monthHeading = (month: string, language: string) =>
  formatTime(month, 'MMMM YYYY', language, 'MM-YYYY') || '-';

/** Whether `onPressButtonLastTransaction` has somewhere to lead. */
export function leadsOn({ status, orderType, isRepurchase, isNonTelco }: TransactionRecord) {
  if (status === PAYMENT_FAILED || ['gifting', 'p2ptransfer', 'autorenewal'].includes(orderType)) return true;
  return orderType === 'vodazo' ? isRepurchase || status === PAYMENT_SUCCESS : isRepurchase && isNonTelco;
}

export const isRepeatable = (record: TransactionRecord) =>
  record.status === PAYMENT_SUCCESS && (record.isRepurchase || record.orderType === 'autorenewal') && leadsOn(record);

export const findValidItem = (items: TransactionItem[]) =>
  items.find(item => item.merchandise.merchandiseId !== undefined);

export function detailTitle({ orderType, items }: TransactionRecord, language: string) {
  if (orderType !== 'autorenewal') return titlesOf(items);
  return `${language === 'id' ? 'Langganan' : 'Subscription'}: ${titlesOf(items)}`;
}

export function footerTitle({ status, orderType, isRepurchase }: TransactionRecord): TextKey {
  if (orderType === 'p2ptransfer') return 'history.button.sendAgain';
  if (status === PAYMENT_FAILED) return 'history.button.help';
  if (status !== PAYMENT_SUCCESS) return 'history.button.buyAgain';
  if (orderType === 'autorenewal') return 'history.button.subscription';
  if (orderType === 'gifting') return 'history.button.sendAgain';
  return isRepurchase ? 'history.button.buyAgain' : 'history.button.seeOtherPackage';
}

export function summaryOf(transactions: number, months: number, language: string) {
  if (language !== 'en') return { count: `${transactions} transaksi`, span: `${months} bulan terakhir` };
  return {
    count: transactions === 1 ? '1 transaction' : `${transactions} transactions`,
    span: months === 1 ? 'the last month' : `the last ${months} months`,
  };
}
