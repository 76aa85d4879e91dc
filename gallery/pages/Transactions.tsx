/*
 * Shows the transaction cards, the history list and the detail views with guest data. Both
 * components take their records from the same helper, which runs the guest transactions through
 * the transform used for history. Variants such as a failed payment or a missing picture are made
 * by overriding fields on copies.
 */
import { View } from 'react-native';
import { transformTransaction } from '@/features/history/records';
import { CardNoTransaction } from '@/features/history/views/CardNoTransaction';
import { TransactionDetailPrintOut } from '@/features/history/views/TransactionDetailPrintOut';
import { CardLastTransaction } from '@/spare/usage/CardLastTransaction';
import { guestTransactions } from '@/spare/usage/guestTransactions';
import { NewCardHistoryTransaction } from '@/spare/usage/NewCardHistoryTransaction';
import { NewTransactionDetailForm } from '@/spare/usage/NewTransactionDetailForm';
import { NewTransactionDetailItem } from '@/spare/usage/NewTransactionDetailItem';
import { TransactionHistoryList } from '@/spare/usage/TransactionHistoryList';
import { useLanguage } from '@/store/hooks';
import { dayjs } from '@/utils/time';
import { Specimen } from '../Specimen';

/**
 * A support ticket for the print-out, used once as it stands and once with its status changed to
 * completed.
 */
const ticket = {
  id: 48213,
  displayStatus: 'in_progress',
  desc: 'Kuota belum masuk setelah dibayar',
  date: '12 Mar 2024',
  time: '14:05',
  categoryName: 'Pembayaran',
};

/**
 * The language goes in twice: first to get the guest records, then to convert them.
 */
const samples = (lang: string) => guestTransactions(lang).map(sent => transformTransaction(sent, lang));

export function TransactionCards() {
  const lang = useLanguage();
  // Picked by position, so the guest data must keep at least three entries in this order.
  const [own, weekly, monthly] = samples(lang);
  const month = dayjs().format('MM-YYYY');
  // The list's data has two parts: key holds the months in order, and data holds the transactions
  // under the same strings. For March 2024 both would use "03-2024"; a month missing from either
  // side would not be found.
  const months = { key: [month], data: { [month]: [{ data: own }] } };
  // Overrides follow the spread, otherwise the record's own status would win. The list sits in a
  // box 250 high, which gives it a bounded area to scroll in, and its total of 1 matches the
  // single transaction supplied.
  return (
    <>
      <Specimen title="NewCardHistoryTransaction">
        <NewCardHistoryTransaction lang={lang} data={{ ...weekly, status: 'failed' }} />
        <NewCardHistoryTransaction
          lang={lang}
          data={{ ...monthly, isRepurchase: false, nonTelcoDeliveryStatus: 'shipping' }}
        />
        <NewCardHistoryTransaction lang={lang} data={own} />
      </Specimen>
      <Specimen title="CardLastTransaction">
        <CardLastTransaction item={weekly} />
        <CardLastTransaction item={{ ...monthly, image: '', totalPrice: '' }} />
        <CardLastTransaction isLoading />
      </Specimen>
      <Specimen title="CardNoTransaction">
        <CardNoTransaction card text="text.noTransactionVodazo" />
      </Specimen>
      <Specimen bare title="TransactionHistoryList">
        <View style={{ height: 250 }}>
          <TransactionHistoryList lang={lang} historyTransactionState={{ totalTransaction: 1, data: months }} />
        </View>
      </Specimen>
    </>
  );
}

export function TransactionDetails() {
  const lang = useLanguage();
  const [own] = samples(lang);
  // The item and the form take the transaction's fields as separate props, while the print-out
  // takes the whole record as data. Leaving data out shows a ticket that has no transaction.
  return (
    <>
      <Specimen bare title="NewTransactionDetailItem, NewTransactionDetailForm">
        <NewTransactionDetailItem {...own} status="failed" />
        <NewTransactionDetailItem {...own} />
        <NewTransactionDetailForm {...own} />
      </Specimen>
      <Specimen title="TransactionDetailPrintOut: a ticket with its transaction">
        <TransactionDetailPrintOut lang={lang} ticket={ticket} data={own} />
      </Specimen>
      <Specimen title="TransactionDetailPrintOut: a ticket alone">
        <TransactionDetailPrintOut lang={lang} ticket={{ ...ticket, displayStatus: 'completed' }} />
      </Specimen>
    </>
  );
}
