/*
 * Holds the Indonesian (id) and English (en) wording for quota subscriptions: the unsubscribe
 * dialog, the payment method label and the popups for a subscription that has ended or failed to
 * renew. It is plain data with no logic, so choosing a language and filling the slots in braces
 * happen outside the table. The import is type-only and erased on compilation, so the table adds
 * no runtime dependency on the entry module.
 */
import type { TextTable } from '../entry';

/**
 * Using satisfies checks the entries against TextTable while keeping the exact key names in the
 * inferred type; a plain annotation could widen them. Button positions do not carry a fixed
 * meaning: in the packageNotAvailable and paymentFailed popups the left button leads to a new
 * subscription and the right one is Ok, but renewalFailed has only a left button, and that one is
 * Ok. With quota "5GB", the description reads "Your subscription 5GB is no longer available."
 */
export const autorenewalTexts = {
  'autorenewal.subsDeactivated': {
    id: 'Kuota langganan kamu berhasil di non-aktifkan',
    en: 'Your quota subscription has been deactivated',
  },
  'autorenewal.unsubscribeConfirmationTitle': {
    id: 'Kamu beneran mau berhenti berlangganan kuota ini?',
    en: 'Want to unsubscribe this quota?',
  },
  'autorenewal.unsubscribeConfirmationMessage': {
    id: 'Dengan langganan kuota kamu gak perlu repot isi kuota berulang loh!',
    en: "With a quota subscription, you don't have to top up your quota over and over again!",
  },
  'autorenewal.unsubscribeConfirmationButtonPositive': { id: 'Iya', en: 'Yes' },
  'autorenewal.unsubscribeConfirmationButtonNegative': { id: 'Gak Jadi', en: 'Cancel' },
  'autorenewal.paymentMethod': { id: 'Metode Pembayaran - {paymentTitle}', en: 'Payment Method - {paymentTitle}' },
  'autorenewal.popup.packageNotAvailable.title': {
    id: 'Kuota langganan kamu udah gak ada lagi :(',
    en: 'Your subscription quota is no longer available :(',
  },
  'autorenewal.popup.packageNotAvailable.description': {
    id: 'Kuota langganan {quota} kamu udah gak ada lagi. Yuk buat langganan baru dengan kuota lainnya!',
    en: 'Your subscription {quota} is no longer available. Create your new subscription with another quota choice!',
  },
  'autorenewal.popup.packageNotAvailable.leftButtonTitle': { id: 'Buat Baru', en: 'Create New' },
  'autorenewal.popup.packageNotAvailable.rightButtonTitle': { id: 'Oke', en: 'Ok' },
  'autorenewal.popup.paymentFailed.title': {
    id: 'Langganan kuota kamu diberhentikan karena gagal bayar',
    en: 'Your quota subscription was terminated due payment failure',
  },
  'autorenewal.popup.paymentFailed.description': {
    id: 'Yuk daftarin lagi kuota langganan lainnya!',
    en: 'Go subscribe another quota choice',
  },
  'autorenewal.popup.paymentFailed.leftButtonTitle': { id: 'Pilih Kuota', en: 'Choose Quota' },
  'autorenewal.popup.paymentFailed.rightButtonTitle': { id: 'Oke', en: 'Ok' },
  'autorenewal.popup.renewalFailed.title': {
    id: 'Huhu, kuota langganan kamu gagal diperpanjang',
    en: 'Huhu, your subscription quota failed to renew',
  },
  'autorenewal.popup.renewalFailed.description': {
    id: 'Langganan gagal diperpanjang karena ada kesalahan dari sistem pembayaranmu. Yuk daftarin lagi kuota langganan lainnya!',
    en: 'Your subscription quota failed to renew due to payment system error. Go subscribe another quota choice!',
  },
  'autorenewal.popup.renewalFailed.leftButtonTitle': { id: 'Oke', en: 'Ok' },
} satisfies TextTable;
