/*
 * Collects wording that is not tied to one feature, namely connection notices and the steps of
 * guided hints, as a constant of id and en pairs.
 */
import type { TextTable } from '../entry';

/**
 * The {maxKStamp} token stands directly before "/hari", so a value of 5 gives "5/hari"; the value
 * should therefore carry no unit of its own. Keep the token's spelling the same in both languages,
 * since it is matched as text.
 */
export const sharedTexts = {
  'connection.button': { id: 'Coba Lagi', en: 'Retry' },
  'connection.connected': { id: 'Kamu udah online lagi', en: "You're back online" },
  'connection.lost': { id: 'Koneksi internet kamu terputus', en: 'No internet connection' },

  'coachmark.labels.skip': { id: 'Lewati', en: 'Skip' },
  'coachmark.labels.previous': { id: 'Kembali', en: 'Back' },
  'coachmark.labels.next': { id: 'Lanjut', en: 'Continue' },
  'coachmark.labels.finish': { id: 'Selesai', en: 'Done' },
  'coachmark.kstamp.step_2.desc': {
    id: 'kumpulkan kStamp raih target harian maksimal {maxKStamp}/hari untuk mendapatkan item spesial & menarik.',
    en: 'kumpulkan kStamp raih target harian maksimal {maxKStamp}/hari untuk mendapatkan item spesial & menarik.',
  },
  'coachmark.guest_updates.step_2.desc': {
    id: 'Lihat info terbaru di Updates, detail kuota & pulsa di K-plan, dan konten hiburan di K-tainment. Enjoy!',
    en: 'See the latest info on Updates, details of quota & credit on K-plan, and entertainment content on K-tainment. Enjoy!',
  },
  'coachmark.guest_zavez.step_1.desc': {
    id: 'Gak pake ribet, tinggal klik tombol Beli Data/Topping/Pulsa buat isi ulang nomor Kelvo kamu :)',
    en: 'Just click the Buy Data/Toppings/Pulsa button to top up your Kelvo number :)',
  },
} satisfies TextTable;
