import { screen } from '@testing-library/react-native';
import { renderWithStore } from '@test/renderWithStore';
import { transformTransaction, type ServerTransaction } from '../records';
import { CardTransactionHistory } from './CardTransactionHistory';
import { TransactionDetailView } from './TransactionDetailView';

const weekly = { title: 'Mingguan', plan_type: 'package', unit_type: 'data', quota: 5, validity: 7, price: 25_000 };
const credit = { title: 'Pulsa', plan_type: 'credit', price: 10_000 };

const record = (fields: ServerTransaction) =>
  transformTransaction({
    status: 'Success',
    order_type: 'VODAZO',
    is_repurchase: true,
    date_string: '03-08-2024 21:45:10',
    total_price: 35_000,
    items: [weekly],
    ...fields,
  });

type Case = [name: string, fields: ServerTransaction, shown: (string | RegExp)[], hidden: (string | RegExp)[]];

function expectTexts(shown: Case[2], hidden: Case[3]) {
  const isThere = (text: string | RegExp) => screen.queryAllByText(text).length > 0;
  expect([...shown, ...hidden].filter(isThere)).toEqual(shown);
}

test.each<Case>([
  ['a renewal', {}, ['Berhasil', '5 GB | 7 hari', 'Beli Lagi', /^0\d Agt 2024$/], []],
  ['a voucher', { voucher: { title: 'HEMAT5', payment: 30_000 } }, [/30\.000/], [/35\.000/]],
  ['a voucher without a title', { voucher: { title: '', payment: 30_000 } }, [/35\.000/], [/30\.000/]],
  ['credit with a package', { items: [credit, weekly] }, ['Pulsa Rp 10.000', 'Pulsa, Mingguan', '+1 Paket'], []],
  ['an item without a quota', { items: [{ title: 'SIM Card' }] }, ['SIM Card'], [/hari/]],
  ['a pending order', { status: 'Pending' }, ['Menunggu'], ['Beli Lagi']],
  ['what is no longer sold', { is_repurchase: false }, [], ['Beli Lagi']],
  ['a subscription', { order_type: 'AUTORENEWAL', is_repurchase: false }, ['Langganan', 'Atur'], []],
  ['a reward, which has no shop to lead to', { order_type: 'REWARD' }, ['Berhasil'], ['Beli Lagi']],
])('the card of %s', async (_, fields, shown, hidden) => {
  await renderWithStore(<CardTransactionHistory data={record(fields)} />);
  expectTexts(shown, hidden);
});

const notSold = /tidak bisa dibeli lagi/;

test.each<Case>([
  [
    'a cancelled order',
    { status: 'Canceled by System' },
    ['03 Agt 2024 - 21:45 WIB', 'Dibatalkan Sistem', 'Tanya Miora'],
    ['Berhasil'],
  ],
  ['a failed one', { status: 'Failed' }, ['Gagal', 'Bantuan'], ['Tanya Miora', 'Beli Lagi']],
  ['what is no longer sold', { is_repurchase: false }, [notSold, 'Lihat Paket Lain'], ['Item']],
  ['a subscription', { order_type: 'AUTORENEWAL', is_repurchase: false }, ['Langganan: Mingguan'], [notSold]],
  [
    'a gift',
    { order_type: 'GIFTING', gifting_recipient_number: '6285100000002' },
    ['0851 0000 0002', 'Kirim Lagi'],
    ['kCoin yang Didapat'],
  ],
  ['two items', { items: [weekly, credit], loyalty_point: 35 }, ['Item', /25\.000/, /10\.000/, '+35'], []],
  [
    'goods with a package',
    { is_nontelco: true, items: [{ title: 'Tumbler Kelvo', price: 95_000, merchandise_id: 'T1' }, weekly] },
    ['Item', 'Tumbler Kelvo', /95\.000/, 'Mingguan', /25\.000/],
    [],
  ],
  ['goods without a shipment', { is_nontelco: true, is_repurchase: false }, ['Nomor Resi'], ['Lihat Paket Lain']],
])('the detail of %s', async (_, fields, shown, hidden) => {
  await renderWithStore(<TransactionDetailView lang="id" selectedTransaction={record(fields)} />);
  expectTexts(shown, hidden);
});
