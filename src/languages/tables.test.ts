import { readdirSync } from 'node:fs';
import { join } from 'node:path';

import type { TextTable } from './entry';
import { transformRuntimeKey, transformText } from './languageHelper';
import { texts } from './tables';
import type { TextKey } from './types';

const placeholdersOf = (text: string) => [...new Set(text.match(/\{\w+\}/g))].sort().join();

it('has every text in both languages with the same placeholders', () => {
  const faulty = Object.keys(texts).filter(key => {
    const [id, en] = [transformRuntimeKey(key, 'id'), transformRuntimeKey(key, 'en')];
    return !id.trim() || !en.trim() || placeholdersOf(id) !== placeholdersOf(en);
  });
  expect(faulty).toEqual([]);
});

it('keeps each topic in one file, so that no table silently overwrites another', () => {
  const files = readdirSync(join(__dirname, 'tables')).filter(file => file !== 'index.ts');
  const topics = files.flatMap(file => {
    const tables = Object.values(jest.requireActual<Record<string, TextTable>>(`./tables/${file}`));
    return [...new Set(tables.flatMap(table => Object.keys(table).map(key => key.split('.')[0])))];
  });
  expect(topics.filter((topic, index) => topics.indexOf(topic) !== index)).toEqual([]);
});

it.each<[TextKey[], string, string]>([
  [
    ['auth.OTP.notReceive', 'auth.OTP.sendAgain'],
    'Belum terima kode OTP? Kirim lagi',
    'Didn’t receive OTP code? Resend now',
  ],
  [
    [
      'authMenu.tnc.agreement1',
      'authMenu.tnc.termsOfServices',
      'authMenu.tnc.agreement2',
      'authMenu.tnc.privacyPolicy',
      'productBeta',
    ],
    'Dengan menekan salah satu opsi berarti kamu setuju dengan Ketentuan Layanan dan Kebijakan Privasi Kelvo',
    'By clicking one of the options you agree to Terms of Service and Privacy Policy Kelvo',
  ],
  [
    [
      'gift.form.inputKelvoNumber1',
      'gift.form.inputKelvoNumber2',
      'gift.form.inputKelvoNumber3',
      'gift.form.inputKelvoNumber4',
      'gift.form.inputKelvoNumber5',
    ],
    'Masukkan nomor Kelvo atau Solvara PraBayar disini',
    'Enter your Kelvo or Solvara PraBayar number here',
  ],
  [
    ['history.text.totalTrx', 'history.text.in', 'history.text.lastMonth'],
    '{total} transaksi dalam {months} bulan terakhir',
    '{total} transactions in {months} last months',
  ],
  [['roduz.addon.titleAddon', 'roduz.addon.optional'], 'Kuota Topping (Opsional)', 'Topping Quota (Optional)'],
  [['perkora.text.earn'], 'Kumpulkan ', 'Collect '],
  [['promoForYou.text.validity'], ' | {day} Hari', ' | {day} Day'],
  [['gift.button.sendGift'], 'Kirim\nHadiah', 'Send\nGift'],
  [['gift.history.destination'], 'Tujuan: <b>{number}</b>', 'To: <b>{number}</b>'],
  [['popup.button.ok'], 'Oke', 'Oke'],
  [['popup.button.okay'], 'Okay', 'Ok'],
  [
    ['popup.descChangeLanguageSuccess'],
    'Kamu berhasil mengganti bahasa menjadi Bahasa Indonesia',
    'You have successfully changed the language into English',
  ],
])('keeps the blanks, breaks and markup of %j', (keys, id, en) => {
  expect(keys.map(key => transformText(key, 'id')).join('')).toBe(id);
  expect(keys.map(key => transformText(key, 'en')).join('')).toBe(en);
});
