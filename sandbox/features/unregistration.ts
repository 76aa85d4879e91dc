/*
 * Lets a subscriber give up a number: one call sends the guide, reasons and links to the terms,
 * another checks the request and ends the subscription, and two pages show the terms. The checks
 * run in a fixed order and the first failure decides the answer. The account changes only after
 * all of them have passed.
 */
import { html, internationalNumber, ok, page, pathOf, refuse, type Feature } from '../kit';

/**
 * Builds both the links that are sent and the keys of the pages, so the two can't drift apart.
 */
const termsPath = (language: string) => `${pathOf('URL_CMS')}/${language}/unreg`;

/**
 * Not in step order: the array runs 2, 1, 3, and the place of a step is in `step_number`.
 */
const guide = [
  {
    step_number: '2',
    image: 'media/welcome-number.png',
    title_id: 'Matikan Wi-Fi, lalu pakai data seluler dari SIM Card yang mau di-unreg.',
    title_en: 'Turn off Wi-Fi and use mobile data from the SIM card you want to unregister.',
  },
  {
    step_number: '1',
    image: 'media/home-identity.png',
    title_id: 'Siapkan KTP yang kamu pakai waktu mendaftarkan nomor ini.',
    title_en: 'Have the ID card ready that you registered this number with.',
  },
  {
    step_number: '3',
    image: 'media/welcome-rewards.png',
    title_id: 'Pakai dulu sisa pulsa, kuota, dan kCoin kamu. Semuanya hangus setelah unreg.',
    title_en: 'Use up your credit, data and kCoin first. They are lost once you unregister.',
  },
];

const reason = [
  { id: 'Sinyal di tempatku kurang bagus', en: 'The signal is weak where I live' },
  { id: 'Paketnya kurang cocok', en: "The packages don't suit me" },
  { id: 'Aku punya terlalu banyak nomor', en: 'I have too many numbers' },
  { id: 'Aku pindah ke luar negeri', en: "I'm moving abroad" },
  { id: 'Alasan lain', en: 'Another reason' },
];

/**
 * Returns a handler, so the page is built when it is requested.
 */
const terms = (title: string, points: string[]) => () =>
  page(
    title,
    html`<ol>
      ${points.map(point => html`<li>${point}</li>`)}
    </ol>`,
  );

const refused = (code: string) => refuse('unregistration failed', { result_code: code });

export const unregistration: Feature = {
  signedIn: {
    getRereveContent: ({ origin }) =>
      ok([
        {
          guide,
          reason,
          tnc: [{ field_lt_url_id: origin + termsPath('id'), field_lt_url_en: origin + termsPath('en') }],
        },
      ]),

    unRegistrationSim({ account, headers, body }) {
      const { nik, reason: given } = body;
      // From 5 to 250 characters, both included. This refusal carries no `result_code`, unlike
      // those that follow.
      if (typeof given !== 'string' || given.length < 5 || given.length > 250) return refuse('reason is required');
      if (typeof nik !== 'string' || !/^\d{16}$/.test(nik)) return refused('300001');
      // A missing header is treated as an empty number.
      const isOwnLine = internationalNumber(headers['x-msisdn'] ?? '') === account.phone;
      if (!isOwnLine || account.account_status !== 'activated') return refused('300002');
      // A demo switch for provoking any failure: after '9999' and its zeros, the remaining digits
      // are sent back as the result code. '9999000000300003' is refused with '300003'. If only
      // zeros follow, the last one is kept, and the code is '0'.
      const code = /^99990*(\d+)$/.exec(nik)?.[1];
      if (code) return refused(code);

      // From here on a repeated request is refused with '300002', since the account is no longer
      // activated.
      account.account_status = 'unsubscribed';
      return ok();
    },
  },

  pages: {
    [termsPath('id')]: terms('Ketentuan Unreg', [
      'Setelah unreg, NIK kamu tidak lagi terdaftar di nomor ini.',
      'Nomor ini tidak bisa dipakai lagi untuk internet, telepon, dan SMS, termasuk menerima kode OTP.',
      'Sisa pulsa, kuota, kCoin, dan voucher hangus dan tidak bisa diuangkan.',
      'Unreg tidak bisa dibatalkan.',
    ]),
    [termsPath('en')]: terms('Unregistering', [
      'Your NIK will no longer be registered to this number.',
      'The number stops working for data, calls and texts, including one-time codes.',
      'Remaining credit, data, kCoin and vouchers are lost and cannot be refunded.',
      'Unregistering cannot be undone.',
    ]),
  },
};
