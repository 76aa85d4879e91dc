import type { TextTable } from '../entry';

export const popupTexts = {
  'popup.ctaFailed': { id: 'Coba Lagi', en: 'Try Again' },
  'popup.descConfirmationChangeProfileDOB': {
    id: 'Kamu cuma bisa memasukkan tanggal ulang tahun kamu sekali loh.',
    en: 'You can only enter your birthday once.',
  },
  'popup.descChangeLanguageSuccess': {
    id: 'Kamu berhasil mengganti bahasa menjadi Bahasa Indonesia',
    en: 'You have successfully changed the language into English',
  },
  'popup.titleConfirmationChangeProfileDOB': { id: 'Yakin sudah benar?', en: "Are you sure it's correct?" },
  'popup.titleChangeLanguageSuccess': { id: 'Yay! Bahasa Berhasil Diubah!', en: 'Yay! Language Has Been Changed!' },
  'popup.button.sure': { id: 'Yakin', en: 'Sure' },
  'popup.button.ok': { id: 'Oke', en: 'Oke' },
  'popup.button.okay': { id: 'Okay', en: 'Ok' },
  'popup.button.cancel': { id: 'Tidak', en: 'Cancel' },
} satisfies TextTable;
