import type { TextTable } from '../entry';

export const paymentTexts = {
  'newCheckout.expandOrder': { id: '+{length} item lainnya', en: '+{length} other items' },
  'newCheckout.toastDelete': { id: '{length} item telah dihapus', en: '{length} item is deleted' },
  'newCheckout.popupDelete': { id: 'Yakin mau hapus item pembelian ini?', en: 'Do you want to delete this item?' },
  'newCheckout.popupConfirmOk': { id: 'Ya, Hapus', en: 'Yes, Delete' },
  'newCheckout.popupConfirmCancel': { id: 'Batalkan', en: 'Cancel' },
  'newCheckout.summaryTotal': { id: 'Total Harga ({length} Item)', en: 'Total Price ({length} item)' },
  'newCheckout.saving': {
    id: 'Yeay, hemat <b>{amount}</b> untuk pembelian ini',
    en: 'Yeay, you save <b>{amount}</b> for this purchase',
  },
  'newCheckout.insufficent': { id: 'Saldo tidak mencukupi', en: 'Insufficient balance' },
  'newCheckout.titleInfoCredit': {
    id: 'Pembayaran dengan pulsa gak dapet kCoin',
    en: 'Payment with credit won’t get kCoin',
  },
  'newCheckout.descInfoCredit': {
    id: 'Pilih metode lain untuk dapetin kCoin',
    en: 'Choose another method to get kCoin',
  },
  'newCheckout.popupTitleBalance': {
    id: 'Kamu yakin mau melakukan pembelian ini?',
    en: 'Are you sure you want to make this purchase?',
  },
  'newCheckout.popupDescBalance': {
    id: 'Kamu akan membayar transaksi ini dengan saldo {payment_method} mu',
    en: 'You will pay this transaction using your {payment_method} balance',
  },
  'newCheckout.popupLeftButtonBalance': { id: 'Iya', en: 'Yes' },
  'newCheckout.popupRightButtonBalance': { id: 'Batal', en: 'Cancel' },
} satisfies TextTable;
