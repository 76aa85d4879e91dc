import { demoNumbers } from '../../sandbox/demoAccounts';
import { holdOrder } from '../../sandbox/features/orders/held';
import { letExpire } from '../../sandbox/features/payments/bank';
import type { Fixtures, Places } from '../support/places';

const words = { title: 'Kopi buat kamu', desc: 'Tunjukkan kode ini di kasir.', date: '2026-12-20 10:00:00' };

function withOrders({ backend: { world } }: Fixtures) {
  holdOrder(world, { state: 'pending', method: 'vabca' });
  letExpire(world);
  holdOrder(world, { state: 'pending' });
}

export const places: Places = {
  updates: { route: 'NOTIFICATIONUPDATE', host: 'NOTIFICATION', shows: 'Inbox-3', isLong: true },
  empty: { route: 'NOTIFICATIONUPDATE', host: 'NOTIFICATION', as: demoNumbers.friend, shows: 'InboxUpdates' },
  orders: { route: 'NOTIFICATIONTRANSACTION', host: 'NOTIFICATION', prepare: withOrders, shows: 'InboxTransactions' },
  voucher: {
    route: 'VOUCHERINBOXDETAIL',
    params: { voucherInboxParams: { ...words, voucherCode: 'SEDUH50', partnerUrl: 'https://kelvo.example' } },
    shows: 'CopyVoucherCode',
  },
};
