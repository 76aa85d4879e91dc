/*
 * Serves the web pages that the app links to: the home page, activation help, terms, privacy, the
 * physical voucher and embedded films. The addresses are worked out from settings once, when the
 * module loads, and the same constants serve as route keys and as links. Terms and privacy exist
 * in two languages, each under its own address, with Indonesian also at the address without a
 * language.
 */
import { html, page, pathOf, settings, type Feature } from '../kit';
import { helpFilms } from './help/articles/films';
import { films } from './videos/films';
import { filmPage } from './videos/player';

/**
 * Both a route key and the link on the home page, so the two can't drift apart.
 */
const terms = `${pathOf('URL_CMS')}/${settings.ENDPOINT_TERM_CONDITION}`;
const privacy = `${pathOf('URL_CMS')}/${settings.ENDPOINT_PRIVACY_POLICY}`;
const physicalVoucher = `${pathOf('URL_CMS')}/${settings.ENDPOINT_PHYSICAL_VOUCHER}`;

/**
 * Serves the plain address and the /id one. The English page has the same four points in the same
 * order, so a change here belongs there too.
 */
const termsPage = () =>
  page(
    'Syarat dan Ketentuan',
    html`<p>Ini adalah server demo Kelvo. Nomor, paket, dan pembayaran di sini tidak nyata dan tidak ditagih.</p>
      <ol>
        <li>Kelvo adalah layanan prabayar. Paket aktif setelah pembayaranmu kami terima.</li>
        <li>SIM Card harus didaftarkan dengan NIK dan nomor Kartu Keluarga milikmu sendiri.</li>
        <li>Kuota berlaku sampai masa aktif paketnya habis.</li>
        <li>Jangan berikan kode OTP kepada siapa pun, termasuk yang mengaku dari Kelvo.</li>
      </ol>`,
  );

/**
 * The text promises that data lives in memory only. Saving it anywhere else would make this page
 * and the English one untrue.
 */
const privacyPage = () =>
  page(
    'Kebijakan Privasi',
    html`<p>Server demo ini menyimpan datamu hanya di memori, dan melupakannya saat dimatikan.</p>
      <ul>
        <li>Nomor HP dan emailmu dipakai untuk masuk ke akunmu.</li>
        <li>Data identitasmu dipakai hanya untuk registrasi SIM Card.</li>
        <li>Alamat dan lokasimu dipakai untuk mengantar pesanan dan mencari tempat ambil terdekat.</li>
      </ul>`,
  );

/**
 * Reached only under /en; the home page links to the Indonesian text.
 */
const termsPageInEnglish = () =>
  page(
    'Terms and Conditions',
    html`<p>This is Kelvo's demo server. Its numbers, packages and payments are not real, and nothing is charged.</p>
      <ol>
        <li>Kelvo is a prepaid service. A package starts once we have received your payment.</li>
        <li>A SIM card must be registered with your own ID number (NIK) and family card number.</li>
        <li>Data is valid until its package runs out.</li>
        <li>Never give your one-time code to anyone, even if they say they are from Kelvo.</li>
      </ol>`,
  );

/**
 * Mirrors the three points of privacyPage, under /en.
 */
const privacyPageInEnglish = () =>
  page(
    'Privacy Policy',
    html`<p>This demo server keeps your data in memory only, and forgets it when it stops.</p>
      <ul>
        <li>Your phone number and email are used to log you in.</li>
        <li>Your identity data is used only to register your SIM card.</li>
        <li>Your address and location are used to deliver orders and to find the nearest pickup point.</li>
      </ul>`,
  );

/**
 * Puts the language right after the base path, as $& stands for the matched text. With /cms as the
 * base, /cms/terms becomes /cms/en/terms. An address that doesn't contain the base comes back
 * unchanged, and its route would then collide with the plain one.
 */
const inLanguage = (language: string, address: string) => address.replace(pathOf('URL_CMS'), `$&/${language}`);

/** By the id in a text's markup. */
const embeddedFilms = new Map([
  ...helpFilms,
  ['kelvoKRL-id', { title: 'Pemandangan dari jendela kereta', language: 'id' as const, shots: films['kereta-pagi'] }],
  ['kelvoKRL-en', { title: 'The view from the train', language: 'en' as const, shots: films['kereta-pagi'] }],
]);

/**
 * The keys are computed, so two settings that gave the same path would leave just the later page.
 */
export const site: Feature = {
  pages: {
    [pathOf('URL_WEBSITE')]: () =>
      page(
        'Kelvo',
        html`<p>Nomor baru, cara kamu. Pilih nomor dan paketnya sendiri, SIM-nya diantar ke rumah.</p>
          <p>Cek kuota, beli topping, dan kirim kado buat teman, semuanya dari satu aplikasi.</p>
          <p><a href="${terms}">Syarat dan Ketentuan</a> · <a href="${privacy}">Kebijakan Privasi</a></p>`,
      ),
    [`${pathOf('URL_WEBSITE')}/id/aktivasi`]: () =>
      page(
        'Cara aktivasi',
        html`<ol>
          <li>Pasang SIM Card Kelvo, pakai buat data seluler, dan matiin Wi-Fi.</li>
          <li>Buka aplikasi Kelvo, lalu ketuk Aktifkan SIM.</li>
          <li>Masukkan NIK dan nomor Kartu Keluarga kamu. Nomormu aktif dalam beberapa menit.</li>
        </ol>`,
      ),
    // A plain notice: no code can be entered or redeemed on this page.
    [physicalVoucher]: () =>
      page('Voucher Fisik', html`<p>Di server sungguhan, kamu masukkan kode dari voucher fisikmu di sini.</p>`),
    [terms]: termsPage,
    [inLanguage('id', terms)]: termsPage,
    [inLanguage('en', terms)]: termsPageInEnglish,
    [privacy]: privacyPage,
    [inLanguage('id', privacy)]: privacyPage,
    [inLanguage('en', privacy)]: privacyPageInEnglish,
    // The id is looked up among the help films and the two train films, which share their shots
    // and differ in title and language. An id that is in neither gets a notice naming the video
    // instead of an error.
    [`${pathOf('YOUTUBE_EMBED_URL')}/:video`]({ params: { video }, origin }) {
      const film = embeddedFilms.get(video);
      return film
        ? filmPage({ ...film, origin })
        : page('Video', html`<p>Di server sungguhan, video ${video} diputar di sini.</p>`);
    },
  },
};
